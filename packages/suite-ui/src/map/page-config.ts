import type { MapboxRasterStyle } from "@tamzo/api-client";
import type { PreparedArea, SuiteMapCameraInsets, SuiteMapMarker } from "./map-records";

export type SuiteMapRouteStep = {
  instruction: string;
  distanceMeters: number;
  modifier?: string;
  type?: string;
};

/** What the map's page tells the app. */
export type SuiteMapPageMessage =
  | { type: "map-ready" | "map-error" | "doublepress" }
  | { type: "route-guidance"; step: SuiteMapRouteStep | null }
  | { type: "press"; id: string }
  | { type: "cameraidle" | "dragend"; lat: number; lng: number };

/** What the map's page is told when it is made. */
export type SuiteMapPageConfig = {
  token: string;
  hasMapbox: boolean;
  styleId: string;
  darkMode: boolean;
  routeCasingColor: string;
  routeLineColor: string;
  /** Their colours are hexadecimal digits without "#". */
  markers: (SuiteMapMarker & { color: string })[];
  areas: PreparedArea[];
  draggableId: string | null;
  tappable: boolean;
  route: boolean;
  /** In their order; none for all markers. */
  routeMarkerIds: readonly string[];
  routeProfile: string;
  controls: boolean;
  doublePressEnabled: boolean;
  /** The app draws its own pin in the middle, and the page tells where the middle is. */
  cameraPicker: boolean;
  cameraInsets: SuiteMapCameraInsets;
  reduceMotion: boolean;
  appearance: PageColors & { dark: boolean };
};

export type PageColors = Record<
  "canvas" | "card" | "ink" | "border" | "primary" | "onDark" | "deepForest",
  string
>;

/** Where the page finds maps and routes. */
export type MapServices = { style: MapboxRasterStyle | string; directions: string };
