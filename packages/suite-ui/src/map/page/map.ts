/*
 * Sets the page's classes and control margins, then makes the map with its first view on the first
 * marker.
 */
import type { Map as LibraryMap, StyleSpecification } from "maplibre-gl";
import type { MapServices, SuiteMapPageConfig } from "../page-config";
import type { Library } from "./library";

/** The map in its element, and the page around it as the app wants it to look. */
export function createMap(
  library: Library,
  config: SuiteMapPageConfig,
  style: MapServices["style"],
): LibraryMap {
  const { body, documentElement } = document;
  body.classList.toggle("tamzo-motion", !config.reduceMotion);
  body.classList.toggle("tamzo-map-dark", config.darkMode);
  // Each side becomes a style property for the page: a top of 48 gives --control-top: 48px.
  for (const [side, pixels] of Object.entries(config.cameraInsets)) {
    documentElement.style.setProperty(`--control-${side}`, `${pixels}px`);
  }

  // Several markers start further out, at 12.5. Rotation and pitch by hand are off, and
  // double-click zoom gives way when double presses are enabled.
  const map = new library.Map({
    container: "map",
    style: style as StyleSpecification | string,
    center: config.markers[0],
    zoom: config.markers.length > 1 ? 12.5 : 15.5,
    dragRotate: false,
    pitchWithRotate: false,
    touchPitch: false,
    doubleClickZoom: !config.doublePressEnabled,
  });
  if (config.controls) map.addControl(new library.NavigationControl(), "top-right");
  return map;
}
