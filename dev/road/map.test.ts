/*
 * Runs the map's HTML page in a sandboxed iframe and plays the app's part around it. `show` builds
 * the page and loads it, a small bridge passes its messages to the outer page, and from there they
 * reach the `messages` array that `said` searches. In the other direction, `call` runs a script
 * inside the frame. `openMap` sets this up once for a test, and `show` has to come before anything
 * that looks for markers or messages.
 */
import assert from "node:assert/strict";
import { readFileSync } from "node:fs";
import { type TestContext, test } from "node:test";
import "../tools/ts-imports.mjs";
import type { SuiteMapPageInput } from "../../packages/suite-ui/src/map/map-page.ts";
import type { SuiteMapPageMessage } from "../../packages/suite-ui/src/map/page-config.ts";
import { openApp } from "./browser.ts";

type Message = SuiteMapPageMessage & { lat: number; lng: number; step: unknown };

/**
 * The label holds a closing script tag and an ampersand, so a page that wrote it out unescaped
 * would break or show another name.
 */
const restaurant = { id: "restaurant", lat: 51.5048, lng: -0.0213, label: "</script> & more" };
const guest = { id: "guest", lat: 51.508, lng: -0.03, emphasis: "current" as const };
const colors = {
  canvas: "#F2FAF6",
  card: "#FFFFFF",
  ink: "#0B1F18",
  border: "#C8EBD9",
  primary: "#075E4B",
  onDark: "#FFFFFF",
  deepForest: "#021C18",
};

/** The map's page in a frame without an origin, which is what the phone's web view gives it. */
async function openMap(t: TestContext) {
  const { page, platform, url } = await openApp(t);
  // Set before the imports below, so that the tiles' address is there even for code that reads it
  // while loading. It leads to this test's own platform, where the second test can make `/maps`
  // fail.
  process.env.EXPO_PUBLIC_OPENFREEMAP_TILES = `${url}/maps`;
  const { buildSuiteMapPage } = await import("../../packages/suite-ui/src/map/map-page.ts");
  const { prepareAreas } = await import("../../packages/suite-ui/src/map/map-records.ts");
  // Made with the last build of the app.
  const library = readFileSync("packages/suite-ui/src/map/map-library.html", "utf8");

  const messages: Message[] = [];
  // Puts a function `hear` on the outer page that hands its text to the test in Node.
  await page.exposeFunction("hear", (text: string) => messages.push(JSON.parse(text)));

  async function show(input: Partial<SuiteMapPageInput>) {
    // Empties the array in place, since `said` reads this same one. A message from an earlier map
    // can't then be taken for one from the new map.
    messages.length = 0;
    const html = buildSuiteMapPage({
      library,
      markers: [restaurant, guest],
      areas: prepareAreas([{ ...restaurant, id: "near", radiusKm: 1 }], colors),
      canDrag: true,
      draggableMarkerId: "guest",
      tappable: true,
      route: false,
      routeMarkerIds: [],
      routeProfile: "driving-traffic",
      controls: true,
      doublePressEnabled: false,
      cameraPicker: false,
      reduceMotion: true,
      cameraInsets: { top: 48, right: 48, bottom: 48, left: 48 },
      colorScheme: "light",
      colors,
      ...input,
    });
    // Stands in for the object through which a page in a phone's web view talks to its app. It
    // goes to the start of the head, ahead of the page's own scripts.
    const bridge =
      "<script>ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, '*') }</script>";
    // Scripts are allowed but not the same origin, so the frame can reach its parent by messages
    // and not directly.
    await page.setContent('<iframe sandbox="allow-scripts" width="360" height="400"></iframe>');
    await page.evaluate(
      (text) => {
        const { hear } = globalThis as unknown as { hear: (text: string) => void };
        // The listener is in place before the frame gets its content, or the first messages could
        // be missed.
        globalThis.onmessage = ({ data }) => hear(data);
        (document.querySelector("iframe") as HTMLIFrameElement).srcdoc = text;
      },
      html.replace("<head>", () => `<head>${bridge}`),
    );
  }

  /** The latest message of that kind; maps take their time where no graphics chip draws them. */
  async function said(type: Message["type"]): Promise<Message> {
    // Looks again every 50 ms for up to a minute. A message that came before the call counts too,
    // so a second one of the same type needs a `show` in between to be told apart.
    for (const until = Date.now() + 60_000; Date.now() < until; ) {
      const message = messages.findLast((one) => one.type === type);
      if (message) return message;
      await page.waitForTimeout(50);
    }
    throw new Error(`The map never said ${type}, but ${JSON.stringify(messages)}.`);
  }

  const frame = page.frameLocator("iframe");
  const marker = (name: string) => frame.getByRole("button", { name, exact: true });
  const placeOf = async (name: string) => {
    // The centre of the marker, in the outer page's pixels, which the mouse uses as well. A marker
    // without a box gives 0, 0.
    const { x = 0, y = 0, width = 0, height = 0 } = (await marker(name).boundingBox()) ?? {};
    return { x: x + width / 2, y: y + height / 2 };
  };
  /** A map that was dragged glides on for a moment. */
  async function atRest(name: string) {
    // Two equal readings 200 ms apart count as rest.
    for (let last = await placeOf(name); ; ) {
      await page.waitForTimeout(200);
      const place = await placeOf(name);
      if (place.x === last.x && place.y === last.y) return place;
      last = place;
    }
  }
  /** Calls the page as the app does. */
  const call = (script: string) => page.frames()[1]?.evaluate(script);
  return { page, platform, frame, show, said, marker, placeOf, atRest, call, messages };
}

test("a map is moved and zoomed, its pin is dragged, and it follows what the app tells", async (t) => {
  const { page, frame, show, said, marker, placeOf, atRest, call } = await openMap(t);
  const drag = async (from: { x: number; y: number }, right: number, down: number) => {
    await page.mouse.move(from.x, from.y);
    await page.mouse.down();
    // Moves in four steps, so that the map sees a drag and not one leap.
    await page.mouse.move(from.x + right, from.y + down, { steps: 4 });
    await page.mouse.up();
  };

  await show({});
  await said("map-ready");

  await marker(restaurant.label).click();
  assert.equal((await said("press")).type, "press");
  await frame.locator(".maplibregl-popup-content", { hasText: restaurant.label }).waitFor();

  await drag(await placeOf("guest"), 30, 60);
  const dropped = await said("dragend");
  // Down on the screen is south and right is east, so the latitude has to fall and the longitude
  // to rise.
  assert.ok(dropped.lat < guest.lat && dropped.lng > guest.lng);

  // The app's news move the camera, until somebody has taken the map in hand.
  const atFirst = await placeOf("guest");
  await call(`__tamzoUpdateMarkers([{ id: "restaurant", lat: 51.52, lng: -0.0213 }])`);
  const followed = await placeOf("guest");
  assert.notDeepEqual(followed, atFirst);
  // Starts in the lower left of the frame, away from the pins, so that it moves the map itself.
  await drag({ x: 60, y: 350 }, 30, -20);
  const moved = await atRest("guest");
  assert.ok(moved.x > followed.x && moved.y < followed.y);
  await call(`__tamzoUpdateMarkers([{ id: "restaurant", lat: 51.515, lng: -0.0213 }])`);
  // The restaurant has moved again, but the guest's pin stays on the same pixel, so the camera
  // didn't follow this time.
  assert.deepEqual(await placeOf("guest"), moved);

  // The pins' horizontal distance grows with the zoom, wherever the camera stands. One level
  // doubles it: from 50 pixels it goes to 100, and the wait below ends at 95.
  const apart = async () => (await placeOf(restaurant.label)).x - (await placeOf("guest")).x;
  const far = await apart();
  await frame.getByRole("button", { name: "Zoom in" }).click();
  while ((await apart()) < far * 1.9) await page.waitForTimeout(50);
});

test("map services that refuse or are gone are told to the app", async (t) => {
  const { platform, show, said } = await openMap(t);
  platform.control.fail({ path: "/maps", status: 503 });
  await show({});
  await said("map-error");
  // The refusal is lifted before the service is switched off, so the second error comes from a
  // server that is gone and not from the 503.
  platform.control.clearFaults();
  platform.control.setService(false);
  await show({ colorScheme: "dark" });
  await said("map-error");
});
