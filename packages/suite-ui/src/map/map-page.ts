import {
  DARK_MAPBOX_STYLE_ID,
  MAPBOX_API,
  normalizeMapboxStyleId,
  resolveMapStyle,
  usableMapboxToken,
} from "@tamzo/api-client";
import type { SuiteColorScheme } from "../theme/theme-context";
import type {
  PreparedArea,
  SuiteMapCameraInsets,
  SuiteMapConfig,
  SuiteMapMarker,
} from "./map-records";
import type { MapServices, PageColors, SuiteMapPageConfig } from "./page-config";

type Given = Pick<
  SuiteMapPageConfig,
  | "tappable"
  | "route"
  | "routeMarkerIds"
  | "routeProfile"
  | "controls"
  | "doublePressEnabled"
  | "cameraPicker"
  | "reduceMotion"
>;

export type SuiteMapPageInput = Given & {
  /** What `readMapLibrary` gives. */
  library: string;
  /** Valid ones, at least one. */
  markers: readonly SuiteMapMarker[];
  areas: PreparedArea[];
  config?: SuiteMapConfig | null;
  canDrag: boolean;
  draggableMarkerId?: string;
  cameraInsets: SuiteMapCameraInsets;
  colorScheme: SuiteColorScheme;
  colors: PageColors;
};

/** The whole page as text: the phone's web view is given no address to load. */
export function buildSuiteMapPage(input: SuiteMapPageInput): string {
  const { canvas, card, ink, border, deepForest } = input.colors;
  const colors = `--canvas: ${canvas}; --card: ${card}; --ink: ${ink}; --border: ${border}; --deep-forest: ${deepForest};`;
  const services: MapServices = { style: mapStyle(input.config), directions: MAPBOX_API };
  return (
    input.library
      .replace("[colours]", () => colors)
      .replace("[services]", () => scriptJson(services))
      // The last one: it holds what people wrote, which may look like a place for something else.
      .replace("[configuration]", () => scriptJson(pageConfig(input)))
  );
}

/** JSON that can stand in a page's script: no text in it ends the script. */
export function scriptJson(value: unknown): string {
  return JSON.stringify(value).replace(
    /[<>&\u2028\u2029]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, "0")}`,
  );
}

function pageConfig(input: SuiteMapPageInput): SuiteMapPageConfig {
  const { colors, config, markers } = input;
  const { canvas, card, ink, border, primary, onDark, deepForest } = colors;
  const isDark = input.colorScheme === "dark";
  const hasMapbox = Boolean(usableMapboxToken(config));
  const styleId = normalizeMapboxStyleId(config?.styleId);
  return {
    token: config?.accessToken?.trim() ?? "",
    hasMapbox,
    styleId,
    darkMode: isDark || (!hasMapbox && styleId === DARK_MAPBOX_STYLE_ID),
    routeCasingColor: isDark ? deepForest : onDark,
    routeLineColor: primary,
    markers: markers.map((marker) => ({
      ...marker,
      color: (marker.color || primary).replace(/^#/, ""),
    })),
    areas: input.areas,
    draggableId: input.canDrag ? (input.draggableMarkerId ?? markers[0]?.id ?? null) : null,
    tappable: input.tappable,
    route: input.route,
    routeMarkerIds: input.routeMarkerIds,
    routeProfile: input.routeProfile,
    controls: input.controls,
    doublePressEnabled: input.doublePressEnabled,
    cameraPicker: input.cameraPicker,
    cameraInsets: input.cameraInsets,
    reduceMotion: input.reduceMotion,
    appearance: { dark: isDark, canvas, card, ink, border, primary, onDark, deepForest },
  };
}

/** Sharp tiles: the page is as large as the map, not a small picture. */
function mapStyle(config: SuiteMapPageInput["config"]): MapServices["style"] {
  const style = resolveMapStyle(config);
  if (typeof style === "string") return style;
  const { mapbox } = style.sources;
  const tiles = mapbox.tiles.map((address) => address.replace("{y}", "{y}@2x"));
  return { ...style, sources: { mapbox: { ...mapbox, tiles } } };
}
