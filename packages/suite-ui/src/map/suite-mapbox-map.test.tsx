/*
 * Tests the map component from the app's side. A mocked web view records its properties and the
 * scripts it is sent, and say plays the messages of the page. From these the tests read when the
 * fallback shows, which changes are injected into the running page and which mount another web
 * view, what reaches the handlers, and which addresses may load.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Linking, Text } from "react-native";
import { readMapLibrary } from "./read-map-library";
import { SuiteMapboxMap, type SuiteMapboxMapProps } from "./suite-mapbox-map";
import type { WebViewProps } from "./web-view-props";

type Shown = WebViewProps & { injected: string[]; isGone?: boolean };
/** The web views that were made, oldest first, with their latest properties. */
const mockWebViews: Shown[] = [];

// The two slots are parted by a space, so config can cut the filled first slot out of the page and
// parse it.
jest.mock("./read-map-library", () => ({
  readMapLibrary: jest.fn(async () => "[configuration] [services]"),
}));

// Jest lifts this call above the imports. The factory therefore requires React itself, and the
// list it fills needs a name that begins with mock.
jest.mock("react-native-webview", () => {
  const { useEffect, useImperativeHandle, useState } = require("react") as typeof import("react");
  return {
    WebView({ ref, ...props }: WebViewProps) {
      // The state keeps one record for as long as the view stays mounted. A new key on the web
      // view makes a new record, so the length of mockWebViews counts mounts, not renders.
      const [shown] = useState<Partial<Shown>>(() => ({ injected: [] }));
      useEffect(() => {
        return () => {
          shown.isGone = true;
        };
      }, [shown]);
      useImperativeHandle(ref, () => ({
        injectJavaScript: (script) => shown.injected?.push(script),
      }));
      if (!mockWebViews.includes(shown as Shown)) mockWebViews.push(shown as Shown);
      Object.assign(shown, props);
      return null;
    },
  };
});

beforeEach(() => {
  // Emptied in place, because the mocked component holds on to this same array.
  mockWebViews.length = 0;
});

/**
 * The label tries to end the script and to pass for a slot. It has to come back from the page
 * unchanged, as plain text.
 */
const branch = { id: "branch", lat: 51.5, lng: -0.1, label: "</script>[services]" };
/**
 * The opacity of 0.9 is above what an area may have: the page gets 0.35.
 */
const ring = { id: "core", lat: 51.5, lng: -0.1, radiusKm: 3, fillOpacity: 0.9 };

const view = (props: Partial<SuiteMapboxMapProps> = {}) => (
  <SuiteMapboxMap markers={[branch]} areas={[ring]} fallback={<Text>Picture</Text>} {...props} />
);
const draw = (props?: Partial<SuiteMapboxMapProps>) => render(view(props));
const redraw = (props?: Partial<SuiteMapboxMapProps>) => screen.rerender(view(props));

const webView = () => {
  const last = mockWebViews.at(-1);
  if (!last) throw new Error("There is no web view.");
  return last;
};
/**
 * Text goes out as it is, so that a test can also send something that is no JSON.
 */
const say = (message: unknown) =>
  act(() =>
    webView().onMessage({
      nativeEvent: { data: typeof message === "string" ? message : JSON.stringify(message) },
    }),
  );
const config = () => JSON.parse(webView().source.html.split(" ")[0] ?? "");

test("the fallback shows until the map is ready, and again when it breaks", async () => {
  await draw();
  expect(screen.getByText("Picture")).toBeOnTheScreen();
  expect(webView().source.html).not.toContain("</script>");
  expect(config().markers).toEqual([{ ...branch, color: "075E4B" }]);
  expect(config().areas).toMatchObject([{ fillOpacity: 0.35, lineColor: "#075E4B" }]);
  // A message that can't be parsed must change nothing: the map still becomes ready afterwards.
  await say("no JSON");
  await say({ type: "map-ready" });
  expect(screen.queryByText("Picture")).toBeNull();
  // On ready the page is sent the positions again, as they may have changed since it was built.
  expect(webView().injected.at(-1)).toContain('__tamzoUpdateMarkers?.([{"id":"branch"');

  expect(webView().isGone).toBeFalsy();
  // Both calls share one act, so map-ready arrives before the failure is rendered. The failure has
  // to win all the same, which is why the state is set from its latest value.
  await act(() => {
    webView().onRenderProcessGone();
    webView().onMessage({ nativeEvent: { data: '{"type":"map-ready"}' } });
  });
  expect(webView().isGone).toBe(true);
  expect(screen.getByText("Picture")).toBeOnTheScreen();
  // Another token may do better.
  await redraw({ config: { provider: "mapbox", accessToken: `pk.${"x".repeat(20)}` } });
  // The failure belonged to the old settings. A new token starts over as waiting, and a second web
  // view is mounted.
  expect(mockWebViews).toHaveLength(2);
  await say({ type: "map-ready" });
  expect(screen.queryByText("Picture")).toBeNull();
});

test("what moves travels to the page, what looks different makes another page", async () => {
  await draw();
  await say({ type: "map-ready" });
  const page = webView().source.html;
  // Drops what was sent on ready, so that only later changes are counted.
  webView().injected.length = 0;

  // A shift of 0.000004 degrees, and an empty config in place of none, must not reach the page.
  await redraw({ markers: [{ ...branch, lat: 51.500004 }], config: {} });
  expect(webView().injected).toEqual([]);
  await redraw({ markers: [{ ...branch, lat: 51.6 }], areas: [{ ...ring, radiusKm: 5 }] });
  // The order is fixed: the effect for markers stands before the one for areas in the component.
  expect(webView().injected).toEqual([
    expect.stringContaining('"lat":51.6'),
    expect.stringContaining('"radiusKm":5'),
  ]);
  expect(webView().source.html).toBe(page);
  expect(mockWebViews).toHaveLength(1);

  // A colour can't be sent to a running page, so it takes a new one, and the fallback returns
  // until that is ready.
  await redraw({ markers: [{ ...branch, color: "#112233" }] });
  expect(mockWebViews).toHaveLength(2);
  expect(config().markers).toMatchObject([{ color: "112233" }]);
  expect(screen.getByText("Picture")).toBeOnTheScreen();
});

test("another provider alone brings another page, which can say that it is ready", async () => {
  await draw({ config: { provider: "open", styleId: "tamzo/own" } });
  await say({ type: "map-ready" });
  // The provider is part of the web view's key. If the page text came out the same and the old
  // view stayed, the map would wait for a map-ready that was already sent.
  await redraw({ config: { provider: "other", styleId: "tamzo/own" } });
  expect(screen.getByText("Picture")).toBeOnTheScreen();
  expect(mockWebViews).toHaveLength(2);
});

test("handlers hear of whole positions and of markers that have a name", async () => {
  const onMarkerDragEnd = jest.fn();
  // The error must not come out of onMessage, or the say below would fail the test.
  const onMarkerPress = jest.fn(() => {
    throw new Error("The caller's own fault.");
  });
  const markers = [{ ...branch, lat: 91 }, branch, { ...branch, id: "guest" }];
  await draw({ markers, onMarkerDragEnd, onMarkerPress });
  expect(config()).toMatchObject({ draggableId: "branch", tappable: true, cameraPicker: false });
  // A latitude sent as text is dropped, and so is a press with an empty id. Each handler hears
  // only the second of its two messages.
  await say({ type: "dragend", lat: "51", lng: 0 });
  await say({ type: "dragend", lat: 51, lng: 0 });
  await say({ type: "press", id: "" });
  await say({ type: "press", id: "guest" });
  expect(onMarkerDragEnd.mock.calls).toEqual([[{ lat: 51, lng: 0 }]]);
  expect(onMarkerPress.mock.calls).toEqual([["guest"]]);
});

test("links leave the app, and nothing else leaves the page", async () => {
  // The promise is rejected to show that a phone without a browser causes no unhandled error.
  const open = jest.spyOn(Linking, "openURL").mockRejectedValue(new Error("no browser"));
  await draw();
  const goes = (url: string) => webView().onShouldStartLoadWithRequest({ url });
  expect([goes("about:blank"), goes("data:text/html,x")]).toEqual([true, true]);
  // The link is trimmed and its scheme matched in any case, then opened outside. The intent
  // address is neither loaded nor opened.
  expect([goes(" HTTPS://maps.example/about"), goes("intent://x")]).toEqual([false, false]);
  expect(open.mock.calls).toEqual([["HTTPS://maps.example/about"]]);
});

test("without a place or without the library only the fallback shows", async () => {
  // The last two are no numbers, as a server may send them.
  const nowhere = [{ lat: 0, lng: 0 }, { lat: "51.5" as never }, { lng: null as never }];
  // Latitude and longitude both 0 count as no place, just like text or null.
  await draw({ markers: nowhere.map((place) => ({ ...branch, ...place })) });
  await screen.unmount();
  jest.mocked(readMapLibrary).mockRejectedValueOnce(new Error("gone"));
  await draw({ markers: [{ ...branch, lat: 91 }] });
  // The list is emptied only before each test, so this covers both draws.
  expect(mockWebViews).toHaveLength(0);
  expect(screen.getByText("Picture")).toBeOnTheScreen();
});
