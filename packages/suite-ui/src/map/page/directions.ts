/*
 * Asks the directions service for a way through the points and reduces its answer to a line and
 * one step. A refusal is thrown, while an answer without a route gives an empty line and no step,
 * so a caller has to handle both.
 */
import type { SuiteMapPageConfig, SuiteMapRouteStep } from "../page-config";

type Line = [number, number][];
type Step = {
  name?: unknown;
  distance?: unknown;
  maneuver?: { instruction?: unknown; modifier?: unknown; type?: unknown };
};
type Answer = {
  routes?: { geometry?: { coordinates?: Line }; legs?: { steps?: (Step | null)[] }[] }[];
};

/** What the service takes in one request. */
const MOST_WAYPOINTS = 25;

/** The way along the streets, and the first thing to do on it. */
export async function askDirections(
  service: string,
  { token, routeProfile }: SuiteMapPageConfig,
  points: Line,
) {
  const waypoints = points
    .slice(0, MOST_WAYPOINTS)
    .map((point) => point.join(","))
    .join(";");
  const query = "alternatives=false&geometries=geojson&overview=full&steps=true";
  const response = await fetch(
    `${service}/directions/v5/mapbox/${routeProfile}/${waypoints}` +
      `?${query}&access_token=${encodeURIComponent(token)}`,
  );
  // fetch doesn't reject on a status such as 401, so without this a refusal would pass for an
  // answer without routes.
  if (!response.ok) throw new Error(`directions-${response.status}`);
  const [route] = ((await response.json()) as Answer).routes ?? [];
  return { line: route?.geometry?.coordinates ?? [], step: firstStep(route?.legs?.[0]?.steps) };
}

function firstStep(steps: unknown): SuiteMapRouteStep | null {
  if (!Array.isArray(steps)) return null;
  for (const step of steps as (Step | null)[]) {
    const instruction = textOf(step?.maneuver?.instruction) || textOf(step?.name);
    // A step with neither an instruction nor a name has nothing to show, so the next one is tried.
    if (!step || !instruction) continue;
    const modifier = textOf(step.maneuver?.modifier);
    const type = textOf(step.maneuver?.type);
    // A distance that is no number becomes 0, and an empty modifier or type is left out
    // altogether.
    return {
      instruction,
      distanceMeters: Number(step.distance) || 0,
      ...(modifier && { modifier }),
      ...(type && { type }),
    };
  }
  return null;
}

/**
 * Null and undefined become an empty text here, not the words "null" and "undefined".
 */
const textOf = (value: unknown) => String(value ?? "").trim();
