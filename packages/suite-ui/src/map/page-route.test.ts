import type { Map as LibraryMap } from "maplibre-gl";
import { createRoute } from "./page/route";
import type { SuiteMapPageConfig } from "./page-config";

const points = [
  { id: "a", lat: 51.5, lng: -0.1 },
  { id: "b", lat: 51.6, lng: -0.2 },
];
/**
 * Longitude first, as GeoJSON has it, unlike the points above.
 */
const straight = [
  [-0.1, 51.5],
  [-0.2, 51.6],
];

/** A route on a map that only remembers its lines, and a directions service that waits. */
function openRoute(settings: Partial<SuiteMapPageConfig> = {}) {
  const lines: unknown[] = [];
  const said: unknown[] = [];
  const source = {
    setData: async ({ geometry }: { geometry: { coordinates: unknown } }) =>
      lines.push(geometry.coordinates),
  };
  const map = {
    // There is no source until a first line is recorded, so both ways of drawing, adding a source
    // and setting its data, end up in the same list.
    getSource: () => (lines.length > 0 ? source : undefined),
    addSource: (_: string, { data }: { data: never }) => source.setData(data),
    addLayer: () => {},
  } as unknown as LibraryMap;
  // The space in the token shows that it is encoded in the address, as a%20b.
  const config = { route: true, routeMarkerIds: [], hasMapbox: true, token: "a b", ...settings };
  const asked: { url: string; answer: (status: number, body?: object) => void }[] = [];
  globalThis.fetch = ((url: string) =>
    new Promise((resolve) => {
      asked.push({
        url,
        answer: (status, body = {}) =>
          resolve({ ok: status === 200, status, json: async () => body }),
      });
    })) as never;
  Object.assign(globalThis, {
    ReactNativeWebView: { postMessage: (text: string) => said.push(JSON.parse(text)) },
  });
  const route = createRoute(map, config as unknown as SuiteMapPageConfig, "https://maps.example");
  return { route, lines, said, asked };
}

/**
 * A timer runs only after the promise callbacks already waiting, so the fetch, its JSON and what
 * follows are done by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));
const directions = (coordinates: number[][], ...steps: unknown[]) => ({
  routes: [{ geometry: { coordinates }, legs: [{ steps }] }],
});

test("without a directions service the way is straight, in the order that was asked for", () => {
  // No point has the id "x", so it is left out and the line runs from b to a.
  const { route, lines, said } = openRoute({ hasMapbox: false, routeMarkerIds: ["b", "x", "a"] });
  route.refresh(points, true);
  expect(lines).toEqual([[...straight].reverse()]);
  expect(said).toEqual([]);
});

test("only the latest directions count, whichever arrive last", async () => {
  const { route, lines, said, asked } = openRoute({ routeProfile: "driving" });
  route.refresh(points, true);
  route.refresh(points, false);
  // The same points again, while their request is still open, don't cause a second one.
  expect(asked).toHaveLength(1);
  expect(asked[0]?.url).toBe(
    "https://maps.example/directions/v5/mapbox/driving/-0.1,51.5;-0.2,51.6?alternatives=false" +
      "&geometries=geojson&overview=full&steps=true&access_token=a%20b",
  );
  route.refresh([...points].reverse(), false);
  // The extra corner tells this line apart from the straight one that the older request brings.
  const way = [...straight, [1, 1]];
  // The blank instruction is trimmed to nothing, so the street's name takes its place. The null
  // and the empty step before it are passed over.
  const left = { maneuver: { instruction: " ", type: "turn" }, name: "Mill Road", distance: 12 };
  asked[1]?.answer(200, directions(way, null, {}, left));
  await settle();
  // The older request is answered last, and neither its line nor its missing step may show up
  // below.
  asked[0]?.answer(200, directions(straight));
  await settle();
  expect(lines).toEqual([way]);
  const step = { instruction: "Mill Road", distanceMeters: 12, type: "turn" };
  expect(said).toEqual([{ type: "route-guidance", step }]);
});

test("refused directions give a straight way, and are asked for again", async () => {
  const { route, lines, said, asked } = openRoute();
  route.refresh(points, true);
  asked[0]?.answer(401);
  await settle();
  expect(lines).toEqual([straight]);
  expect(said).toEqual([{ type: "route-guidance", step: null }]);
  // The points haven't changed, so it is the earlier failure that lets this second request
  // through.
  route.refresh(points, false);
  expect(asked).toHaveLength(2);
});
