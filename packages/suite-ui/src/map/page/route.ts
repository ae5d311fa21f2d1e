/*
 * Keeps one route line on the map. A refresh puts the markers in route order, stops if their
 * rounded positions are the same as last time, and then draws either a straight line or the answer
 * of askDirections. Calls to schedule delay that refresh, so a burst of moves ends in one. The key
 * and the request number in the closure decide whether to ask and which answer counts.
 */
import type { GeoJSONSource, Map as LibraryMap } from "maplibre-gl";
import type { SuiteMapPageConfig } from "../page-config";
import { askDirections } from "./directions";
import { post } from "./post";

type Point = { id: string; lat: number; lng: number };
/**
 * Longitude comes first, as in GeoJSON, the reverse of how positions are written elsewhere here.
 */
type Line = [number, number][];

/** Markers may move many times a second. */
const QUIET_MS = 450;

const routeFeature = (coordinates: Line) => ({
  type: "Feature" as const,
  properties: {},
  geometry: { type: "LineString" as const, coordinates },
});

export function createRoute(map: LibraryMap, config: SuiteMapPageConfig, directions: string) {
  let lastRequest = 0;
  let lastKey = "";
  let timer: ReturnType<typeof setTimeout> | undefined;

  /** When several markers share an id, the last one counts. */
  function pointsOf(markers: readonly Point[]) {
    if (config.routeMarkerIds.length === 0) return markers;
    const byId = new Map(markers.map((marker) => [marker.id, marker]));
    // The order is that of routeMarkerIds, and an id without a marker drops out: ids b, x, a with
    // markers a, b, c give b, a.
    return config.routeMarkerIds.flatMap((id) => byId.get(id) ?? []);
  }

  function draw(line: Line) {
    if (line.length < 2) return;
    const source = map.getSource<GeoJSONSource>("tamzo-route");
    if (source) {
      // The map says itself what goes wrong with it.
      source.setData(routeFeature(line)).catch(() => {});
      return;
    }
    // The source has to exist before the layers that name it. Both are added once; later lines
    // only replace the source's data.
    map.addSource("tamzo-route", { type: "geojson", data: routeFeature(line) });
    // The casing goes in first and so lies below: 9 wide under 5, it shows 2 on each side.
    const layers = [
      { name: "casing", color: config.routeCasingColor, width: 9, opacity: 0.92 },
      { name: "line", color: config.routeLineColor, width: 5, opacity: 0.96 },
    ];
    for (const { name, color, width, opacity } of layers) {
      map.addLayer({
        id: `tamzo-route-${name}`,
        type: "line",
        source: "tamzo-route",
        layout: { "line-cap": "round", "line-join": "round" },
        paint: { "line-color": color, "line-width": width, "line-opacity": opacity },
      });
    }
  }

  function refresh(markers: readonly Point[], force: boolean) {
    const points = pointsOf(markers);
    if (!config.route || points.length < 2) return;
    // Four decimals are about 11 metres of latitude: 51.50001 and 51.50004 both become 51.5000 and
    // ask for nothing new.
    const key = points
      .map(({ id, lat, lng }) => `${id}:${lat.toFixed(4)}:${lng.toFixed(4)}`)
      .join("|");
    if (key === lastKey && !force) return;
    // Set before the answer comes, so the same positions don't ask again in the meantime.
    lastKey = key;

    const straight = points.map(({ lat, lng }): [number, number] => [lng, lat]);
    if (!config.hasMapbox) {
      draw(straight);
      return;
    }
    lastRequest += 1;
    const request = lastRequest;
    // Answers may arrive out of order. One that a newer request has overtaken must neither draw
    // nor, when it fails, clear the newer key.
    const isLast = () => request === lastRequest;
    askDirections(directions, config, straight).then(
      ({ line, step }) => {
        if (!isLast()) return;
        draw(line);
        post({ type: "route-guidance", step });
      },
      () => {
        if (!isLast()) return;
        // The next refresh asks again.
        lastKey = "";
        draw(straight);
        post({ type: "route-guidance", step: null });
      },
    );
  }

  return {
    refresh,
    schedule(markers: readonly Point[]) {
      clearTimeout(timer);
      timer = setTimeout(() => refresh(markers, false), QUIET_MS);
    },
  };
}
