/*
 * Runs the settings hub through the whole app against a restaurant held in memory, which openApp
 * provides. The tests press and type as staff would, then compare both the screen and the stored
 * restaurant. Writing to app.restaurant directly plays a colleague whose change the screen has not
 * read yet, and control.fail makes chosen requests fail, lose their answer or come late. The order
 * of these steps matters, as a change made before the screen has loaded would simply be read with
 * the rest.
 */
import { act, screen, waitFor, within } from "@testing-library/react-native";
import { openApp } from "@/dev/test/open-app";
import { usePrefsStore } from "@/lib/account/prefs";
import { useNetworkStore } from "@/lib/network";
import { pickBannerPhoto, uploadBannerPhoto } from "../pick-banner";

// Both functions of the module are replaced, so no photo picker opens and the banner test decides
// what is picked and when the upload ends.
jest.mock("../pick-banner");

type App = Awaited<ReturnType<typeof openApp>>;

const seen = (text: string | RegExp) => screen.findByText(text);

/** Opens a sheet, writes over the text that it starts with, and saves. */
async function edit({ press, user }: App, sheet: string, before: string, after: string) {
  await press(sheet);
  // Looking the field up by its content also proves that the sheet opened with the value expected.
  const field = await screen.findByDisplayValue(before);
  await user.clear(field);
  // With an empty text the field is left cleared, as there is nothing to type.
  if (after) await user.type(field, after);
  await press("Save");
}

test("each sheet changes what it is about, also while a colleague pauses", async () => {
  const app = await openApp("/settings");
  await seen("14 Canal Street, E14 0LN");
  const { restaurant } = app;
  const [branch] = restaurant.branches;
  const pause = { storeOpen: false, pausedUntil: new Date(Date.now() + 600_000).toISOString() };
  // The pause is written once the hub is on screen, so the app still holds the older state while
  // it saves.
  Object.assign(branch ?? {}, pause);
  restaurant.profile.storeOpen = false;
  // The copy is taken after the pause. The comparisons at the end therefore fail if a save puts
  // the store back to open.
  const before = structuredClone(restaurant);

  await edit(app, "Restaurant name", "Pepper Harbour", " Salt Harbour ");
  await seen("Salt Harbour");
  await edit(app, "Phone", "+44 20 7946 0102", "+44 20 7946 0555");
  await seen("+44 20 7946 0555");
  await edit(app, "Address", "14 Canal Street", "15 Canal Street");
  await seen("15 Canal Street, E14 0LN");
  // The text is split at its commas, trimmed and rid of empty parts, which leaves "BBQ" and
  // "grill". The word halal is gone from the text, but the separate halal value is untouched, so
  // the chip remains.
  await edit(app, "Cuisine tags", "grill, eastern mediterranean, halal", "BBQ, , grill ,");
  await waitFor(() =>
    expect(screen.getByRole("button", { name: "Cuisine tags" })).toHaveAccessibilityValue({
      text: "BBQ, Grill, Halal",
    }),
  );

  // What is stored keeps "grill" as it was typed; the capital in "Grill" above exists on the
  // screen alone.
  expect(restaurant.brand).toEqual({
    ...before.brand,
    name: "Salt Harbour",
    cuisineTags: ["BBQ", "grill"],
  });
  expect(restaurant.profile).toEqual({
    ...before.profile,
    businessName: "Salt Harbour",
    hotline: "+44 20 7946 0555",
  });
  // The pause and all other branch fields must be as they were. Besides the new address, the
  // branch ends up with its earlier holidays in holidayOverridesJson.
  expect(branch).toEqual({
    ...before.branches[0],
    addressLine1: "15 Canal Street",
    holidayOverridesJson: { holidays: before.holidays },
  });
});

test("a sheet sends only what staff changed in it", async () => {
  const app = await openApp("/settings", "owner", {
    before: (control) => {
      // The sheet rounds to two decimals: 9.656064 times 100 is 965.6064, which rounds to 966 and
      // shows as 9.66.
      Object.assign(control.restaurant().branches[0] ?? {}, { deliveryRadiusKm: 9.656064 });
    },
  });
  const [branch] = app.restaurant.branches;
  await app.press("Delivery settings");
  await screen.findByDisplayValue("9.66");
  // The sheet is already open with the former preparation time. Sending all of its fields would
  // undo this 40.
  Object.assign(branch ?? {}, { avgPrepMinutes: 40 });
  await app.fill("Minimum order", "15");
  await app.press("Save");
  await seen("£15.00");
  await seen("40 min");
  // Had the untouched radius been sent too, the rounded 9.66 would have replaced the exact figure.
  expect(branch).toMatchObject({ deliveryRadiusKm: 9.656064, minOrderPence: 1500 });

  await app.press("Cuisine tags");
  // The tags change behind the open sheet. As staff then touch the switch alone, halal is sent
  // without the tags, and "sushi" survives.
  app.restaurant.brand.cuisineTags = ["sushi"];
  await app.press("Halal", "switch");
  await app.press("Save");
  await waitFor(() => expect(app.restaurant.brand.halal).toBe(false));
  expect(app.restaurant.brand.cuisineTags).toEqual(["sushi"]);
});

test("a value that is put back after a save of which the answer was lost is sent again", async () => {
  const app = await openApp("/settings");
  // The cut comes after the request has been carried out: the branch does change to 45, but the
  // app is told of a failure.
  app.control.fail({ method: "PUT", path: "/branches/12", cut: "after", times: 1 });
  await edit(app, "Delivery settings", "25", "45");
  await seen(/^The service is temporarily unavailable/);
  const [branch] = app.restaurant.branches;
  expect(branch?.avgPrepMinutes).toBe(45);
  // 25 is what the sheet opened with, so a comparison with that draft alone would find nothing to
  // send. It differs from the 45 of the failed attempt, and changedValues sends a value that
  // differs from at least one earlier draft.
  await app.fill("Default prep (minutes)", "25");
  await app.press("Save");
  await seen("Saved.");
  expect(branch?.avgPrepMinutes).toBe(25);
});

test("what an outage held back shows also when a sheet was open as the connection came back", async () => {
  const app = await openApp("/settings", "owner", {
    before: (control) => control.fail({ path: "/restaurant/branches", status: 503 }),
  });
  await app.press("Description");
  await act(async () => useNetworkStore.setState({ phase: "offline" }));
  // The fault goes while the app is offline, so a read made once the connection is back can
  // succeed.
  app.control.clearFaults();
  await act(async () => useNetworkStore.setState({ phase: "online" }));
  await app.press("Cancel");
  await seen("14 Canal Street, E14 0LN");
});

test("figures are not called invalid because the branches could not be read", async () => {
  // The figures typed below are valid. checkDraft throws the error of the failed read before it
  // looks at them, so staff see the real cause.
  const refuse = { path: "/restaurant/branches", status: 403, message: "No branches for you." };
  const app = await openApp("/settings", "owner", { before: (control) => control.fail(refuse) });
  await app.press("Delivery settings");
  await app.fill("Delivery radius (km)", "3");
  await app.fill("Minimum order", "10");
  await app.fill("Default prep (minutes)", "20");
  await app.press("Save");
  await seen("No branches for you.");
});

test("a banner that takes long to upload leaves what has come meanwhile", async () => {
  const app = await openApp("/settings");
  await seen("25 min");
  // The test holds the promise itself, which keeps the upload pending while the screen is left and
  // opened again.
  const upload = Promise.withResolvers<string>();
  const file = { uri: "file:///terrace.jpg", name: "terrace.jpg", type: "image/jpeg" };
  jest.mocked(pickBannerPhoto).mockResolvedValue({ kind: "picked", file });
  jest.mocked(uploadBannerPhoto).mockReturnValue(upload.promise);
  await app.press("Change Banner");
  Object.assign(app.restaurant.branches[0] ?? {}, { avgPrepMinutes: 40 });
  await app.press("Edit Hours");
  await app.press("Back");
  await seen("40 min");

  // The profile read is held back for five seconds, so that the 40 min checked next has to be what
  // the screen already had when the upload ended.
  app.control.fail({ method: "GET", path: "/merchant/profile", delayMs: 5000 });
  await act(async () => upload.resolve("https://pictures.example/terrace.jpg"));
  await seen("Banner updated.");
  expect(screen.getByText("40 min")).toBeOnTheScreen();
  expect(app.restaurant.brand.coverUrl).toBe("https://pictures.example/terrace.jpg");
});

test("how the branch delivers is checked before it is saved", async () => {
  // The outer radius of 3 and the 25 minutes both differ from what is saved below, which makes it
  // visible that the zone was worked out anew.
  const core = { key: "core", enabled: true, innerKm: 0, outerKm: 3, feePence: 0, etaMin: 25 };
  const app = await openApp("/settings", "owner", {
    before: (control) => {
      Object.assign(control.restaurant().branches[0] ?? {}, { deliveryZones: [core] });
    },
  });
  // Half a minute is refused because the preparation time has to be a whole number above zero.
  await edit(app, "Delivery settings", "25", "15.5");
  await seen(/^Enter a positive delivery radius/);
  // The check runs before the request, so a refused draft leaves no trace on the platform.
  expect(app.sent("PUT", "/branches/12")).toEqual([]);
  await app.fill("Default prep (minutes)", "45");
  // Zero is allowed for the minimum order, unlike for the radius and the preparation time.
  await app.fill("Minimum order", "0");
  await app.fill("Delivery radius (km)", "2,5");
  await app.press("Save");
  await seen("45 min");
  await seen("2.5 km");
  expect(app.restaurant.branches[0]).toMatchObject({
    deliveryRadiusKm: 2.5,
    minOrderPence: 0,
    avgPrepMinutes: 45,
    // They follow, though the platform keeps its own.
    deliveryZones: [
      { key: "core", outerKm: 2.5, etaMin: 45 },
      { key: "standard", enabled: false },
      { key: "extended", enabled: false },
    ],
  });
});

test("a save that only half succeeded shows once its sheet is closed", async () => {
  const app = await openApp("/settings", "owner", {
    before: (control) => {
      // A branch without zones would skip the second request, and that is the one this test makes
      // fail.
      Object.assign(control.restaurant().branches[0] ?? {}, { deliveryZones: [{ key: "core" }] });
    },
  });
  // The branch itself is written first and succeeds; the zones follow in a request of their own,
  // which is refused.
  app.control.fail({ method: "PATCH", path: "/ops", status: 409, message: "Not today." });
  await edit(app, "Delivery settings", "25", "45");
  await seen("Not today.");
  await app.press("Cancel");
  await app.press("Discard changes");
  // Discarding drops the draft, not the half that was stored, so the hub has to show 45.
  await seen("45 min");
});

test("the signed-in person's own number is shown, but no save publishes it", async () => {
  const app = await openApp("/settings", "owner", {
    before: (control) => {
      // With no hotline the hub falls back to the person's own number, while the sheet opens
      // empty. Saving it untouched finds no change.
      control.restaurant().profile.hotline = "";
    },
  });
  await seen("+44 7700 900201");
  await app.press("Phone");
  await app.press("Save");
  await seen("Saved.");
  expect(app.restaurant.profile.hotline).toBe("");
});

test("without a branch there is no place for an address, and staff are told so", async () => {
  const app = await openApp("/settings", "owner", {
    before: (control) => {
      control.restaurant().branches = [];
    },
  });
  await app.press("Address");
  // Copied before anything is typed, to prove that the refused save wrote nothing at all.
  const before = structuredClone(app.restaurant);
  await app.user.type(screen.getByPlaceholderText("Address"), "1 New Street");
  await app.press("Save");
  await seen("Save failed");
  // The text stays in its field, so staff don't lose what they typed.
  expect(screen.getByDisplayValue("1 New Street")).toBeOnTheScreen();
  expect(app.restaurant).toEqual(before);
});

test("a changed text is not dropped unasked, and a refused one stays", async () => {
  const app = await openApp("/settings");
  await app.press("Description");
  const field = await screen.findByDisplayValue(/^Charcoal grill/);
  await app.user.type(field, " Since 1999.");
  // Cancelling with a changed text asks first, and "Keep editing" leads back to the same draft.
  await app.press("Cancel");
  await app.press("Keep editing");
  app.control.fail({ method: "PUT", path: "/brand", status: 409, message: "Not today." });
  await app.press("Save");
  await seen("Not today.");
  expect(screen.getByDisplayValue(/Since 1999/)).toBeOnTheScreen();
  await app.press("Cancel");
  await app.press("Discard changes");
  await app.wait(500);
  await app.press("Description");
  // A sheet opened again starts from the stored description, not from the draft that was
  // discarded.
  expect(screen.queryByDisplayValue(/Since 1999/)).toBeNull();
});

test("a failed read is told, can be tried again, and takes nothing away", async () => {
  const refuse = { path: "/merchant/profile", status: 403, message: "Not for you." };
  const app = await openApp("/settings", "owner", { before: (control) => control.fail(refuse) });
  await seen("Not for you.");
  // No read has succeeded so far, so there is a message but no record to show beneath it.
  expect(screen.queryByText("Contact Details")).toBeNull();
  app.control.clearFaults();
  await app.press("Try again");
  await seen("Contact Details");

  // Now a record exists. Coming back from the hours reads again, and the failure must add its
  // message without removing the blocks.
  await app.press("Edit Hours");
  app.control.fail(refuse);
  await app.press("Back");
  await seen("Not for you.");
  await seen("Contact Details");
});

test("another branch starts over, so that no edit reaches the former one", async () => {
  const app = await openApp("/settings");
  await edit(app, "Address", "14 Canal Street", "15 Canal Street");
  // The sheet is left open on purpose while the branch changes underneath it.
  await app.press("Address");
  await act(() => usePrefsStore.getState().setSelectedBranchId(13));
  await seen("201 Mill Road, Unit 4, The Arches, E1 0XD");
  expect(screen.queryByRole("button", { name: "Save" })).toBeNull();
});

test("the newest of the team show, without those who were only invited", async () => {
  await openApp("/settings");
  const card = within(await screen.findByRole("button", { name: "Active Staff" }));
  expect(card.getByText("Leyla Osborne (You)")).toBeOnTheScreen();
  // Counting the role labels fails the test if the card lists more or fewer than three people with
  // these roles.
  expect(card.getAllByText(/^(Admin|Staff|Reception)$/)).toHaveLength(3);
});

test("a tablet left here overnight shows the new day's hours", async () => {
  const app = await openApp("/settings", "owner", {
    before: (control) => {
      // The clock starts on a Wednesday, two minutes before midnight, and dayOfWeek 4 is the
      // Thursday that follows.
      jest.setSystemTime(new Date("2026-12-23T23:58:00Z"));
      const thursday = control.restaurant().hours.find(({ dayOfWeek }) => dayOfWeek === 4);
      Object.assign(thursday ?? {}, { closed: true });
    },
  });
  await seen("Today: 11:00 - 23:00");
  // Three minutes take the clock to 00:01 on Thursday. Nothing is pressed in between, so the card
  // has to notice the new day by itself.
  await app.wait(180_000);
  await seen("Today: Closed");
});
