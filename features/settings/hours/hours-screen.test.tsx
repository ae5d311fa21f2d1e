/*
 * Drives the opening hours screen through openApp and checks two things after nearly every step:
 * what staff see, and what the test's platform has stored in app.restaurant. Faults set with
 * control.fail make a chosen request be refused, answer late or lose its answer after it has
 * arrived, so the tests can tell a failed save from one that only looks failed. Set-up in before
 * runs ahead of the screen's first read; later changes to app.restaurant act as edits made
 * elsewhere. Texts are awaited, since saves and reads finish later than the press that starts
 * them.
 */
import { screen, userEvent, within } from "@testing-library/react-native";
import { openApp } from "@/dev/test/open-app";

type App = Awaited<ReturnType<typeof openApp>>;

const seen = (text: string | RegExp) => screen.findByText(text);
/**
 * Narrows queries to one day's row, because the same times or "Closed" can stand in several places
 * on the screen. The row is awaited, so it may still be loading when this is called.
 */
const day = async (name: string) =>
  within(await screen.findByRole("button", { name: `Edit ${name}` }));
/**
 * Reads the switch as it is at this moment and throws if it isn't there, so wait for the screen
 * first.
 */
const isOn = (name: string) =>
  screen.getByRole("switch", { name }).props.accessibilityState.checked;
/**
 * Hands back the stored row itself, not a copy, which lets a test change the platform's data
 * through it. Days count from Sunday as 0, so Friday is 5.
 */
const storedDay = ({ restaurant }: App, dayOfWeek: number) =>
  restaurant.hours.find((row) => row.dayOfWeek === dayOfWeek);

test("a day gets a break, and its third service stays", async () => {
  const app = await openApp("/hours", "owner", {
    before: (control) => {
      // Monday is the second row, after Sunday. It gets two extra ranges although the editor has
      // fields for only the first of them.
      const [, monday] = control.restaurant().hours;
      Object.assign(monday ?? {}, {
        extraRanges: [
          { openTime: "17:00", closeTime: "20:00" },
          { openTime: "21:00", closeTime: "23:30" },
        ],
      });
    },
  });
  await app.press("Edit Tuesday");
  await app.fill("Closes", "14:30");
  // Only one half of the second period is filled in, so the save is refused and the editor stays
  // open for the missing time.
  await app.fill("Second open", "17:30");
  await app.press("Save");
  await seen(/^Enter both second-period times/);
  await app.fill("Second close", "22:00");
  await app.press("Save");
  await seen("Hours saved.");
  expect((await day("Tuesday")).getByText("11:00 - 14:30\n17:30 - 22:00")).toBeOnTheScreen();
  expect(screen.getByRole("button", { name: "Edit Tuesday" })).toHaveAccessibilityValue({
    text: "11:00 - 14:30. 17:30 - 22:00",
  });
  // Compares the whole row, so a stray field or a leftover range in what was stored would fail
  // here too.
  expect(storedDay(app, 2)).toEqual({
    dayOfWeek: 2,
    openTime: "11:00",
    closeTime: "14:30",
    closed: false,
    extraRanges: [{ openTime: "17:30", closeTime: "22:00" }],
  });

  // Changing the second period must rewrite only the first extra range. The 21:00 - 23:30 service
  // has no field in the editor and would be lost if the day were built from the draft alone.
  await app.press("Edit Monday");
  await app.fill("Second close", "19:00");
  await app.press("Save");
  await (await day("Monday")).findByText("11:00 - 15:00\n17:00 - 19:00\n21:00 - 23:30");
  expect(storedDay(app, 1)?.extraRanges).toEqual([
    { openTime: "17:00", closeTime: "19:00" },
    { openTime: "21:00", closeTime: "23:30" },
  ]);
});

test("a day is switched off and on; one without times asks for them", async () => {
  const app = await openApp("/hours");
  await app.press("Friday", "switch");
  await seen("Hours saved.");
  // Closing a day keeps its times, so that switching it on again needs no typing.
  expect(storedDay(app, 5)).toMatchObject({ closed: true, openTime: "11:00" });

  // Empties Saturday on the platform behind the screen's back; leaving and opening the screen
  // again makes it read the change. Without valid times the switch opens the editor instead of
  // saving.
  Object.assign(storedDay(app, 6) ?? {}, { openTime: "", closeTime: "", closed: true });
  await app.press("Back");
  await app.press("Edit Hours");
  await (await day("Saturday")).findByText("Closed");
  await app.press("Saturday", "switch");
  // "9:00" is refused for its missing zero, while a close at 02:00, past midnight, is accepted.
  // The row then shows 9:00 although 09:00 is stored.
  await app.fill("Opens", "9:00");
  await app.fill("Closes", "02:00");
  await app.press("Save");
  await seen("Enter times as HH:MM.");
  await app.fill("Opens", "09:00");
  await app.press("Save");
  await (await day("Saturday")).findByText("9:00 - 2:00");
  expect(storedDay(app, 6)).toMatchObject({ closed: false, openTime: "09:00" });
  // Each save is built from the whole week, so Saturday's must not bring back Friday as it was
  // before.
  expect(storedDay(app, 5)).toMatchObject({ closed: true });
});

test("a week of which only the copy was refused shows as the platform has it", async () => {
  const app = await openApp("/hours");
  await seen(/^Monday/);
  // The fault has no times limit and so also meets Sunday's save below. Only the write to the
  // branch is refused; the one to the hours themselves gets through.
  app.control.fail({ method: "PUT", path: "/branches/", status: 409, message: "Not today." });
  await app.press("Friday", "switch");
  await seen("Not today.");
  // The week shown during the save has been taken away by now, so "Closed" has to come from what
  // was read of the platform.
  await (await day("Friday")).findByText("Closed");

  await app.press("Edit Sunday");
  await app.fill("Opens", "10:00");
  await app.press("Save");
  // Leaves time for a new read, which must not replace the draft while the editor is open.
  await app.wait(1000);
  expect(screen.getByDisplayValue("10:00")).toBeOnTheScreen();
  await app.press("Cancel");
  await app.press("Discard changes");
  await (await day("Sunday")).findByText("10:00 - 23:00");
});

test("a day that is put back after a save of which the answer was lost is sent again", async () => {
  const app = await openApp("/hours");
  // The write arrives and only its answer is cut off, as the stored 10:00 below proves. With times
  // at 1 the next save goes through.
  app.control.fail({ method: "PUT", path: "/menu/hours", cut: "after", times: 1 });
  await app.press("Edit Sunday");
  await app.fill("Opens", "10:00");
  await app.press("Save");
  await seen(/^The service is temporarily unavailable/);
  expect(storedDay(app, 0)?.openTime).toBe("10:00");
  await app.fill("Opens", "11:00");
  // The day is as it was opened, but the platform's isn't.
  await app.press("Cancel");
  // That this button appears shows that the draft still counts as changed, though it equals the
  // day as opened. Saving must then send 11:00, or the platform would stay at 10:00.
  await app.press("Keep editing");
  await app.press("Save");
  await seen("Hours saved.");
  expect(storedDay(app, 0)?.openTime).toBe("11:00");
});

test.each([
  { name: "Auto-accept orders", method: "PUT", path: "/merchant/profile" },
  { name: "Follow opening hours", method: "PATCH", path: "/ops" },
])("$name shows at once and goes back when it is refused", async ({ name, method, path }) => {
  // Starts with autoPauseKitchen off, so that the first press turns the switch on in both cases.
  const app = await openApp("/hours", "owner", {
    before: (control) =>
      Object.assign(control.restaurant().branches[0] ?? {}, { autoPauseKitchen: false }),
  });
  await seen(/^Monday/);
  await app.press(name, "switch");
  await app.wait(500);
  expect(isOn(name)).toBe(true);
  const { profile, branches } = app.restaurant;
  // One check serves both cases: each switch has its own field, and it is enough that one of them
  // is true.
  expect([profile.autoAcceptOrders, branches[0]?.autoPauseKitchen]).toContain(true);

  app.control.fail({ method, path, status: 403, message: "No.", times: 1 });
  await app.press(name, "switch");
  await seen("No.");
  expect(isOn(name)).toBe(true);

  // This time only the answer is lost.
  app.control.fail({ method, path, cut: "after", times: 1 });
  await app.press(name, "switch");
  await seen(/^The service is temporarily unavailable/);
  await app.wait(1000);
  // The platform did store this change, so the switch has to stay off in spite of the error
  // message.
  expect(isOn(name)).toBe(false);
});

test("holidays are added for days to come, and removed", async () => {
  const app = await openApp("/hours");
  await seen("Staff party");
  await app.press("Add holiday hours");
  const user = userEvent.setup();
  const date = await screen.findByPlaceholderText("YYYY-MM-DD");
  // The digits are typed without dashes. 1 January 2020 is a real date but past, while 30 February
  // 2099 doesn't exist and gets the message about the format instead.
  await user.type(date, "20200101");
  await app.press("Save");
  await seen("Choose today or a future date.");
  await user.clear(date);
  await user.type(date, "20990230");
  await app.press("Save");
  await seen("Enter a date as YYYY-MM-DD.");
  await user.clear(date);
  await user.type(date, "20991225");
  await app.press("Save");
  await seen("25 Dec 2099 · Closed");

  // A colleague adds one meanwhile.
  app.restaurant.holidays.push({ date: "2099-12-31", label: "Stocktaking", closed: true });
  await app.wait(1000);
  // Staff party is the first in the list. getAllByRole throws when nothing matches, so the guard
  // below can't quietly skip the press.
  const [party] = screen.getAllByRole("button", { name: "Remove" });
  if (party) await user.press(party);
  await seen(/^The special hours for Staff party/);
  await app.confirm("Remove");
  await seen("Stocktaking");
  // An array must also match in length: the party is gone, and the colleague's entry has survived
  // a removal made on this device.
  expect(app.restaurant.holidays).toMatchObject([{ date: "2099-12-25" }, { date: "2099-12-31" }]);
});

test("a holiday whose answer got lost is saved again, and listed once", async () => {
  const app = await openApp("/hours");
  await app.press("Add holiday hours");
  await userEvent.setup().type(await screen.findByPlaceholderText("YYYY-MM-DD"), "20991225");
  // The first save is stored although it looks failed, so the second sends a date that the
  // platform already has. It must replace that entry, not add another.
  app.control.fail({ path: "/hours/holidays", method: "PUT", cut: "after", times: 1 });
  await app.press("Save");
  await seen(/^The service is temporarily unavailable/);
  await app.press("Save");
  await seen("Holiday hours saved.");
  expect(app.restaurant.holidays.filter(({ date }) => date === "2099-12-25")).toHaveLength(1);
});

test("an emergency close holds until staff open again", async () => {
  const app = await openApp("/hours");
  await app.press("Close temporarily");
  await app.press("Close now");
  await seen("Restaurant is closed to new orders.");
  await seen("Closed");
  // Saving hours after an emergency close must leave storeOpen false, on the branch as well as on
  // the profile.
  await app.press("Friday", "switch");
  await seen("Hours saved.");
  expect(app.restaurant.branches[0]?.storeOpen).toBe(false);
  expect(app.restaurant.profile.storeOpen).toBe(false);
});

test("an emergency close says so where nothing can be closed", async () => {
  const app = await openApp("/hours", "owner", {
    before: (control) => {
      // With no branch and no hours in the profile there is nothing to close, so the message of
      // success must not appear.
      control.restaurant().branches = [];
      control.restaurant().profile.hoursJson = {};
    },
  });
  await app.press("Close temporarily");
  await app.press("Close now");
  await seen(/^No branch is set up for this restaurant yet/);
  expect(screen.queryByText("Restaurant is closed to new orders.")).toBeNull();
});

test("an emergency close that only half succeeded shows as the platform has it", async () => {
  const app = await openApp("/hours");
  await seen("Open");
  // Without a method the fault meets every kind of request to this path. The profile is closed all
  // the same, and the header has to say so after the error.
  app.control.fail({ path: "/branches/", status: 409, message: "Not now." });
  await app.press("Close temporarily");
  await app.press("Close now");
  await seen("Not now.");
  await app.press("Cancel");
  expect(app.restaurant.profile.storeOpen).toBe(false);
  await seen("Closed");
});

test("holidays count as missing only once the answer is there", async () => {
  const app = await openApp("/hours", "owner", {
    before: (control) => {
      // The refusal takes two seconds. Until then the list is merely unknown, and an error would
      // be premature.
      control.fail({ path: "/hours/holidays", status: 403, delayMs: 2000 });
    },
  });
  await seen("Holiday Hours");
  expect(screen.queryByText("Could not load holiday hours.")).toBeNull();
  await app.wait(2000);
  await seen("Could not load holiday hours.");
});

test("hours that can't be read are not offered for a change", async () => {
  const app = await openApp("/hours", "owner", {
    before: (control) => control.fail({ path: "/menu/hours", status: 403 }),
  });
  await seen(/^Could not load opening hours/);
  await seen("Could not load holiday hours.");
  expect(screen.queryByText(/^Monday/)).toBeNull();
  expect(screen.getByRole("button", { name: "Close temporarily" })).toBeEnabled();
  app.control.clearFaults();
  // Both the hours and the holidays offer a retry; the first button belongs to the hours, which
  // stand higher on the page.
  const [retry] = screen.getAllByText("Try again");
  if (retry) await app.user.press(retry);
  await seen(/^Monday/);
});
