import type { PlatformMapsConfig } from "@tamzo/api-client";
import type { SuiteColors } from "../theme/tokens";
import { suiteMapCircleCoordinates } from "./circle";

/** Who draws the map: the platform's word on it, as the API client hands it out. */
export type SuiteMapConfig = PlatformMapsConfig;

/** Degrees. */
export type SuiteMapPosition = { lat: number; lng: number };

export type SuiteMapMarker = SuiteMapPosition & {
  id: string;
  /** Hexadecimal digits, with or without "#". */
  color?: string;
  label?: string;
  emphasis?: "default" | "destination" | "current";
};

export type SuiteMapArea = SuiteMapPosition & {
  id: string;
  radiusKm: number;
  fillColor?: string;
  lineColor?: string;
  fillOpacity?: number;
};

/** An area that can be drawn as it is: nothing left open, and its ring worked out. */
export type PreparedArea = Required<SuiteMapArea> & { coordinates: [number, number][] };

/** Pixels that stay free of what the camera is to show. */
export type SuiteMapCameraInsets = { top: number; right: number; bottom: number; left: number };

/** Servers also write numbers as texts, and those are no position. */
const isOnEarth = ({ lat, lng }: SuiteMapPosition) =>
  [lat, lng].every(Number.isFinite) && Math.abs(lat) <= 90 && Math.abs(lng) <= 180;

/** Exactly 0, 0 is what a position that nobody entered looks like. */
export const validMarkers = (markers: readonly SuiteMapMarker[]) =>
  markers.filter((marker) => isOnEarth(marker) && (marker.lat !== 0 || marker.lng !== 0));

/** Largest first, so that smaller circles lie on top. */
export function prepareAreas(
  areas: readonly SuiteMapArea[],
  { primary }: Pick<SuiteColors, "primary">,
): PreparedArea[] {
  return areas
    .filter((area) => Number.isFinite(area.radiusKm) && area.radiusKm > 0 && isOnEarth(area))
    .sort((one, other) => other.radiusKm - one.radiusKm)
    .map((area) => ({
      ...area,
      fillColor: area.fillColor ?? primary,
      lineColor: area.lineColor ?? area.fillColor ?? primary,
      fillOpacity: Math.min(0.35, Math.max(0.04, area.fillOpacity ?? 0.1)),
      coordinates: suiteMapCircleCoordinates(area.lat, area.lng, area.radiusKm),
    }));
}

export function resolveCameraInsets({
  top = 48,
  right = 48,
  bottom = 48,
  left = 48,
}: Partial<SuiteMapCameraInsets> = {}): SuiteMapCameraInsets {
  return {
    top: Math.max(18, top),
    right: Math.max(12, right),
    bottom: Math.max(28, bottom),
    left: Math.max(12, left),
  };
}
