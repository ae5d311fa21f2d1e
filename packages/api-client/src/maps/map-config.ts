import { MAPBOX_API, OPENFREEMAP_TILES } from "./map-services";

export const DEFAULT_MAPBOX_STYLE_ID = "mapbox/streets-v12";
export const DARK_MAPBOX_STYLE_ID = "mapbox/dark-v11";
export const OPENFREEMAP_STYLE = `${OPENFREEMAP_TILES}/styles/liberty`;

/** The platform's word on who draws its maps; it may hold more than is read here. */
export type PlatformMapsConfig = {
  provider?: string | null;
  accessToken?: string | null;
  styleId?: string | null;
};

type MaybeConfig = PlatformMapsConfig | null | undefined;

export function isUsableMapboxToken(token: string | null | undefined): boolean {
  return /^pk\.[\w.-]{20,}$/.test(token?.trim() ?? "");
}

/** The config's own token, if maps can be drawn with it; otherwise the open services serve. */
export function usableMapboxToken(config: MaybeConfig): string | undefined {
  const token = config?.accessToken?.trim();
  const isMapbox = config?.provider?.trim().toLowerCase() === "mapbox";
  return isMapbox && isUsableMapboxToken(token) ? token : undefined;
}

export function normalizeMapboxStyleId(styleId: string | null | undefined): string {
  const id = (styleId ?? "").trim().replace(/^mapbox:\/\/styles\//, "");
  return /^[\w./-]{3,128}$/.test(id) ? id : DEFAULT_MAPBOX_STYLE_ID;
}

/** Follows the colour scheme, unless the platform has chosen a style of its own. */
export function mapConfigForColorScheme<Config extends PlatformMapsConfig>(
  config: Config | null | undefined,
  scheme: string,
): Config & { styleId: string } {
  const ownStyle = config?.styleId?.trim() ?? "";
  const isOurs = [DEFAULT_MAPBOX_STYLE_ID, DARK_MAPBOX_STYLE_ID].includes(
    normalizeMapboxStyleId(ownStyle),
  );
  const styleOfScheme = scheme === "dark" ? DARK_MAPBOX_STYLE_ID : DEFAULT_MAPBOX_STYLE_ID;
  return { ...(config as Config), styleId: isOurs ? styleOfScheme : ownStyle };
}

export type MapboxRasterStyle = ReturnType<typeof mapboxRasterStyle>;

export function mapboxRasterStyle(token: string, styleId?: string | null) {
  const style = normalizeMapboxStyleId(styleId);
  const key = encodeURIComponent(token.trim());
  const tiles = `${MAPBOX_API}/styles/v1/${style}/tiles/512/{z}/{x}/{y}?access_token=${key}`;
  return {
    version: 8 as const,
    name: "Tamzo Mapbox",
    sources: {
      mapbox: {
        type: "raster" as const,
        tiles: [tiles],
        tileSize: 512,
        attribution:
          '© <a href="https://www.mapbox.com/about/maps/">Mapbox</a> ' +
          '© <a href="https://www.openstreetmap.org/copyright">OpenStreetMap</a>',
      },
    },
    layers: [{ id: "mapbox", type: "raster" as const, source: "mapbox" }],
  };
}

/** A style document, or the address of one. */
export function resolveMapStyle(config?: MaybeConfig): MapboxRasterStyle | string {
  const token = usableMapboxToken(config);
  return token ? mapboxRasterStyle(token, config?.styleId) : OPENFREEMAP_STYLE;
}
