/*
 * Runs loading, saving and labels through the model's public exports, with the api client talking
 * to the platform that appOnPlatform sets up. A save test typically loads a hub, alters
 * `restaurant` by hand as a colleague would, saves with the older hub and compares the stored
 * records. The session and the chosen branch live in stores that loadHub reads when it is called,
 * so they must be set before it. Where a later read has to see a change made by hand,
 * letMomentsPass comes first.
 */
import type { RestaurantBranch, StoreHoliday, StoreHours } from "@tamzo/api-client";
import { configureSuiteMoney } from "@tamzo/suite-ui";
import { appOnPlatform } from "@/dev/test/app-on-platform";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import type { HourRow } from "@/lib/branch/opening-hours";
import { serverNow } from "@/lib/server-clock";
import {
  formatCuisineTag,
  loadHub,
  majorFromMinor,
  minorFromMajorInput,
  moneyLabel,
  parseHolidays,
  patchBranch,
  patchBrand,
  saveAutoAccept,
  saveContact,
  saveHolidays,
  saveHours,
  statementAmount,
  statementDate,
  statementStatus,
  toggleStoreOpen,
} from ".";

/** Until then the client gives the same answer again. */
function letMomentsPass() {
  // Reads the clock before replacing it. A second call reads the replaced clock, so calls add up:
  // 1000 ms ahead, then 2000. Between calls the time stands still.
  const now = performance.now();
  jest.spyOn(performance, "now").mockReturnValue(now + 1000);
}

/**
 * Finds the day by its number, not its place: Sunday is 0 but comes last. The other rows stay as
 * they were, so the week before and after differ in one day alone.
 */
const withDay = (week: HourRow[], dayOfWeek: number, change: Partial<HourRow>) =>
  week.map((row) => (row.dayOfWeek === dayOfWeek ? { ...row, ...change } : row));

// Gives back the real performance.now and api methods; a clock that stands still would otherwise
// reach into the next test.
afterEach(() => jest.restoreAllMocks());

describe("loading", () => {
  test("a restaurant's settings come together from all its records", async () => {
    const { restaurant } = await appOnPlatform();
    usePrefsStore.setState({ selectedBranchId: 13 });
    const hub = await loadHub();
    // The holidays arrive twice: as records for editing, and as the platform's own list laid whole
    // on the branch.
    expect(hub).toMatchObject({
      name: "Pepper Harbour",
      cuisineTags: ["grill", "eastern mediterranean", "halal"],
      halal: true,
      phone: "+44 20 7946 0102",
      email: "leyla@pepper-harbour.example",
      address: "201 Mill Road, Unit 4, The Arches, E1 0XD",
      storeOpen: true,
      radiusKm: 5,
      minOrderPence: 1000,
      avgPrepMinutes: 15,
      currency: "GBP",
      staffTotal: 6,
      hoursReady: true,
      holidaysReady: true,
      holidayRecords: [{ label: "Staff party", closed: true }],
      branch: { id: 13, holidayOverridesJson: { holidays: restaurant.holidays } },
    });
    // Monday first, with Sunday's 0 at the end.
    expect(hub.hours.map(({ dayOfWeek }) => dayOfWeek)).toEqual([1, 2, 3, 4, 5, 6, 0]);
    expect(hub.hours[0]?.extraRanges).toEqual([{ openTime: "17:00", closeTime: "23:00" }]);
  });

  test("all but the profile may be missing", async () => {
    const { control } = await appOnPlatform();
    // The short path "/restaurant/b" takes in both the brand and the branches, which is why both
    // are missing below.
    for (const path of ["/restaurant/b", "/catalog/", "/iam/"]) control.fail({ status: 403, path });
    const hub = await loadHub();
    // The name now comes from the profile's businessName, as the brand is {}. A description has no
    // such second source and is empty. With no branch to ask, the profile alone decides storeOpen.
    expect(hub).toMatchObject({
      name: "Pepper Harbour",
      description: "",
      cuisineTags: [],
      storeOpen: true,
      hoursReady: false,
      holidaysReady: false,
      staff: [],
      staffTotal: 0,
      branch: undefined,
    });
    // The week is full although no hours were read; only hoursReady tells the difference.
    expect(hub.hours).toHaveLength(7);
  });

  test("a number that is none counts as missing", async () => {
    const { restaurant } = await appOnPlatform();
    // Text that holds a number is converted, "950" to 950, while "soon" becomes undefined and not
    // NaN.
    Object.assign(restaurant.branches[0] ?? {}, { avgPrepMinutes: "soon", minOrderPence: "950" });
    expect(await loadHub()).toMatchObject({ avgPrepMinutes: undefined, minOrderPence: 950 });
  });

  test("a null among branches and holidays hides nothing", async () => {
    await appOnPlatform();
    usePrefsStore.setState({ selectedBranchId: 13 });
    // The types don't allow for a null in these lists, hence the casts.
    const holidays = [null, { date: "2026-12-25" }] as StoreHoliday[];
    // The true list has to be fetched before the spy below takes over the method.
    const branches = [null, ...(await api.listRestaurantBranches())] as RestaurantBranch[];
    jest.spyOn(api, "listStoreHourHolidays").mockResolvedValue(holidays);
    jest.spyOn(api, "listRestaurantBranches").mockResolvedValue(branches);
    const hub = await loadHub();
    expect(hub).toMatchObject({ branch: { id: 13 }, holidayRecords: [{ date: "2026-12-25" }] });
    // This spy only listens: the call still goes through to the platform.
    const replace = jest.spyOn(api, "replaceStoreHourHolidays");
    // The stored null is dropped before merging. Christmas is in both the earlier and the later
    // copy, so it stays as stored, and only New Year is added.
    await saveHolidays(hub, [...hub.holidayRecords, { date: "2027-01-01", closed: true }]);
    expect(replace.mock.calls[0]?.[0]).toMatchObject([
      { date: "2026-12-25" },
      { date: "2027-01-01" },
    ]);
    // Nothing is expected of the result. The test passes if the null among the branches doesn't
    // make the save throw.
    await patchBranch(hub, { minOrderPence: 1 });
  });

  test("without the profile or without a session there is nothing to show", async () => {
    const { control } = await appOnPlatform();
    // The profile's own error must come through, with its message, rather than a general one.
    control.fail({ status: 403, path: "/merchant/", message: "No profile for you." });
    await expect(loadHub()).rejects.toThrow("No profile for you.");
    // The profile's fault is still set, so getting "Not signed in" shows that the session is
    // checked before anything is requested.
    useSessionStore.setState({ session: null });
    await expect(loadHub()).rejects.toMatchObject({ message: "Not signed in", statusCode: 401 });
  });

  test("screens that ask at once share a load; another account has its own", async () => {
    const { session } = await appOnPlatform();
    const first = loadHub();
    // Compares the promises themselves: loadHub hands out the one already running, not a second
    // one with an equal answer.
    expect(loadHub()).toBe(first);
    expect(loadHub({ staffSize: 5 })).not.toBe(first);
    // The account's owner is part of the key, so another user must not be given the load still
    // running for the first.
    useSessionStore.setState({ session: { ...session, userId: 999 } });
    const other = loadHub();
    expect(other).not.toBe(first);
    // Waits until both loads are over, whatever became of them; only then can the next line show
    // that a finished load isn't handed out again.
    await Promise.allSettled([first, other]);
    expect(loadHub()).not.toBe(other);
  });

  test("a load that began for another branch isn't shared: a save would change that one", async () => {
    await appOnPlatform();
    usePrefsStore.setState({ selectedBranchId: 12 });
    // Fetched before the method is replaced, so that the held-back load has a true profile to end
    // with.
    const profile = await api.getMerchantProfile();
    let answer = () => {};
    // Holds back the first load only. The second one gets its profile from the platform as usual.
    jest.spyOn(api, "getMerchantProfile").mockImplementationOnce(
      () =>
        new Promise((resolve) => {
          answer = () => resolve(profile);
        }),
    );
    const branches = jest.spyOn(api, "listRestaurantBranches");
    void loadHub();
    // Lets the first load get as far as its branches while 12 is still the choice. The extra turn
    // of the event loop gives what follows that answer time to run, so the switch to 13 comes too
    // late for it.
    await branches.mock.results[0]?.value;
    await new Promise((resolve) => setTimeout(resolve, 0));
    usePrefsStore.setState({ selectedBranchId: 13 });
    const hub = loadHub();
    // Both loads may now finish. Had the second joined the first, its branch would be 12.
    answer();
    expect((await hub).branch?.id).toBe(13);
  });

  // Undefined and an empty list differ: the first leaves room for the branch's copy, so Monday's
  // second service starts at 17:00, while the second says that there is none.
  test.each([
    { platform: "says nothing of it", extraRanges: undefined, second: "17:00" },
    { platform: "has dropped it", extraRanges: [], second: undefined },
  ])(
    "a second service that only the branch knows counts when the platform $platform",
    async ({ extraRanges, second }) => {
      const { restaurant } = await appOnPlatform();
      // Changes the platform's rows only; the branch's hoursJson still holds Monday's second
      // service.
      restaurant.hours = restaurant.hours.map((row) => ({ ...row, extraRanges }));
      const [monday, tuesday] = (await loadHub()).hours;
      expect(monday?.extraRanges?.[0]?.openTime).toBe(second);
      // Tuesday has no second service in either place, and reads as undefined even where the
      // platform sends an empty list.
      expect(tuesday?.extraRanges).toBeUndefined();
    },
  );

  // One minute on either side of now. A pause ends by itself once its moment has passed, without a
  // write to the branch.
  test.each([
    { until: "a minute ahead", offset: 60_000, storeOpen: false },
    { until: "a minute ago", offset: -60_000, storeOpen: true },
  ])("a pause until $until means open: $storeOpen", async ({ offset, storeOpen }) => {
    const { restaurant } = await appOnPlatform();
    // Counted from the server's clock, since that is the time a pause is held against.
    const pausedUntil = new Date(serverNow() + offset).toISOString();
    Object.assign(restaurant.branches[0] ?? {}, { pausedUntil });
    expect((await loadHub()).storeOpen).toBe(storeOpen);
  });
});

describe("saving", () => {
  test("an edit changes what it is about and nothing else", async () => {
    const { restaurant } = await appOnPlatform();
    // Saves alter `restaurant` in place, so without a deep copy it would be compared with itself.
    const before = structuredClone(restaurant);
    const hub = await loadHub();
    await patchBrand(hub, { description: "Grill by the water." });
    await patchBranch(hub, { minOrderPence: 1500 });
    await saveAutoAccept(hub, true);
    expect(restaurant.brand).toEqual({ ...before.brand, description: "Grill by the water." });
    expect(restaurant.profile).toEqual({ ...before.profile, autoAcceptOrders: true });
    // A branch is written together with the holidays that the platform has, so this field changes
    // along with the one that was edited.
    expect(restaurant.branches[0]).toEqual({
      ...before.branches[0],
      minOrderPence: 1500,
      holidayOverridesJson: { holidays: before.holidays },
    });
  });

  test("neither profile nor branch takes over that the other is closed", async () => {
    const { restaurant } = await appOnPlatform();
    // Closes the branch alone, so the hub reads as closed while the profile's own switch is still
    // on.
    await api.patchRestaurantBranchServiceState(12, { storeOpen: false, pauseMinutes: 30 });
    // The profile must be written with its own storeOpen, not with the hub's combined one. Without
    // an address the branch isn't touched.
    await saveContact(await loadHub(), { phone: "+44 20 7946 0555" });
    expect(restaurant.profile).toMatchObject({ storeOpen: true, hotline: "+44 20 7946 0555" });

    await api.patchRestaurantBranchServiceState(12, { storeOpen: true });
    // Now the other way round: the branch is open and the profile closed.
    await api.updateMerchantProfile({ ...restaurant.profile, storeOpen: false });
    await patchBranch(await loadHub(), { avgPrepMinutes: 30 });
    expect(restaurant.branches[0]).toMatchObject({ storeOpen: true, avgPrepMinutes: 30 });
  });

  // The third column is what the platform says while the screen loads, where that differs from
  // what it says at the save. In the last row the load sees false and the save sees nothing, so
  // the hub's false has to win over the default of true.
  test.each([
    ["0", { storeOpen: 0, autoAcceptOrders: 0 }, {}],
    ['"false"', { storeOpen: "false", autoAcceptOrders: "false" }, {}],
    ["left out", { storeOpen: undefined, autoAcceptOrders: undefined }, { storeOpen: false }],
  ])("an edit leaves a switch off that the platform writes as %s", async (_, written, read) => {
    const { restaurant } = await appOnPlatform();
    const [branch] = restaurant.branches;
    Object.assign(restaurant.profile, written, read);
    Object.assign(branch ?? {}, { storeOpen: written.storeOpen }, read);
    // The copy cuts the hub loose from records that are altered in place below.
    const hub = structuredClone(await loadHub());
    letMomentsPass();
    // In the last row this takes storeOpen away again, after the load has seen it as false.
    Object.assign(restaurant.profile, written);
    Object.assign(branch ?? {}, { storeOpen: written.storeOpen });
    await saveContact(hub, { phone: "+44 20 7946 0555" });
    await patchBranch(hub, { avgPrepMinutes: 30 });
    expect(hub.storeOpen).toBe(false);
    // 0 and "false" both read as false, and ?? lets a false stand where || would go on to the next
    // value.
    expect(restaurant.profile).toMatchObject({ storeOpen: false, autoAcceptOrders: false });
    expect(branch?.storeOpen).toBe(false);
  });

  test("an edit keeps what colleagues did since the screen was read", async () => {
    const { restaurant } = await appOnPlatform();
    const [branch] = restaurant.branches;
    // Ends a minute from now, so the pause is still running when the hub is loaded.
    const pause = { storeOpen: false, pausedUntil: new Date(Date.now() + 60_000).toISOString() };
    Object.assign(branch ?? {}, pause);
    restaurant.profile.storeOpen = false;
    const hub = structuredClone(await loadHub());
    letMomentsPass();

    // The colleague reopens and also sets a fee that no save below mentions. A branch rebuilt from
    // the hub would lose both.
    Object.assign(branch ?? {}, { storeOpen: true, pausedUntil: null, deliveryFeeBasePence: 125 });
    Object.assign(restaurant.profile, { storeOpen: true, hotline: "+44 20 7946 0777" });
    restaurant.brand.description = "Grill by the water.";
    restaurant.holidays.push({ date: "2026-12-25", closed: true });
    // Taken after the colleague's changes and before the saves, so it holds what must survive
    // them.
    const after = structuredClone(restaurant);

    await patchBranch(hub, { minOrderPence: 1500 });
    await saveAutoAccept(hub, true);
    await patchBrand(hub, { halal: false });
    // Compares the whole restaurant, so a stray write to hours, holidays or another branch would
    // show, too.
    expect(restaurant).toEqual({
      ...after,
      profile: { ...after.profile, autoAcceptOrders: true },
      brand: { ...after.brand, halal: false },
      branches: [
        {
          ...after.branches[0],
          minOrderPence: 1500,
          holidayOverridesJson: { holidays: after.holidays },
        },
        ...after.branches.slice(1),
      ],
    });
  });

  test("after an emergency close the next edit doesn't reopen", async () => {
    const { restaurant } = await appOnPlatform();
    const hub = await loadHub();
    // The hub isn't loaded again after this: it still believes the restaurant open, as a screen
    // would that hasn't refreshed.
    await toggleStoreOpen(hub, false);
    // Even an unchanged week writes the branch, whose switch must therefore come from a new read.
    // saveAutoAccept does the same for the profile.
    await saveHours(hub, hub.hours);
    await saveAutoAccept(hub, true);
    expect(restaurant.branches[0]?.storeOpen).toBe(false);
    expect(restaurant.profile.storeOpen).toBe(false);
  });

  test("the signed-in person's own number never becomes the hotline", async () => {
    const { restaurant, session } = await appOnPlatform();
    // With an empty hotline the hub shows the session's number instead, which is what could slip
    // into a save.
    restaurant.profile.hotline = "";
    const hub = await loadHub();
    expect(hub.phone).toBe(session.phone);
    // Both saves write the whole profile but take its hotline from the platform's answer, not from
    // hub.phone.
    await saveAutoAccept(hub, true);
    await saveContact(hub, { address: "15 Canal Street" });
    expect(restaurant.profile.hotline).toBe("");
    expect(restaurant.branches[0]?.addressLine1).toBe("15 Canal Street");
  });

  test("the week is saved for the platform and on the branch", async () => {
    const { restaurant } = await appOnPlatform();
    const hub = await loadHub();
    // Sunday only loses its opening time; `closed` isn't touched. An opening time shorter than
    // five characters is what makes dayRecord send the day as closed.
    const week = hub.hours.map((row) => ({ ...row, openTime: row.dayOfWeek === 0 ? "" : "10:00" }));
    await saveHours(hub, week);
    expect(restaurant.hours).toMatchObject([
      { dayOfWeek: 1, openTime: "10:00", extraRanges: [{ openTime: "17:00" }] },
      ...[2, 3, 4, 5, 6].map((dayOfWeek) => ({ dayOfWeek, closed: false })),
      { dayOfWeek: 0, closed: true },
    ]);
    // The branch keeps the same week in its own form, keyed by day name, with `open`, `close` and
    // `extra`.
    expect(restaurant.branches[0]?.hoursJson).toMatchObject({
      mon: { open: "10:00", extra: [{ open: "17:00", close: "23:00" }] },
      sun: { open: "", closed: true },
    });
  });

  test("two tablets that change different days keep each other's changes", async () => {
    const { restaurant } = await appOnPlatform();
    const hub = await loadHub();
    await saveHours(hub, withDay(hub.hours, 2, { openTime: "09:00" }));
    // Starts from the same hub as the save before, so its Tuesday is out of date. Only Wednesday
    // differs from that hub, so Tuesday's "09:00" is taken from the platform.
    const week = await saveHours(hub, withDay(hub.hours, 3, { openTime: "08:00" }));
    expect(week.slice(1, 3).map(({ openTime }) => openTime)).toEqual(["09:00", "08:00"]);
    // Days without a second service are sent with an empty list, the default in dayRecord.
    expect(restaurant.hours.slice(1, 3)).toMatchObject([
      { openTime: "09:00", extraRanges: [] },
      { openTime: "08:00", extraRanges: [] },
    ]);
    expect(restaurant.branches[0]?.hoursJson).toMatchObject({
      tue: { open: "09:00" },
      wed: { open: "08:00" },
    });
  });

  // The extra brackets make each answer one argument; the last row passes an empty list.
  test.each([[null], [{}], [[]]])(
    "a day switched off leaves the others open, though the hours come back as %j",
    async (answer) => {
      const { restaurant } = await appOnPlatform();
      const hub = await loadHub();
      // Set after the load, so the hub has a good week and only the read just before saving comes
      // back empty.
      jest.spyOn(api, "listStoreHours").mockResolvedValue(answer as StoreHours[]);
      await saveHours(hub, withDay(hub.hours, 5, { closed: true }));
      const closedDays = restaurant.hours.filter(({ closed }) => closed);
      // Matching a list also checks its length, so Friday must be the only closed day.
      expect(closedDays).toMatchObject([{ dayOfWeek: 5 }]);
    },
  );

  test("a day that the app can't read stays as it is, also on the branch", async () => {
    const { restaurant } = await appOnPlatform();
    // Looks the row up at each call, because a save may replace the rows.
    const storedSunday = () => restaurant.hours.find(({ dayOfWeek }) => dayOfWeek === 0);
    // "9:00" has four characters. Sent through dayRecord it would count as too short and close the
    // day, so it has to go back as it was received.
    const sun = { open: "9:00", close: "17:00", closed: false };
    Object.assign(storedSunday() ?? {}, { openTime: "9:00", closeTime: "17:00" });
    Object.assign(restaurant.branches[0]?.hoursJson ?? {}, { sun });
    const hub = await loadHub();
    // Only Friday changes. Sunday is left out of the hours laid over the branch, so its `sun`
    // entry stays.
    await saveHours(hub, withDay(hub.hours, 5, { closed: true }));
    // The pattern accepts "9:00" with or without seconds.
    expect(storedSunday()).toMatchObject({
      openTime: expect.stringMatching(/^9:00/),
      closed: false,
    });
    expect(restaurant.branches[0]?.hoursJson).toMatchObject({ sun, fri: { closed: true } });

    const lunch = { openTime: "12:00", closeTime: "15:00", closed: false };
    // Once staff set Sunday themselves, their row replaces the unreadable one in both places.
    await saveHours(hub, withDay(hub.hours, 0, lunch));
    expect(storedSunday()).toMatchObject(lunch);
    expect(restaurant.branches[0]?.hoursJson).toMatchObject({ sun: { open: "12:00" } });
  });

  test("hours that the branch can't take for want of an address are not stored", async () => {
    const { restaurant } = await appOnPlatform();
    const hub = await loadHub();
    // The address goes missing after the load, so only the read just before saving can notice it.
    Object.assign(restaurant.branches[0] ?? {}, { addressLine1: "" });
    letMomentsPass();
    const before = structuredClone(restaurant);
    const change = saveHours(hub, withDay(hub.hours, 5, { closed: true }));
    // saveHours tries out the branch's record before it replaces the week. Otherwise the platform
    // would have the new hours by the time the branch refused them.
    await expect(change).rejects.toThrow("BRANCH_ADDRESS_INCOMPLETE");
    expect(restaurant).toEqual(before);
  });

  test("holidays that two tablets add or remove all count", async () => {
    const { restaurant } = await appOnPlatform();
    const hub = await loadHub();
    const party = { label: "Staff party" };
    const christmas = { date: "2026-12-25", closed: true };
    const newYear = { date: "2027-01-01", closed: true };
    // Both saves start from the same hub, which knows the party alone.
    await saveHolidays(hub, [...hub.holidayRecords, christmas]);
    // Two equal holidays are added as two. Christmas is missing from this copy but was never in
    // its earlier state either, so it doesn't count as removed.
    await saveHolidays(hub, [...hub.holidayRecords, newYear, newYear]);
    expect(restaurant.holidays).toMatchObject([party, christmas, newYear, newYear]);
    // The hub held one record and now holds none, so just the party goes; what was added since
    // stays.
    await saveHolidays(hub, []);
    expect(restaurant.holidays).toMatchObject([christmas, newYear, newYear]);
  });

  test("what can't be read just before is not overwritten, nor called saved", async () => {
    const { control, restaurant } = await appOnPlatform();
    const hub = await loadHub();
    const before = structuredClone(restaurant);
    // Clears the previous fault first, so one read fails at a time. Only GET is refused: a write
    // would get through and show up in the comparison at the end.
    const refuse = (path: string) => {
      letMomentsPass();
      control.clearFaults();
      control.fail({ method: "GET", path, status: 403, message: `No ${path} for you.` });
    };
    refuse("/restaurant/brand");
    await expect(patchBrand(hub, { halal: false })).rejects.toThrow("No /restaurant/brand");
    refuse("/merchant/profile");
    await expect(saveContact(hub, { phone: "1" })).rejects.toThrow("No /merchant/profile");
    refuse("/branches");
    await expect(patchBranch(hub, { minOrderPence: 1 })).rejects.toThrow("No /branches");
    refuse("/hours/holidays");
    // A branch is read together with its holidays, so it can't be saved when those fail, even
    // though the branches themselves can be read again.
    await expect(patchBranch(hub, { minOrderPence: 1 })).rejects.toThrow("No /hours/holidays");
    expect(restaurant).toEqual(before);
  });

  test("what the screen could not read is not written from it", async () => {
    const { control, restaurant } = await appOnPlatform();
    control.fail({ status: 403, path: "/branches", message: "No branches for you." });
    control.fail({ status: 403, path: "/restaurant/brand", message: "No brand for you." });
    control.fail({ status: 403, path: "/hours/holidays" });
    const hub = await loadHub();
    // From here on the platform would answer. The refusals below come from the errors that the hub
    // has kept.
    control.clearFaults();
    const before = structuredClone(restaurant);
    // The branch's error is thrown before the profile is written, so the phone number isn't stored
    // by half.
    await expect(saveContact(hub, { phone: "1", address: "x" })).rejects.toThrow("No branches");
    await expect(patchBranch(hub, { minOrderPence: 1 })).rejects.toThrow("No branches for you.");
    await expect(saveHours(hub, [])).rejects.toThrow("No branches for you.");
    await expect(patchBrand(hub, { cuisineTags: [] })).rejects.toThrow("No brand for you.");
    // Where holidaysReady or hoursReady is false the save ends quietly, with no error and no
    // write. An empty list here must not wipe the stored one.
    await saveHolidays(hub, []);
    // hoursReady is looked at before branchesError, so this call ends without throwing.
    await saveHours({ ...hub, hoursReady: false }, []);
    expect(restaurant).toEqual(before);
  });

  test("a list without the selected branch lets no other be shown or changed", async () => {
    const { restaurant } = await appOnPlatform();
    // No branch has this number. That counts as a failed read, not as a restaurant without
    // branches.
    usePrefsStore.setState({ selectedBranchId: 99 });
    const before = structuredClone(restaurant);
    const hub = await loadHub();
    expect(hub).toMatchObject({ branch: undefined, address: undefined, avgPrepMinutes: undefined });
    // The hub has no branch, but patchBranch throws the kept branchesError first instead of
    // returning undefined as if there were nothing to save.
    await expect(patchBranch(hub, { minOrderPence: 1 })).rejects.toMatchObject({ status: 502 });
    await expect(saveHours(hub, [])).rejects.toMatchObject({ status: 502 });
    expect(restaurant).toEqual(before);
  });

  test("the profile follows the restaurant's name, also when a colleague has changed it", async () => {
    const { restaurant } = await appOnPlatform();
    const hub = await loadHub();
    // A new name goes to the brand first and then, as businessName, to the profile.
    await patchBrand(hub, { name: "Salt Harbour" });
    expect(restaurant.profile.businessName).toBe("Salt Harbour");
    restaurant.brand.name = "Pepper & Salt";
    // This save isn't about the name, yet it takes along the one that the brand has now.
    await saveAutoAccept(hub, true);
    expect(restaurant.profile.businessName).toBe("Pepper & Salt");
  });

  test("a restaurant without a brand can make its first one", async () => {
    const { control, restaurant } = await appOnPlatform("newcomer");
    // The fault stays on for the load and for the read before the save. Both must take this 404 as
    // "no brand yet", or patchBrand would throw.
    control.fail({ method: "GET", status: 404, path: "/restaurant/brand" });
    await patchBrand(await loadHub(), { name: " Plum & Yard " });
    expect(restaurant.brand.name).toBe("Plum & Yard");
  });

  test("a gateway's 404 is no missing brand, whose tags a save would empty", async () => {
    const { restaurant } = await appOnPlatform();
    const hub = await loadHub();
    const before = structuredClone(restaurant.brand);
    const platform = globalThis.fetch;
    // Only reads get this plain-text 404; a write would still reach the platform and be noticed
    // below.
    globalThis.fetch = async (address, init) =>
      init?.method === "GET" ? new Response("No route", { status: 404 }) : platform(address, init);
    letMomentsPass();
    // Taken for an empty brand, this answer would lead patchBrand to write an empty list of tags
    // along with the description.
    await expect(patchBrand(hub, { description: "Grill" })).rejects.toThrow("No route");
    expect(restaurant.brand).toEqual(before);
  });

  test("a name and a street are asked for before anything is sent", async () => {
    const { restaurant } = await appOnPlatform("newcomer");
    // The name is blank in both places, so the fallback from brand to profile finds nothing
    // either.
    restaurant.profile.businessName = " ";
    restaurant.brand.name = "";
    const hub = await loadHub();
    const before = structuredClone(restaurant);
    // The name is trimmed before the check, so a single space counts as none.
    await expect(patchBrand(hub, { name: " " })).rejects.toThrow("MISSING_RESTAURANT_NAME");
    await expect(saveAutoAccept(hub, true)).rejects.toThrow("MISSING_RESTAURANT_NAME");
    await expect(patchBranch(hub, { minOrderPence: 1 })).rejects.toThrow(
      "BRANCH_ADDRESS_INCOMPLETE",
    );
    expect(restaurant).toEqual(before);
  });
});

describe("labels", () => {
  // "MEDITERRANEAN" is too long to pass for an abbreviation of two to five capitals, so it is
  // lowered; "BBQ" stays.
  test.each([
    ["thai - fusion", "Thai-Fusion"],
    ["BBQ/grill", "BBQ/Grill"],
    ["  eastern   MEDITERRANEAN ", "Eastern Mediterranean"],
    ["A", "A"],
    [" ", ""],
  ])("the cuisine %j is written %j", (tag, label) => {
    expect(formatCuisineTag(tag)).toBe(label);
  });

  test("amounts are typed and shown in their currency, or not at all", () => {
    configureSuiteMoney({ currency: "GBP", locale: "en-GB" });
    // Spaces and small letters in a currency code do no harm, but without a code the fallback
    // shows.
    expect(moneyLabel(250, "—", " gbp ")).toBe("£2.50");
    expect(moneyLabel(250, "—")).toBe("—");
    // The yen has no minor digits, so 250 is divided by 1 and not by 100.
    expect([majorFromMinor(250, "GBP"), majorFromMinor(250, "JPY")]).toEqual(["2.5", "250"]);
    expect([majorFromMinor(250), majorFromMinor(undefined, "GBP")]).toEqual(["", ""]);
    // The comma counts as a decimal sign here: 12.5 times 100 gives 1250. Three decimals are
    // refused rather than rounded.
    expect(minorFromMajorInput("12,5", "GBP")).toBe(1250);
    expect(minorFromMajorInput("12.555", "GBP")).toBeUndefined();
    expect(minorFromMajorInput("12")).toBeUndefined();
  });

  test("a payout statement is shown with its state, amount and day", () => {
    // "unpaid" is there because it contains "PAID" once it is in capitals.
    expect(["unpaid", "PAID", "COMPLETED", undefined].map(statementStatus)).toEqual([
      "processing",
      "completed",
      "completed",
      "processing",
    ]);
    // An amount that arrives as text is converted. Without a currency the fallback shows, even
    // though the amount is known.
    expect(statementAmount({ amountPence: "1250", currency: "GBP" }, "—")).toBe("£12.50");
    expect(statementAmount({ netPence: 1250 }, "—")).toBe("—");
    // A date of ten characters is read at noon, so it keeps its day; text that is no date gives an
    // empty label.
    expect(statementDate({ periodEnd: "2026-05-08" }, "en-GB")).toBe("8 May 2026");
    expect(statementDate({ paidAt: "soon" }, "en-GB")).toBe("");
  });

  test("holidays are read in every form in which they are kept", () => {
    const party = { date: "2026-05-17", label: "Party", openTime: "12:00", close: "15:00" };
    // The null is dropped but still counts, which makes the last one "Holiday 3". Being closed, it
    // shows no hours, though its opening time is kept.
    expect(parseHolidays({ holidays: [party, null, { closed: true, open: "10:00" }] })).toEqual([
      {
        id: "2026-05-17",
        title: "Party",
        hours: "12:00 - 15:00",
        date: "2026-05-17",
        closed: false,
        label: "Party",
        openTime: "12:00",
        closeTime: "15:00",
      },
      { id: "Holiday 3", title: "Holiday 3", hours: "", closed: true, openTime: "10:00" },
    ]);
    // Here the key is the day and goes into the title. "note" holds text and no object, so it
    // isn't taken for a holiday.
    expect(parseHolidays({ "2026-12-25": { name: "Christmas" }, note: "none" }, "en-GB")).toEqual([
      { id: "2026-12-25", title: "Christmas (25 Dec)", hours: "" },
    ]);
    expect(parseHolidays(undefined)).toEqual([]);
  });
});
