/*
 * Loads the map library, builds the map and joins its parts: markers, areas, camera and route. The
 * app sends changes in through two global functions, and the page answers through post. The load
 * event draws the first state, and the first idle event sets isReady, which lets later updates
 * move the camera and the route.
 */
import type { MapServices, SuiteMapPageConfig } from "../page-config";
import { createAreas } from "./areas";
import { createCamera } from "./camera";
import { type LibraryTexts, loadLibrary } from "./library";
import { createMap } from "./map";
import { createMarkers } from "./markers";
import { post } from "./post";
import { createRoute } from "./route";

type Position = { id: string; lat: number; lng: number };

declare global {
  /** How the app moves what the page shows. */
  var __tamzoUpdateMarkers: (next: Position[]) => void;
  var __tamzoUpdateAreas: (next: SuiteMapPageConfig["areas"]) => void;
}

type Page = { config: SuiteMapPageConfig; services: MapServices; texts: LibraryTexts };

export async function start({ config, services, texts }: Page) {
  try {
    // Awaited inside the try, so that a library that fails to load and an error while building the
    // map both end as map-error.
    showMap(await loadLibrary(texts), config, services);
  } catch {
    post({ type: "map-error" });
  }
}

function showMap(
  library: Awaited<ReturnType<typeof loadLibrary>>,
  config: SuiteMapPageConfig,
  services: MapServices,
) {
  const map = createMap(library, config, services.style);
  let isReady = false;
  // Holds the latest positions, so that load and area updates don't go back to those in the
  // config.
  let currentMarkers: Position[] = config.markers;

  const markers = createMarkers(library, map, config);
  const areas = createAreas(map, config.areas);
  const camera = createCamera(library, map, config, areas);
  const route = createRoute(map, config, services.directions);

  globalThis.__tamzoUpdateMarkers = (next) => {
    currentMarkers = next;
    const hasMoved = markers.move(next);
    // Until the map is ready only the markers move. Afterwards an update that moved none leaves
    // the camera and the route alone.
    if (!hasMoved || !isReady) return;
    camera.follow(next, 650);
    route.schedule(next);
  };
  globalThis.__tamzoUpdateAreas = (next) => {
    areas.replace(next);
    if (!isReady) return;
    areas.redraw();
    camera.follow(currentMarkers, 450);
  };

  map.on("load", () => {
    areas.draw();
    camera.fit(currentMarkers, 0);
    route.refresh(currentMarkers, true);
  });
  // The map goes idle again after later movements, so once keeps map-ready to a single message.
  map.once("idle", () => {
    isReady = true;
    post({ type: "map-ready" });
  });
  map.on("error", ({ error }) => {
    // Errors after the map is ready, such as a tile that fails, don't take the map away.
    if (error && !isReady) post({ type: "map-error" });
  });
  map.on("moveend", () => {
    // Movements before the map is ready, such as the first fit, are no choice of a place.
    if (config.cameraPicker && isReady) {
      const { lat, lng } = map.getCenter();
      post({ type: "cameraidle", lat, lng });
    }
  });
  map.on("dblclick", (event) => {
    if (!config.doublePressEnabled) return;
    // Keeps the library from zooming in on the double press.
    event.preventDefault();
    post({ type: "doublepress" });
  });
}
