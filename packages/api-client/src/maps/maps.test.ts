/*
 * Checks which map service is chosen for a config, and how styles and picture addresses come out.
 * The shared token and points feed both the style tests and the picture tests, which mostly
 * compare whole addresses. Those addresses use the built-in service hosts, so environment
 * variables naming other hosts make the tests fail.
 */
import {
  isUsableMapboxToken,
  mapConfigForColorScheme,
  normalizeMapboxStyleId,
  OPENFREEMAP_STYLE,
  resolveMapStyle,
} from "./map-config";
import { mapboxStaticImageUrl } from "./static-map";

/**
 * Twenty characters after "pk." is the shortest token accepted, so cutting off one must fail.
 */
const accessToken = `pk.${"x".repeat(20)}`;
const mapbox = { provider: " Mapbox ", accessToken: ` ${accessToken} ` };
/**
 * The leading space is trimmed before the pin letter "b" is taken; the guest's "!" gives no
 * letter.
 */
const branch = { lat: 51.5, lng: -0.125, label: " Branch" };
const guest = { lat: 51.7, lng: -0.325, label: "!" };

test("only a whole public token draws Mapbox maps; open maps serve otherwise", () => {
  expect(isUsableMapboxToken(accessToken)).toBe(true);
  expect(isUsableMapboxToken(accessToken.slice(0, -1))).toBe(false);
  expect(resolveMapStyle(mapbox)).toMatchObject({
    sources: {
      mapbox: {
        tiles: [
          `https://api.mapbox.com/styles/v1/mapbox/streets-v12/tiles/512/{z}/{x}/{y}?access_token=${accessToken}`,
        ],
      },
    },
  });
  expect(resolveMapStyle({ ...mapbox, provider: "other" })).toBe(OPENFREEMAP_STYLE);
});

// "a b" fails the style pattern and falls back to the default, so it follows the scheme like an
// unset style.
test.each([
  { styleId: undefined, dark: "mapbox/dark-v11", light: "mapbox/streets-v12" },
  {
    styleId: "mapbox://styles/mapbox/dark-v11",
    dark: "mapbox/dark-v11",
    light: "mapbox/streets-v12",
  },
  { styleId: "a b", dark: "mapbox/dark-v11", light: "mapbox/streets-v12" },
  { styleId: " tamzo/own ", dark: "tamzo/own", light: "tamzo/own" },
])("the style $styleId follows the colour scheme", ({ styleId, dark, light }) => {
  const config = { styleId, cityCode: "LON" };
  expect(mapConfigForColorScheme(config, "dark")).toEqual({ cityCode: "LON", styleId: dark });
  expect(mapConfigForColorScheme(config, "light").styleId).toBe(light);
  expect(normalizeMapboxStyleId("mapbox://styles/tamzo/own")).toBe("tamzo/own");
});

test("a picture without a token shows the points' middle on the open map", () => {
  expect(mapboxStaticImageUrl(null, [branch, { lat: 51.75, lng: -0.375 }])).toBe(
    "https://staticmap.openstreetmap.de/staticmap.php?center=51.625,-0.25&zoom=13&size=640x280" +
      "&markers=51.5,-0.125,green|51.75,-0.375,red",
  );
});

test("a Mapbox picture fits its pins, or keeps to a given centre", () => {
  const address = "https://api.mapbox.com/styles/v1/mapbox/streets-v12/static";
  const pins = "pin-s-b+2ecc71(-0.125000,51.500000),pin-s+c0392b(-0.325000,51.700000)";
  // Width 5000 is cut to 1280, and padding 500 to 139, the most that height 280 allows.
  expect(mapboxStaticImageUrl(mapbox, [branch, guest], { width: 5000, padding: 500 })).toBe(
    `${address}/${pins}/auto/1280x280@2x?padding=139&access_token=${accessToken}`,
  );
  // Width 0.4 rounds to 0 and is raised to 1; the fixed centre leaves no padding in the address.
  const options = { center: branch, zoom: 15.5, width: 0.4, hideMarkers: true, retina: false };
  expect(mapboxStaticImageUrl(mapbox, [branch], options)).toBe(
    `${address}/-0.125000,51.500000,15.50,0,0/1x280?access_token=${accessToken}`,
  );
});

test("a place that is on no map has no picture", () => {
  const nowhere = [
    { lat: 0, lng: 0 },
    { lat: 86, lng: 1 },
    { lat: Number.NaN, lng: 1 },
  ];
  expect(mapboxStaticImageUrl(mapbox, nowhere)).toBe("");
});
