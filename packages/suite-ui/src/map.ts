/** Apart from the main entry: who shows no map loads none of this. */
export { suiteMapCircleCoordinates } from "./map/circle";
export type {
  SuiteMapArea,
  SuiteMapCameraInsets,
  SuiteMapConfig,
  SuiteMapMarker,
  SuiteMapPosition,
} from "./map/map-records";
export type { SuiteMapViewport } from "./map/map-viewport";
export type { SuiteMapRouteStep } from "./map/page-config";
export { SuiteMapboxMap, type SuiteMapboxMapProps } from "./map/suite-mapbox-map";
export {
  SuiteStaticGestureMap,
  type SuiteStaticGestureMapProps,
} from "./map/suite-static-gesture-map";
export { SuiteMapCenterPin } from "./other-apps/suite-map-center-pin";
