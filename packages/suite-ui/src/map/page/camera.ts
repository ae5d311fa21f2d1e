/*
 * Decides where the map looks: at one marker, or at a box around the markers and areas. The areas
 * are read anew at each fit, so a replaced list counts from the next one. Gestures leave a time
 * behind, which holds back follow but not fit.
 */
import type { Map as LibraryMap } from "maplibre-gl";
import type { SuiteMapPageConfig } from "../page-config";
import type { PageAreas } from "./areas";
import type { Library } from "./library";

type Position = { lat: number; lng: number };

const CLOSEST_ZOOM = 15.5;
/** For so long after somebody moved the map it stays where they put it. */
const HANDS_OFF_MS = 10_000;
const KM_PER_DEGREE_NORTH = 110.574;
const KM_PER_DEGREE_EAST = 111.32;

export function createCamera(
  library: Library,
  map: LibraryMap,
  { cameraInsets, reduceMotion }: SuiteMapPageConfig,
  areas: PageAreas,
) {
  let lastGestureAt = 0;
  const noteGesture = () => {
    lastGestureAt = Date.now();
  };
  map.on("dragstart", noteGesture);
  // Zooming done by the camera itself has no original event. Counted as a gesture, it would stop
  // the camera from following.
  map.on("zoomstart", ({ originalEvent }) => {
    if (originalEvent) noteGesture();
  });

  function boundsFor(markers: readonly Position[]) {
    const bounds = new library.LngLatBounds();
    for (const { lat, lng } of markers) bounds.extend([lng, lat]);
    for (const { lat, lng, radiusKm } of areas.now()) {
      const north = radiusKm / KM_PER_DEGREE_NORTH;
      // Degrees of longitude shrink towards the poles: at 60° north the cosine is 0.5, so the same
      // radius spans twice as many. The floor of 0.15 keeps the box from growing without limit
      // there.
      const narrowing = Math.max(0.15, Math.cos((lat * Math.PI) / 180));
      const east = radiusKm / (KM_PER_DEGREE_EAST * narrowing);
      bounds.extend([lng - east, lat - north]).extend([lng + east, lat + north]);
    }
    return bounds;
  }

  function fit(markers: readonly Position[], duration: number) {
    const [first, second] = markers;
    // Without a marker the camera stays put, even when there are areas.
    if (!first) return;
    if (second || areas.now().length > 0) {
      const options = { padding: cameraInsets, maxZoom: CLOSEST_ZOOM, duration };
      map.fitBounds(boundsFor(markers), options);
    } else {
      map.easeTo({ center: [first.lng, first.lat], zoom: CLOSEST_ZOOM, duration });
    }
  }

  return {
    fit,
    /** Fits what moved, unless somebody is looking around. */
    follow(markers: readonly Position[], duration: number) {
      if (Date.now() - lastGestureAt > HANDS_OFF_MS) fit(markers, reduceMotion ? 0 : duration);
    },
  };
}
