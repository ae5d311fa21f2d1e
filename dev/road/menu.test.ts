/*
 * Works on the menu as staff do, by forms, switches, swipes, drags and the wheel. The first test
 * follows one dish from its category to its deletion, and after the main steps compares the
 * screen's work with the platform's live menu and with what customers of both branches find. Its
 * steps depend on the ones before: the category must exist before the dish, and the dish before
 * its options are checked. The other two tests measure movement on the screen, in pixels.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { Locator, Page } from "playwright-core";
import { sampleBranches } from "../platform/sample/accounts.ts";
import { openAllWeek } from "../test/opening-hours.ts";
import { openApp, openTab, picture, press, signIn, tap } from "./browser.ts";

const { canalStreet, millRoad } = sampleBranches;

/**
 * A plain string has to match the whole name, so that "Delete" doesn't also find a longer label; a
 * pattern matches as it is written.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: typeof name === "string" });

async function addOption(page: Page, name: string, choices: [name: string, price: string][]) {
  await press(page, "+ Add Option");
  await page.getByLabel("Option name").fill(name);
  // The fields are numbered from 1, the entries from 0.
  for (const [at, [choice, price]] of choices.entries()) {
    await page.getByLabel(`Choice ${at + 1} name`).fill(choice);
    await page.getByLabel(`Choice ${at + 1} price`).fill(price);
  }
  await press(page, "Save option");
  // The form has to be gone before the next option is added, or its name could be typed into the
  // old form.
  await page.getByLabel("Option name").waitFor({ state: "detached" });
}

/** As a mouse does it, which a browser takes for a finger here. */
async function swipeLeft(page: Page, row: Locator) {
  const box = await row.boundingBox();
  assert.ok(box);
  // Starts 10 pixels inside the right edge, at half the row's height, which leaves room for the
  // 250 pixels to the left.
  const [x, y] = [box.x + box.width - 10, box.y + box.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  // Twelve small moves make a gesture that can be followed, where one jump might not count as a
  // swipe.
  await page.mouse.move(x - 250, y, { steps: 12 });
  await page.mouse.up();
}

test("a dish goes on the menu, is corrected, moved, sold out, counted and deleted", async (t) => {
  const { page, platform, problems, now } = await openApp(t);
  const { menu } = platform.control.restaurant();
  // Looks the dish up anew at each call, so that the checks see its present state, and fails with
  // the name if there is none.
  const dish = (name = "Smoked trout") => {
    const found = menu.items.find((item) => item.name === name);
    assert.ok(found, `There is no ${name}.`);
    return found;
  };
  // Names are objects by language, so they are compared as JSON. A section with a second language
  // wouldn't match, and no match gives undefined.
  const sectionId = (name: string) =>
    menu.sections.find((section) => JSON.stringify(section.name) === JSON.stringify({ en: name }))
      ?.id;
  /** Waits for a message, and takes it out of the way of what lies behind. */
  const told = async (message: string | RegExp) => {
    await page.getByText(message).first().waitFor();
    // Taking the message away also keeps a later wait for the same words, such as "Saved", from
    // being met by the old one.
    await tap(button(page, "Dismiss").first());
  };
  const saved = () => told("Saved");
  /** What the customers of both branches find. */
  const inBranches = (name = "Smoked trout") =>
    [millRoad, canalStreet].map((branchId) => {
      // A dish that a branch doesn't offer gives undefined, which the check after the deletion
      // relies on.
      const found = platform.control.dishesAt(branchId).find((item) => item.name === name);
      return found && { available: found.available, stockCount: found.stockCount };
    });

  await signIn(page);
  await openTab(page, "Settings");
  await press(page, "Branches");
  await tap(page.getByRole("radio", { name: "Select kitchen Mill Road" }));
  await told("Mill Road is now the active kitchen on this device.");
  await press(page, "Back");
  await openTab(page, "Menu");
  await press(page, /^Sections \(/);
  await press(page, "Add category");
  await page.getByLabel("Category name").fill("Breakfast");
  await press(page, "Save");
  await saved();
  assert.ok(sectionId("Breakfast"));
  await press(page, "Back");

  await press(page, "Add dish");
  await page.getByLabel("Dish name *").fill("Smoked trout");
  await page.getByLabel("Price (GBP) *").fill("9.50");
  await press(page, "Category *");
  await tap(page.getByRole("radio", { name: "Breakfast" }));
  // The wait for the chooser begins before the press that opens it.
  const picked = page.waitForEvent("filechooser");
  await press(page, "Add dish photo");
  await (await picked).setFiles({ name: "trout.png", mimeType: "image/png", buffer: picture });
  await page.getByText(/^Dish photo added/).waitFor();
  // Prices are typed in pounds and kept as a difference in pence: "3" becomes 300, "0.50" becomes
  // 50 and an empty field 0.
  await addOption(page, "Size", [
    ["Regular", ""],
    ["Large", "3"],
  ]);
  await addOption(page, "Bread", [
    ["Rye", "0.50"],
    ["Sourdough", ""],
  ]);
  await press(page, "Fish");
  await tap(page.getByRole("switch", { name: "Allergen information reviewed" }));
  await press(page, "Save dish");
  await saved();
  assert.equal(dish().sectionId, sectionId("Breakfast"));
  const stored = await fetch(dish().photoUrl ?? "");
  // The photo is fetched from its stored address and has to be the uploaded one, byte for byte.
  assert.deepEqual(Buffer.from(await stored.arrayBuffer()), picture);
  // Gives one row for each option of the dish, its name followed by its price differences, in the
  // order in which they are stored.
  const optionsOf = () =>
    menu.groups
      .filter(({ itemId }) => itemId === dish().id)
      .map(({ name, modifiers }) => [name, ...modifiers.map((each) => each.priceDeltaPence)]);
  assert.deepEqual(optionsOf(), [
    ["Size", 0, 300],
    ["Bread", 50, 0],
  ]);

  await press(page, "Search menu");
  await page.getByPlaceholder("Search dishes").fill("trout");
  await press(page, "Smoked trout. Edit");
  await page.getByLabel("Price (GBP) *").fill("9.80");
  await press(page, "Category *");
  await tap(page.getByRole("radio", { name: "Small plates" }));
  await press(page, "Save dish");
  await saved();
  // The edit changes price and category; the photo and options, which weren't touched, have to
  // outlast it.
  assert.deepEqual([dish().pricePence, dish().sectionId], [980, sectionId("Small plates")]);
  assert.ok(dish().photoUrl);
  assert.deepEqual(optionsOf(), [
    ["Size", 0, 300],
    ["Bread", 50, 0],
  ]);

  const trout = page.getByRole("switch", { name: /^Smoked trout/ });
  await tap(trout);
  await press(page, "Until end of day");
  await page.getByText("Back at 23:59").waitFor();
  // A missing time parses to NaN, for which both comparisons below are false, so the check fails.
  const until = Date.parse(dish().unavailableUntil ?? "");
  assert.ok(until > now() && until < now() + 24 * 3_600_000);
  // Mill Road is the active kitchen, yet the dish is sold out in both branches.
  assert.deepEqual(
    inBranches().map((found) => found?.available),
    [false, false],
  );
  // Waits for a switch that is off and can be pressed again; a tap while the last change is under
  // way would not count.
  await tap(page.getByRole("switch", { name: /^Smoked trout/, checked: false, disabled: false }));
  await page
    .getByRole("switch", { name: /^Smoked trout/, checked: true, disabled: false })
    .waitFor();
  assert.deepEqual(
    inBranches().map((found) => found?.available),
    [true, true],
  );
  await press(page, "Close menu search");

  // Set straight on the platform, so that the stock screen starts from a dish with a count of 0.
  dish("Crispy squid").stockCount = 0;
  await press(page, /^Stock \(/);
  const counted = [
    "Charred aubergine dip",
    "Whipped feta and honey",
    "Fire-roasted peppers",
    "Lamb flatbread",
  ];
  for (const name of counted) await press(page, `Track stock: ${name}`);
  await press(page, "Increase stock: Crispy squid");
  // Of the five changes, the one for this dish is refused, which shows that the other four are
  // saved all the same.
  platform.control.fail({ path: `/items/${dish("Lamb flatbread").id}/stock`, status: 409 });
  await press(page, "Save stock changes");
  await told("1 dish could not be updated");
  // Either way the count ends at 1: the squid goes up from 0, and the others get 1 when tracking
  // starts.
  const one = { available: true, stockCount: 1 };
  for (const name of ["Crispy squid", ...counted.slice(0, 3)]) {
    assert.deepEqual(inBranches(name), [one, one]);
  }
  assert.equal(dish("Lamb flatbread").stockCount, null);
  platform.control.clearFaults();
  // The refused change is still held on the screen, so saving again is enough, without entering it
  // anew.
  await press(page, "Save stock changes");
  await told("Stock updated.");
  assert.deepEqual(inBranches("Lamb flatbread"), [one, one]);
  await press(page, "Back");

  await press(page, "Search menu");
  await page.getByPlaceholder("Search dishes").fill("trout");
  // The swipe brings up the row's Delete button, and the dialog then asks once more.
  await swipeLeft(page, button(page, "Smoked trout. Edit"));
  await press(page, "Delete");
  await tap(page.getByRole("dialog").getByRole("button", { name: "Delete" }));
  await told("Removed");
  assert.deepEqual(inBranches(), [undefined, undefined]);
  assert.deepEqual(problems, []);
});

test("a category that was dragged glides to its new place, not past it", async (t) => {
  const { page, problems } = await openApp(t);
  await signIn(page);
  await openTab(page, "Menu");
  await press(page, /^Sections \(/);
  const drinks = button(page, "Drinks. Edit");
  const box = await drinks.boundingBox();
  assert.ok(box);
  // The grip stands at the row's start.
  const [x, y] = [40, box.y + box.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  // Three rows up, at 88 pixels a row.
  await page.mouse.move(x, y - 3 * 88, { steps: 12 });
  await page.mouse.up();
  // Notes the row's top at each frame for 1.5 seconds, inside the page, so that the whole glide is
  // seen and not just where it ends.
  const tops = await drinks.evaluate(async (row) => {
    const seen: number[] = [];
    for (const end = Date.now() + 1500; Date.now() < end; ) {
      seen.push(row.getBoundingClientRect().top);
      await new Promise(requestAnimationFrame);
    }
    return seen;
  });
  // With the row at 500, the target is 500 - 264 = 236. It has to come to rest within 2 pixels of
  // that and stay below 226 on the way, as a smaller top is higher on the screen.
  const target = box.y - 3 * 88;
  assert.ok(Math.abs((tops.at(-1) ?? 0) - target) < 2);
  assert.ok(Math.min(...tops) > target - 10, `It shot up to ${Math.min(...tops)}.`);
  assert.deepEqual(problems, []);
});

test("a mouse's wheel moves a row to its end, and then the page", async (t) => {
  const { page, platform, problems } = await openApp(t);
  platform.control.restaurant().hours = openAllWeek();
  const turnWheelUntil = async (isDone: () => Promise<boolean>) => {
    // Looks before each turn, so a goal that is already met turns nothing. After 20 notches, or
    // 2,400 pixels, the test gives up.
    for (let notch = 0; !(await isDone()); notch += 1) {
      assert.ok(notch < 20, "The wheel moves nothing.");
      await page.mouse.wheel(0, 120);
      // The browser moves the page by itself, some frames later.
      await page.waitForTimeout(50);
    }
  };
  const isInWindow = (part: Locator) =>
    part.evaluate((element) => element.getBoundingClientRect().right <= window.innerWidth);
  // A part without a box gives NaN, which is not less than any number, so it can't end the last
  // wait below by mistake.
  const topOf = async (part: Locator) => (await part.boundingBox())?.y ?? Number.NaN;

  await signIn(page);
  await openTab(page, "Menu");
  // The wheel acts on what lies under the pointer, so the pointer is put on the row first.
  await button(page, /^All \(/).hover();
  await turnWheelUntil(() => isInWindow(button(page, /^Sections \(/)));

  // A window this small leaves the row of figures too wide and the page too tall, so that both
  // have somewhere to go.
  await page.setViewportSize({ width: 280, height: 400 });
  await openTab(page, "Home");
  const lastFigure = page.getByLabel(/^Default Prep/i);
  await page.getByLabel(/^Orders Today/).hover();
  const top = await topOf(lastFigure);
  await turnWheelUntil(() => isInWindow(lastFigure));
  // While the row moved sideways the page must have stood still. Further turns, with the row at
  // its end, then have to move the page up.
  assert.equal(await topOf(lastFigure), top);
  await turnWheelUntil(async () => (await topOf(lastFigure)) < top);
  assert.deepEqual(problems, []);
});
