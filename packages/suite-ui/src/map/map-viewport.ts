import type { SuiteMapPosition } from "./map-records";

/** What a map picture shows: its middle, and how close it is. */
export type SuiteMapViewport = { center: SuiteMapPosition; zoom: number };

const RADIANS = Math.PI / 180;
/** Web maps are square, so they end short of the poles. */
const LAST_LATITUDE = 85.0511;

const within = (least: number, most: number, value: number) =>
  Math.min(most, Math.max(least, value));

export const zoomedBy = (levels: number, { center, zoom }: SuiteMapViewport) => ({
  center,
  zoom: within(1, 22, zoom + levels),
});

/** Where the map is once its picture was pulled that many pixels to the right and down. */
export function pannedBy(dx: number, dy: number, viewport: SuiteMapViewport): SuiteMapViewport {
  const { center, zoom } = zoomedBy(0, viewport);
  const world = 512 * 2 ** zoom;
  const latitude = within(-LAST_LATITUDE, LAST_LATITUDE, center.lat) * RADIANS;
  // The whole map is 1 wide and 1 high, from its north-west corner.
  const x = (center.lng + 180) / 360 - dx / world;
  const y = (1 - Math.asinh(Math.tan(latitude)) / Math.PI) / 2 - dy / world;
  return {
    center: {
      lat: Math.atan(Math.sinh(Math.PI * (1 - 2 * within(0.000001, 0.999999, y)))) / RADIANS,
      lng: (((x % 1) + 1) % 1) * 360 - 180,
    },
    zoom,
  };
}
