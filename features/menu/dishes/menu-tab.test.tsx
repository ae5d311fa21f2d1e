/*
 * Runs the menu tab inside the whole app against a sample platform, and checks both what staff see
 * and what the platform has stored. openMenu starts each test as an owner in one branch and
 * returns helpers that read the platform's current state. Faults are set through control right
 * before the step they should hit, so the menu itself has loaded normally by then.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { sampleBranches } from "@/dev/platform/sample/accounts";
import { openApp } from "@/dev/test/open-app";
import { usePrefsStore } from "@/lib/account/prefs";

const { canalStreet, millRoad } = sampleBranches;

/** Somebody has set the device's clock back, and the platform's is ahead of it. */
const platformNow = () => Date.now() + 2 * 3_600_000;

/**
 * Sold-out stock and the chosen branch are set before the app starts, as the first load already
 * depends on them. The aubergine dip shows that the menu has arrived; only then is the section
 * pressed.
 */
async function openMenu(section = /^Drinks/) {
  const app = await openApp("/menu", "owner", {
    now: platformNow,
    before: (control) => {
      for (const item of control.restaurant().menu.items) {
        if (item.name === "Dark chocolate pot") item.stockCount = 0;
      }
      return usePrefsStore.getState().setSelectedBranchId(canalStreet);
    },
  });
  await screen.findByText("Charred aubergine dip");
  await app.press(section);
  // Looks the dish up anew at each call, so an expectation sees the state after the change. A
  // wrong name throws instead of passing as undefined.
  const dish = (name: string) => {
    const found = app.restaurant.menu.items.find((item) => item.name === name);
    if (!found) throw new Error(`There is no ${name}.`);
    return found;
  };
  return {
    ...app,
    dish,
    toggle: (name: string) => app.press(`${name}. Dish available to customers`, "switch"),
    // Overrides are kept for each branch and dish, and a dish without one gives undefined.
    overrideOf: (name: string) =>
      app.restaurant.menu.overrides.get(`${canalStreet}:${dish(name).id}`),
  };
}

/**
 * The names in the order in which the rows are drawn, which the sorting test relies on.
 */
const rowNames = () =>
  screen.getAllByRole("button", { name: /\. Edit$/ }).map((row) => row.props.accessibilityLabel);

test("a dish goes off for half an hour, or until it is switched on again", async () => {
  const { toggle, press, dish, overrideOf, sent } = await openMenu();
  const id = () => dish("Pale ale").id;
  await toggle("Pale ale");
  await press("For 30 minutes");
  await screen.findByText(/^Back at /);
  const [first] = sent("PUT", `/items/${id()}/availability`) as { unavailableUntil: string }[];
  // Measured by the platform's clock. A time reckoned from the device's, two hours behind, would
  // come out near minus 90.
  const minutes = (Date.parse(first?.unavailableUntil ?? "") - platformNow()) / 60_000;
  expect(minutes).toBeGreaterThan(29);
  expect(minutes).toBeLessThan(31);
  // A time off with an end leaves no override for the branch; the open-ended one below does.
  expect(overrideOf("Pale ale")).toBeUndefined();

  await toggle("Pale ale");
  // A busy row takes no touch, so the next toggle has to wait until the change is through.
  await screen.findByRole("switch", { name: /^Pale ale/, checked: true, busy: false });
  await toggle("Pale ale");
  await press("Until I turn it back on");
  await screen.findByRole("switch", { name: /^Pale ale/, checked: false, busy: false });
  expect(dish("Pale ale")).toMatchObject({ available: false, unavailableUntil: null });
  expect(overrideOf("Pale ale")).toEqual({ availableOverride: false });

  await toggle("Pale ale");
  await screen.findByRole("switch", { name: /^Pale ale/, checked: true, busy: false });
  // Switching on again keeps the entry and sets its value to null.
  expect(overrideOf("Pale ale")).toEqual({ availableOverride: null });
});

test("a refused change is told, and the dish stays as it was", async () => {
  const { toggle, press, control, dish } = await openMenu();
  control.fail({ path: "/availability", status: 409 });
  await toggle("Pale ale");
  await press("For 1 hour");
  await screen.findByRole("alert");
  // The sheet stays open with its buttons enabled, so staff can try again at once.
  expect(screen.getByRole("button", { name: "For 1 hour" })).toBeEnabled();
  expect(dish("Pale ale").available).toBe(true);
});

test("after half a change the switch says what customers see", async () => {
  const { toggle, press, control, wait } = await openMenu();
  // Only one request is refused, so the rest of the change can still take effect.
  control.fail({ path: "/availability", status: 503, times: 1 });
  // Reading the menu again takes two seconds, which lets the test see the switch before and after
  // the fresh answer.
  control.fail({ path: "/sections/full", delayMs: 2000 });
  await toggle("Pale ale");
  await press("Until I turn it back on");
  await screen.findByRole("alert");
  // Until the menu is read again the switch keeps its old state.
  screen.getByRole("switch", { name: /^Pale ale/, checked: true, busy: false });
  await wait(2000);
  const sold = control.dishesAt(canalStreet).find(({ name }) => name === "Pale ale");
  // For customers the dish is off in spite of the alert, and the switch has to follow that.
  expect(sold?.available).toBe(false);
  screen.getByRole("switch", { name: /^Pale ale/, checked: false, busy: false });
  expect(screen.getByRole("button", { name: "Until I turn it back on" })).toBeEnabled();
});

test.each([
  { dish: "is sold out", change: {}, told: /currently sold out/ },
  { dish: "was taken off in its editor", change: { active: false }, told: /taken off the menu/ },
  { dish: "has been restocked meanwhile", change: { stockCount: 5 }, told: null },
])("staff who switch on a dish that $dish read what keeps it off", async ({ change, told }) => {
  const { toggle, dish, wait } = await openMenu(/^Sweets/);
  await screen.findByText("0 left");
  // Changes the platform's copy after the screen has read the dish, so the screen still believes
  // in a stock of 0.
  Object.assign(dish("Dark chocolate pot"), change);
  await toggle("Dark chocolate pot");
  // Gives an unwanted alert time to appear, as the check for none doesn't wait.
  await wait(500);
  const checked = told === null;
  await screen.findByRole("switch", { name: /^Dark chocolate pot/, checked, busy: false });
  if (told) screen.getByText(told);
  else expect(screen.queryByRole("alert")).toBeNull();
});

test("staff find, sort and delete dishes", async () => {
  const { user, press, restaurant } = await openMenu(/^All/);
  await press("Search menu");
  const field = screen.getByPlaceholderText("Search dishes");
  await user.type(field, "age-restricted");
  // The search finds more than names: neither this word nor the next one is part of the dish's
  // name.
  expect(rowNames()).toEqual(["Pale ale. Edit"]);
  await user.clear(field);
  await user.type(field, "sesame");
  await press("Sort dishes");
  await press("Price", "radio");
  expect(rowNames()[0]).toBe("Charred aubergine dip. Edit");
  // No drink matches "sesame", so the empty state comes up with its button to clear the choice.
  await press(/^Drinks/);
  await press("Clear filters");

  await press(/^Drinks/);
  const row = screen.getByRole("button", { name: "Still water. Edit" });
  // Stands in for the swipe and takes the path of deleteWithoutSwipe.
  await fireEvent(row, "accessibilityAction", { nativeEvent: { actionName: "delete" } });
  await screen.findByText("“Still water” will be removed from the menu.");
  await press("Delete");
  await screen.findByText("Removed");
  // The dish must be gone from the platform as well as from the screen.
  expect(restaurant.menu.items.map(({ name }) => name)).not.toContain("Still water");
  expect(screen.queryByText("Still water")).toBeNull();
});

test.each([
  { category: "the chosen category", isDeleted: false, begins: "Drinks" },
  { category: "the first one once that is deleted", isDeleted: true, begins: "Small plates" },
])("a new dish begins with $category", async ({ isDeleted, begins }) => {
  const { press, restaurant, dish } = await openMenu(/^Drinks/);
  const { menu } = restaurant;
  const { sectionId } = dish("Pale ale");
  // The section goes on the platform only, after the app has loaded it and while it is still the
  // chosen one.
  if (isDeleted) menu.sections = menu.sections.filter(({ id }) => id !== sectionId);
  await press("Add dish");
  await screen.findByRole("button", { name: "Category *", value: { text: begins } });
});

test("a dish is gone at the second press, when only the first one's answer got lost", async () => {
  const { press, control } = await openMenu();
  const row = screen.getByRole("button", { name: "Still water. Edit" });
  await fireEvent(row, "accessibilityAction", { nativeEvent: { actionName: "delete" } });
  // The platform carries out the first request, but its answer is cut off. The second press
  // therefore asks to delete a dish that no longer exists, and this has to count as done.
  control.fail({ path: "/menu/items/", method: "DELETE", cut: "after", times: 1 });
  await press("Delete");
  await screen.findByRole("alert");
  await press("Delete");
  await screen.findByText("Removed");
  expect(screen.queryByText("Still water")).toBeNull();
});

test("another branch's menu starts over", async () => {
  const { press, control } = await openMenu();
  // The new branch's menu fails to load, so dishes left over from the old one would be noticed.
  control.fail({ path: "/sections/full", status: 503 });
  await act(async () => usePrefsStore.setState({ selectedBranchId: millRoad }));
  await screen.findByRole("button", { name: "Try again" });
  expect(screen.queryByText("Pale ale")).toBeNull();
  // Without a loaded menu the count is a dash, not a zero.
  screen.getByRole("button", { name: "All (—)" });
  control.clearFaults();
  await press("Try again");
  // All is selected again, although Drinks was chosen in the other branch.
  await screen.findByRole("button", { name: "All (30)", selected: true });
});

test("a dish that is pressed twice opens once, and one that is held not at all", async () => {
  const { stack, user } = await openMenu();
  const row = screen.getByRole("button", { name: "Pale ale. Edit" });
  // Goes to the row's empty onLongPress; without it the release would count as a press.
  await user.longPress(row);
  expect(stack()).not.toContain("menu/item");
  await fireEvent.press(row);
  // The second press comes before the test looks at the stack, and must not put another editor on
  // it.
  await fireEvent.press(row);
  expect(stack().filter((name) => name === "menu/item")).toHaveLength(1);
});
