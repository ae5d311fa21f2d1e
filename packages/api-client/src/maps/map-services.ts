/**
 * The outside services that draw maps, as the build is told. The bundler puts the values in place
 * of these names, so each stands here in full.
 */
export const MAPBOX_API = process.env.EXPO_PUBLIC_MAPBOX_API || "https://api.mapbox.com";
export const OPENFREEMAP_TILES =
  process.env.EXPO_PUBLIC_OPENFREEMAP_TILES || "https://tiles.openfreemap.org";
export const OPENSTREETMAP_PICTURES =
  process.env.EXPO_PUBLIC_OPENSTREETMAP_PICTURES || "https://staticmap.openstreetmap.de";
