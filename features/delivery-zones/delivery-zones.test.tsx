/*
 * Runs the delivery zones screen inside the whole app against a simulated platform. The tests
 * change the platform's records or make chosen requests fail, work the screen as staff would, and
 * then check both what is shown and what the platform holds. Several depend on the order of a
 * save: the branch is read anew, its record is written with PUT, and its rings follow with PATCH.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { openApp } from "@/dev/test/open-app";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { resetPlatformMaps } from "./platform-maps";

// The map settings are cached at module level, so without this one test's answer would serve the
// next.
beforeEach(resetPlatformMaps);
// Fake timers that a test switched on would otherwise carry over.
afterEach(() => jest.useRealTimers());

const open = (before?: Parameters<typeof openApp>[2]) =>
  openApp("/delivery-zones", "owner", before);
/**
 * Waits for the switch, since the rings appear only after the branch has been read.
 */
const ringSwitch = (name: RegExp) => screen.findByRole("switch", { name });

// Stored zones with just a core ring show one switch despite the radius of 8 km. Applying that
// radius untouched drops the stored zones, and three rings follow from the distance.
test("a ring that is switched off takes the next with it, and only the change is saved", async () => {
  const { restaurant, press, sent } = await open({
    before: (control) => {
      const [branch] = control.restaurant().branches;
      Object.assign(branch ?? {}, { deliveryRadiusKm: 8, deliveryZones: [{ key: "core" }] });
    },
  });
  expect(await screen.findAllByRole("switch")).toHaveLength(1);
  expect(screen.getByRole("button", { name: "Save Changes" })).toBeDisabled();
  await press("Add Custom Zone");
  await press("Use this radius");
  expect(await screen.findAllByRole("switch")).toHaveLength(3);
  await press(/Standard/, "switch");
  expect(await ringSwitch(/Extended/)).not.toBeChecked();

  // Meanwhile a colleague closes the branch and changes its fee.
  Object.assign(restaurant.branches[0] ?? {}, { storeOpen: false, deliveryFeeBasePence: 450 });
  // The save reads the branch again and lays only the changed radius over it. The colleague's
  // closing and base fee of 450 therefore survive, and the core ring's 506 builds on that new fee.
  await press("Save Changes");
  await screen.findByText("Delivery settings saved.");
  expect(restaurant.branches[0]).toMatchObject({
    deliveryRadiusKm: 3,
    deliveryFeeBasePence: 450,
    storeOpen: false,
    deliveryZones: [
      { key: "core", enabled: true, outerKm: 3, feePence: 506 },
      { key: "standard", enabled: false },
      { key: "extended", enabled: false },
    ],
  });
  expect(screen.getByText(/£5\.06/)).toBeOnTheScreen();
  expect(screen.getByRole("button", { name: "Save Changes" })).toBeDisabled();
  expect(sent("PUT", "/restaurant/branches/12")).toHaveLength(1);
});

// The comma in "2,5" is read as a decimal point, while "0.605" is refused because pounds have two
// digits after the point.
test("fees are read as the currency writes them, and the core ring stays on", async () => {
  const { press, fill } = await open();
  await press(/Core/, "switch");
  await screen.findByText("The core zone stays on so nearby customers can still order.");
  expect(screen.getByRole("button", { name: "Save Changes" })).toBeDisabled();

  await press("Edit Global Fees");
  expect((await screen.findByLabelText("Base delivery fee")).props.value).toBe("1.99");
  await fill("Base delivery fee", "2,5");
  await fill("Fee per mi", "0.605");
  await press("Update fees");
  await screen.findByText(/^Enter non-negative fees/);
  await fill("Fee per mi", "0.60");
  await press("Update fees");
  await screen.findByText(/£3\.06/);
  expect(screen.getByRole("button", { name: "Save Changes" })).toBeEnabled();
});

// The field shows 3 km as 1.9 mi, and converting that back would give about 3.06 km. That would
// reach past the core ring and count as a change.
test("a radius that nobody touched stays as it is, whatever its distance in miles", async () => {
  const { press } = await open({
    before: (control) => {
      Object.assign(control.restaurant().branches[0] ?? {}, { deliveryRadiusKm: 3 });
    },
  });
  await press("Add Custom Zone");
  expect((await screen.findByLabelText("Outer radius (mi)")).props.value).toBe("1.9");
  await press("Use this radius");
  await waitFor(() => expect(screen.queryByLabelText("Outer radius (mi)")).toBeNull());
  expect(await ringSwitch(/Standard/)).not.toBeChecked();
  expect(screen.getByRole("button", { name: "Save Changes" })).toBeDisabled();
});

// The fault hits the read that comes before the writing, so nothing is marked as tried. Switching
// the ring back then equals the saved state again.
test("a save that never began leaves nothing to take back", async () => {
  const { control, press, sent } = await open();
  await press(/Standard/, "switch");
  control.fail({ path: "/restaurant/branches", status: 400, message: "Not now." });
  await press("Save Changes");
  await screen.findByText("Not now.");
  await press(/Standard/, "switch");
  expect(screen.getByRole("button", { name: "Save Changes" })).toBeDisabled();
  expect(sent("PUT", "/restaurant/branches/12")).toEqual([]);
});

// The PUT gets through with 3 km before the PATCH fails. Switching back to 5 km equals what was
// last read, yet it must still be sent, because the platform now has 3. The second failure checks
// that the radius stays marked as tried from one attempt to the next.
test("a save that only half succeeded can be taken back, also at the second attempt", async () => {
  const { control, restaurant, press } = await open();
  control.fail({ method: "PATCH", path: "/ops", status: 400, times: 1, message: "Not now." });
  await press(/Standard/, "switch");
  await press("Save Changes");
  await screen.findByText("Not now.");
  expect(restaurant.branches[0]).toMatchObject({ deliveryRadiusKm: 3 });
  await press(/Standard/, "switch");
  control.fail({ method: "PUT", path: "/branches/12", status: 400, times: 1, message: "Not yet." });
  await press("Save Changes");
  await screen.findByText("Not yet.");
  await press("Save Changes");
  await screen.findByText("Delivery settings saved.");
  expect(restaurant.branches[0]).toMatchObject({ deliveryRadiusKm: 5 });
});

// The largest radius shows as 31.1 mi, so 31.2 is refused and "31,1" is accepted.
test("a refused save keeps the edit, a read meanwhile too, and leaving asks first", async () => {
  const { control, press, fill, wait, stack } = await open();
  await press("Add Custom Zone");
  await fill("Outer radius (mi)", "31.2");
  await press("Use this radius");
  await screen.findByText("Enter a radius from 1.9 to 31.1 mi.");
  await fill("Outer radius (mi)", "31,1");
  await press("Use this radius");
  await screen.findByText("3.1-31.1 mi");

  // This fault has no limit on its number of times, so the edit is still unsaved when the new read
  // arrives and when staff leave.
  control.fail({ method: "PATCH", path: "/ops", status: 400, message: "Try a smaller radius." });
  await press("Save Changes");
  await screen.findByText("Try a smaller radius.");
  // A fresh token reads everything anew.
  await act(() =>
    useSessionStore.setState(({ session }) => ({ session: session && { ...session } })),
  );
  await wait(3000);
  expect(screen.getByText("3.1-31.1 mi")).toBeOnTheScreen();
  await press("Back");
  await screen.findByText("Discard your changes?");
  await press("Discard changes");
  await waitFor(() => expect(stack()).not.toContain("delivery-zones"));
});

// Selecting branch 13 changes the page's key, and the switched-off ring goes away with the old
// page.
test("another branch starts over, and no edit of the first one reaches it", async () => {
  const { press } = await open();
  await press(/Standard/, "switch");
  expect(screen.getByRole("button", { name: "Save Changes" })).toBeEnabled();
  await act(() => usePrefsStore.setState({ selectedBranchId: 13 }));
  await screen.findByText("15-20 min");
  expect(await ringSwitch(/Standard/)).toBeChecked();
  expect(screen.getByRole("button", { name: "Save Changes" })).toBeDisabled();
});

// "15-20 min" belongs to the second branch, so its absence shows that this branch didn't step in
// for the selected one.
test("a list without the selected branch puts no other in its place", async () => {
  const { restaurant, press, wait } = await open();
  await ringSwitch(/Standard/);
  const [canalStreet, millRoad] = restaurant.branches;
  if (!canalStreet || !millRoad) throw new Error("The restaurant has two branches.");
  restaurant.branches = [millRoad];
  await wait(3000);
  await act(() =>
    useSessionStore.setState(({ session }) => ({ session: session && { ...session } })),
  );
  await screen.findByText(/temporarily unavailable/i);
  expect(screen.queryByText("15-20 min")).toBeNull();
  restaurant.branches = [canalStreet, millRoad];
  await press("Retry");
  await waitFor(() => expect(screen.queryByText(/temporarily unavailable/i)).toBeNull());
});

// The last read is held up for two seconds, and the check comes before its answer: the notice must
// stay and not give way to a skeleton.
test("without a branch there is nothing to edit, and a failed read can be tried again", async () => {
  const { control, restaurant, press, wait } = await open({
    before: (platform) => platform.fail({ path: "/restaurant/branches", status: 503 }),
  });
  await screen.findByText(/temporarily unavailable|try again/i);
  control.clearFaults();
  restaurant.branches = [];
  await press("Retry");
  await screen.findByText(/^No branch is set up for this restaurant yet/);
  control.fail({ path: "/restaurant/branches", delayMs: 2000 });
  await wait(3000);
  await act(() =>
    useSessionStore.setState(({ session }) => ({ session: session && { ...session } })),
  );
  expect(screen.getByText(/^No branch is set up for this restaurant yet/)).toBeOnTheScreen();
});

// Latitude and longitude of 0 count as no position, which affects the map but not the list of
// rings.
test("a branch that is on no map says so, and keeps its rings", async () => {
  await open({
    before: (control) => Object.assign(control.restaurant().branches[0] ?? {}, { lat: 0, lng: 0 }),
  });
  await screen.findByLabelText(/^Delivery Zones\. Map preview unavailable/);
  expect(await screen.findAllByRole("switch")).toHaveLength(3);
});

// The picture is found by its contentFit, a prop of the image itself. One error is enough where
// the provider can't be used; with a usable one the plain service would be tried first.
test("a picture that can't be had leaves the word that there is no map", async () => {
  await open();
  const picture = await waitFor(() => {
    const [image] = screen.container.queryAll(({ props }) => props.contentFit === "cover");
    if (!image) throw new Error("There is no picture yet.");
    return image;
  });
  await fireEvent(picture, "error", { nativeEvent: {} });
  await screen.findByLabelText(/Map preview unavailable/);
});
