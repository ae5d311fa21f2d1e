/*
 * Builds the address of a still map picture without fetching it. Points that can't be placed are
 * dropped first, and the size is settled once for both services. A usable Mapbox token then leads
 * to a Mapbox address, and its absence to an OpenStreetMap one. Both builders rely on getting at
 * least one point and a finite size within bounds.
 */
import { normalizeMapboxStyleId, type PlatformMapsConfig, usableMapboxToken } from "./map-config";
import { MAPBOX_API, OPENSTREETMAP_PICTURES } from "./map-services";

type Position = { lat: number; lng: number };

/** `color` is six hexadecimal digits without "#"; the label's first letter goes on the pin. */
export type StaticMapPoint = Position & { color?: string; label?: string };

export type StaticMapOptions = {
  width?: number;
  height?: number;
  zoom?: number;
  center?: Position;
  padding?: number;
  retina?: boolean;
  hideMarkers?: boolean;
};

const LARGEST_SIZE = 1280;
/** Web maps are square, so they end short of the poles. */
const LARGEST_LATITUDE = 85.0511;
const OPEN_MARKERS = ["green", "red", "blue", "orange", "purple"];

/** The address of a map picture that shows the points, or "" when none can be shown. */
export function mapboxStaticImageUrl(
  config: PlatformMapsConfig | null | undefined,
  points: readonly StaticMapPoint[],
  options: StaticMapOptions = {},
): string {
  // Latitude 0 with longitude 0 is taken as a position never filled in; a point with just one zero
  // stays.
  const shown = points.filter((point) => isOnMap(point) && (point.lat !== 0 || point.lng !== 0));
  if (shown.length === 0) return "";
  // A NaN would pass through the clamp unchanged, so it is replaced by the default first.
  const width = within(1, LARGEST_SIZE, Math.round(finite(options.width) ?? 640));
  const height = within(1, LARGEST_SIZE, Math.round(finite(options.height) ?? 280));
  const token = usableMapboxToken(config);
  return token
    ? mapboxPicture(token, config?.styleId, shown, { ...options, width, height })
    : openPicture(shown, { ...options, width, height });
}

type SizedOptions = StaticMapOptions & { width: number; height: number };

function openPicture(points: StaticMapPoint[], options: SizedOptions): string {
  const { center, width, height, hideMarkers } = options;
  // Without a given centre the points' plain average serves: longitudes 179 and -179 average to 0,
  // not 180.
  const lat = center?.lat ?? mean(points.map((point) => point.lat));
  const lng = center?.lng ?? mean(points.map((point) => point.lng));
  // Several points start further out, at 13 instead of 15, since this zoom isn't fitted to their
  // spread.
  const zoom = within(1, 19, finite(options.zoom) ?? (points.length > 1 ? 13 : 15));
  const markers = points.map(
    (point, index) => `${point.lat},${point.lng},${OPEN_MARKERS[index % OPEN_MARKERS.length]}`,
  );
  const address = `${OPENSTREETMAP_PICTURES}/staticmap.php`;
  const picture = `${address}?center=${lat},${lng}&zoom=${zoom}&size=${width}x${height}`;
  return hideMarkers ? picture : `${picture}&markers=${markers.join("|")}`;
}

function mapboxPicture(
  token: string,
  styleId: string | null | undefined,
  points: StaticMapPoint[],
  { center, width, height, hideMarkers, ...options }: SizedOptions,
): string {
  // Zero and NaN both give 15 here, whereas the open map raises a zoom of 0 to 1.
  const zoom = within(1, 22, options.zoom || 15).toFixed(2);
  // A centre off the map is ignored, and the picture is fitted to its contents instead.
  const fixedPosition =
    center && isOnMap(center) ? `${mapboxPoint(center)},${zoom},0,0` : undefined;
  // Padding counts on both sides, so twice its value must stay below the shorter side: height 280
  // allows 139, which leaves 2 pixels.
  const widestPadding = Math.floor((Math.min(width, height) - 1) / 2);
  const padding = within(0, widestPadding, Math.round(finite(options.padding) ?? 48));

  const parts = [
    `${MAPBOX_API}/styles/v1/${normalizeMapboxStyleId(styleId)}/static`,
    ...(hideMarkers ? [] : [points.map(mapboxPin).join(",")]),
    fixedPosition ?? "auto",
    `${width}x${height}${options.retina === false ? "" : "@2x"}`,
  ];
  // Padding belongs to the "auto" fit, so it is left out when centre and zoom are fixed.
  const query = fixedPosition ? "" : `padding=${padding}&`;
  return `${parts.join("/")}?${query}access_token=${encodeURIComponent(token)}`;
}

function mapboxPin(point: StaticMapPoint, index: number): string {
  const letter = point.label
    ?.trim()
    .toLowerCase()
    .match(/^[a-z0-9]/)?.[0];
  const color = point.color ?? (index === 0 ? "2ecc71" : "c0392b");
  return `pin-s${letter ? `-${letter}` : ""}+${color}(${mapboxPoint(point)})`;
}

/**
 * Longitude comes first, the reverse of the open map's order. Fixed decimals also keep tiny values
 * out of exponent notation.
 */
function mapboxPoint({ lat, lng }: Position): string {
  return `${lng.toFixed(6)},${lat.toFixed(6)}`;
}

/**
 * NaN fails both comparisons, so a point with a missing number is dropped too.
 */
function isOnMap({ lat, lng }: Position): boolean {
  return Math.abs(lat) <= LARGEST_LATITUDE && Math.abs(lng) <= 180;
}

function finite(value: number | undefined): number | undefined {
  return Number.isFinite(value) ? value : undefined;
}

function within(least: number, most: number, value: number): number {
  return Math.max(least, Math.min(most, value));
}

/**
 * An empty list would give NaN; the early return for no shown points prevents that.
 */
function mean(values: number[]): number {
  return values.reduce((sum, value) => sum + value, 0) / values.length;
}
