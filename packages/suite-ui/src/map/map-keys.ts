import type { PreparedArea, SuiteMapConfig, SuiteMapMarker } from "./map-records";

type Values = readonly (string | number | boolean | null | undefined)[];
const joined = (values: Values) => values.map((value) => value ?? "").join(":");

/** About a metre: what moves less is not worth telling the page. */
export const positionKey = (markers: readonly SuiteMapMarker[]) =>
  markers.map(({ id, lat, lng }) => joined([id, lat.toFixed(5), lng.toFixed(5)])).join("|");

/** The page draws its markers and areas once: others, or other looks, need another page. */
export const drawnOnceKey = (markers: readonly SuiteMapMarker[], areas: readonly PreparedArea[]) =>
  [
    markers.map(({ id, color, label, emphasis }) => joined([id, color, label, emphasis])),
    areas.map(({ id }) => id).sort(),
  ]
    .map((part) => part.join("|"))
    .join(":");

/** Who draws the map, and how. */
export const configKey = (config: SuiteMapConfig | null | undefined) =>
  JSON.stringify([config?.provider, config?.accessToken?.trim(), config?.styleId]);
