/*
 * Changes the restaurant's settings one by one and checks that nothing else on the platform
 * changes with them. `changes` copies all records, runs an edit, applies the expected difference
 * to the copy and compares the whole. In between, the test alters the platform directly, as a
 * colleague would, so that an edit which sends back old values is caught. The steps build on each
 * other: the preparation time saved halfway is the one the last order must get.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { Page } from "playwright-core";
import type { Platform } from "../platform/platform.ts";
import { sampleTenants } from "../platform/sample/accounts.ts";
import { openApp, openTab, press, signIn, tap } from "./browser.ts";

type Records = ReturnType<typeof recordsOf>;

/** What the settings can change, as the platform has it now. */
function recordsOf(platform: Platform, tenantId?: string) {
  const { profile, brand, branches, hours, holidays } = platform.control.restaurant(tenantId);
  const [branch] = branches;
  assert(branch);
  // The copy is needed because the platform's objects can change in place; without it, before and
  // after would be the same thing. Made in one call, it also keeps objects that are shared between
  // the records shared in the copy.
  return structuredClone({ profile, brand, branch, hours, holidays });
}

/** Opens a sheet, fills its fields and saves. */
async function edit(page: Page, sheet: string, fields: Record<string, string>) {
  // After a save the settings take no other edit until they have been read anew.
  await page
    .getByRole("button", { name: "Change Banner", disabled: true })
    .waitFor({ state: "hidden" });
  await press(page, sheet);
  for (const [label, text] of Object.entries(fields)) {
    await page.getByRole("dialog").getByRole("textbox", { name: label }).fill(text);
  }
  await press(page, "Save");
  // The sheet closes when the save is done, so the records can be compared right after `edit`
  // returns.
  await page.getByRole("dialog").waitFor({ state: "hidden" });
}

test("each setting changes alone, whatever colleagues do meanwhile", async (t) => {
  const { page, platform, problems } = await openApp(t);
  const restaurant = platform.control.restaurant();
  const [branch] = restaurant.branches;
  assert(branch);
  // Branch and restaurant now share one list of holidays. A holiday pushed to it, or to its copy
  // in `changes`, therefore shows up in both places.
  branch.holidayOverridesJson = { holidays: restaurant.holidays };

  /** Does something in the app, and compares all records with how they should be then. */
  async function changes(act: () => Promise<unknown>, expected: (before: Records) => void) {
    const records = recordsOf(platform);
    await act();
    // `expected` alters the copy itself and its return value is ignored, which is why callers may
    // use `Object.assign` or `push` directly.
    expected(records);
    assert.deepEqual(recordsOf(platform), records);
  }

  await signIn(page);
  await openTab(page, "Settings");
  await changes(
    () => edit(page, "Restaurant name", { "Restaurant name": "Salt Harbour" }),
    ({ brand, profile }) => {
      brand.name = "Salt Harbour";
      // The account screen goes by this one.
      profile.businessName = "Salt Harbour";
    },
  );
  await page.getByRole("heading", { name: "Salt Harbour" }).waitFor();

  // A colleague pauses, and later ends the pause.
  const pausedUntil = new Date(Date.now() + 1_800_000).toISOString();
  // The app read its settings before this pause. An edit that sent the whole profile or branch
  // back would reopen the restaurant, and the comparison would show it.
  Object.assign(branch, { storeOpen: false, pausedUntil, pauseKind: "manual" });
  Object.assign(restaurant.profile, { storeOpen: false, autoAcceptOrders: true });
  await changes(
    () => edit(page, "Phone", { Phone: "+44 20 7946 0555" }),
    ({ profile }) => Object.assign(profile, { hotline: "+44 20 7946 0555" }),
  );
  Object.assign(branch, { storeOpen: true, pausedUntil: null, pauseKind: null });
  restaurant.profile.storeOpen = true;
  await changes(
    () => edit(page, "Address", { Address: "15 Canal Street" }),
    (records) => Object.assign(records.branch, { addressLine1: "15 Canal Street" }),
  );
  // The fields hold text, but the platform has to end up with the numbers 6.5 and 45.
  await changes(
    () =>
      edit(page, "Delivery settings", {
        "Delivery radius (km)": "6.5",
        "Default prep (minutes)": "45",
      }),
    (records) => Object.assign(records.branch, { deliveryRadiusKm: 6.5, avgPrepMinutes: 45 }),
  );

  // The banner is compared by hand, since its new address can't be known beforehand.
  const { brand } = recordsOf(platform);
  const [chooser] = await Promise.all([
    page.waitForEvent("filechooser"),
    press(page, "Change Banner"),
  ]);
  await chooser.setFiles("assets/settings/banner.webp");
  await page.getByText("Banner updated.").waitFor();
  // The address is taken from the result and all the rest must be as before. The request below
  // then shows that the picture can really be fetched.
  const { coverUrl } = restaurant.brand;
  assert.deepEqual(restaurant.brand, { ...brand, coverUrl });
  assert.equal((await fetch(String(coverUrl))).status, 200);

  await press(page, "Edit Hours");
  await changes(
    () =>
      edit(page, "Edit Tuesday", {
        Closes: "14:30",
        "Second open": "17:30",
        "Second close": "22:00",
      }),
    ({ hours, branch: { hoursJson } }) => {
      // The same hours are kept twice, as a list of days and by weekday in `hoursJson`, with other
      // names for the fields. Both must follow the edit.
      const extraRanges = [{ openTime: "17:30", closeTime: "22:00" }];
      const tuesday = hours.find(({ dayOfWeek }) => dayOfWeek === 2);
      Object.assign(tuesday ?? {}, { closeTime: "14:30", extraRanges });
      // The list is expected with Monday first: Monday is (1 + 6) % 7 = 0 and Tuesday 1, while
      // Sunday comes last with 6, whether it's numbered 0 or 7.
      hours.sort((a, b) => ((Number(a.dayOfWeek) + 6) % 7) - ((Number(b.dayOfWeek) + 6) % 7));
      const extra = [{ open: "17:30", close: "22:00" }];
      Object.assign(hoursJson ?? {}, {
        tue: { open: "11:00", close: "14:30", closed: false, extra },
      });
    },
  );
  // A colleague adds this holiday behind the app's back, and it must survive the one added next.
  restaurant.holidays.push({ date: "2098-12-25", closed: true });
  // The date is typed as bare digits and has to arrive as 2099-01-01.
  await changes(
    () => edit(page, "Add holiday hours", { Date: "20990101", Label: "New year" }),
    ({ holidays }) => holidays.push({ date: "2099-01-01", label: "New year", closed: true }),
  );
  await press(page, "Back");

  await press(page, "Active Staff");
  await press(page, "Invite");
  await page.getByRole("textbox", { name: "Phone" }).fill("+44 7700 900333");
  await press(page, "Send invite");
  await page.getByText("+44 7700 900333").waitFor();
  await page.getByRole("dialog").waitFor({ state: "hidden" });
  await tap(page.getByRole("button", { name: "Staff actions" }).first());
  await press(page, "Suspend");
  await page.getByText("Ben Achterberg will immediately lose access").waitFor();
  // The first press only asks; this one confirms, once the text that names the person is there.
  await press(page, "Suspend");
  await page.getByText("Staff member suspended.").waitFor();

  // It's the kitchen's turn again, with the new preparation time.
  restaurant.profile.autoAcceptOrders = false;
  const { orderNumber } = platform.control.placeOrder();
  await press(page, "Accept order");
  // The button goes when the order is accepted, and only then is the preparation time read.
  await page.getByRole("button", { name: "Accept order" }).waitFor({ state: "hidden" });
  assert.equal(platform.control.order(orderNumber).prepMinutes, 45);
  assert.deepEqual(problems, []);
});

test("a new restaurant enters its address and its first week", async (t) => {
  const { page, platform, problems } = await openApp(t);
  await signIn(page, "newcomer");
  await press(page, /Restaurant details/);
  await edit(page, "Address", { Address: "7 Plum Yard" });
  await press(page, "Edit Hours");
  await tap(page.getByRole("switch", { name: "Monday" }));
  await page.getByRole("textbox", { name: "Opens" }).fill("12:00");
  // `exact` is needed because names otherwise match by part and in any case.
  await page.getByRole("textbox", { name: "Closes", exact: true }).fill("22:00");
  await press(page, "Save");
  await page.getByText("Hours saved.").waitFor();
  // Without the tenant's id this would be the records of the default restaurant.
  const { branch, hours } = recordsOf(platform, sampleTenants.newcomer);
  assert.equal(branch.addressLine1, "7 Plum Yard");
  // Only Monday was switched on. The other six days must be stored as closed, with no opening
  // time.
  assert.deepEqual(
    hours.map(({ openTime, closed }) => [openTime, closed]),
    [["12:00", false], ...Array.from({ length: 6 }, () => ["", true])],
  );
  assert.deepEqual(problems, []);
});
