import type { GeoJSONSource, Map as LibraryMap } from "maplibre-gl";
import type { SuiteMapPageConfig } from "../page-config";

type Areas = SuiteMapPageConfig["areas"];

const circleFeature = ({ id, coordinates }: Areas[number]) => ({
  type: "Feature" as const,
  properties: { id },
  geometry: { type: "Polygon" as const, coordinates: [coordinates] },
});

export type PageAreas = ReturnType<typeof createAreas>;

export function createAreas(map: LibraryMap, first: Areas) {
  const sources = new Map<string, string>();
  let areas = first;

  return {
    now: () => areas,

    /** What the camera fits from now on; `redraw` shows it. */
    replace(next: Areas) {
      areas = next;
    },

    /** Once, with what the page began with: a later area of another id makes another page. */
    draw() {
      for (const [index, area] of first.entries()) {
        const source = `tamzo-area-${index}`;
        sources.set(area.id, source);
        // Drawn with fewer corners, as is usual, a circle shows them.
        map.addSource(source, { type: "geojson", data: circleFeature(area), tolerance: 0.05 });
        map.addLayer({
          id: `${source}-fill`,
          type: "fill",
          source,
          paint: { "fill-color": area.fillColor, "fill-opacity": area.fillOpacity },
        });
        map.addLayer({
          id: `${source}-line`,
          type: "line",
          source,
          layout: { "line-cap": "round", "line-join": "round" },
          paint: { "line-color": area.lineColor, "line-width": 2, "line-opacity": 0.8 },
        });
      }
    },

    redraw() {
      for (const area of areas) {
        const source = sources.get(area.id);
        if (!source) continue;
        // The map says itself what goes wrong with it.
        map
          .getSource<GeoJSONSource>(source)
          ?.setData(circleFeature(area))
          .catch(() => {});
        map.setPaintProperty(`${source}-fill`, "fill-color", area.fillColor);
        map.setPaintProperty(`${source}-fill`, "fill-opacity", area.fillOpacity);
        map.setPaintProperty(`${source}-line`, "line-color", area.lineColor);
      }
    },
  };
}
