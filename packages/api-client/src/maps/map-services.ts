/** The outside services that draw maps. */
export const MAPBOX_API = "https://api.mapbox.com";
export const OPENFREEMAP_TILES = "https://tiles.openfreemap.org";
export const OPENSTREETMAP_PICTURES = "https://staticmap.openstreetmap.de";
