/*
 * Tests the sections screen through the whole app: each test but the last opens the menu, goes to
 * the sections and works them as staff would. Results are checked on the screen and in the menu
 * that the test platform holds, which a test can also change behind the app's back. The last test
 * calls dropIndex alone, with distances around the points where it rounds.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Dimensions } from "react-native";
import { openApp } from "@/dev/test/open-app";
import { dropIndex } from "./drag-handle";

/**
 * Waits for the row of Drinks with its 4 dishes, so a test begins with the list loaded.
 */
async function openSections() {
  const app = await openApp("/menu");
  await app.press(/^Sections \(/);
  await screen.findByRole("button", { name: /^Drinks\. 4/ });
  const { menu } = app.restaurant;
  // Reads the platform's menu anew at each call, not the screen. The copy keeps sort from
  // reordering the platform's own list.
  const inOrder = () =>
    [...menu.sections]
      .sort((one, other) => one.sortOrder - other.sortOrder)
      .map(({ name }) => (name as { en: string }).en);
  return { ...app, menu, inOrder };
}

test("a section gets a name of its own", async () => {
  const { press, fill, inOrder } = await openSections();
  await press("Add category");
  await press("Save");
  await screen.findByText("Enter a category name.");
  // Neither the spaces nor the small letter make this a different name from Sweets.
  await fill("Category name", " sweets ");
  await press("Save");
  await screen.findByText("A category with this name already exists.");
  await fill("Category name", "Breakfast");
  await press("Save");
  await screen.findByText("Saved");
  await screen.findByRole("button", { name: /^Breakfast\. 0/ });
  expect(inOrder().at(-1)).toBe("Breakfast");
});

test("a new section whose answer got lost is saved again, and stands on the menu once", async () => {
  const { press, fill, control, inOrder } = await openSections();
  await press("Add category");
  await fill("Category name", "Breakfast");
  // The platform adds the section, but its answer is cut off once. The second save finds the name
  // on the platform and does not add it again.
  control.fail({ path: "/menu/sections", method: "POST", cut: "after", times: 1 });
  await press("Save");
  await screen.findByRole("alert");
  await press("Save");
  await screen.findByText("Saved");
  expect(inOrder().filter((name) => name === "Breakfast")).toHaveLength(1);
});

test("moving a section keeps what a colleague changed", async () => {
  const { wait, menu, inOrder } = await openSections();
  // A colleague's change: the platform has it, while the screen still shows the old name.
  const sides = menu.sections.find(({ name }) => (name as { en: string }).en === "Sides");
  Object.assign(sides ?? {}, { name: { en: "Extras" }, active: false });
  const grip = screen.getByRole("adjustable", { name: /^Sweets/ });
  // Decrement lowers the position, so Sweets moves up past the section before it.
  await fireEvent(grip, "accessibilityAction", { nativeEvent: { actionName: "decrement" } });
  await screen.findByText("Extras");
  await wait(100);
  expect(inOrder()).toEqual([
    "Small plates",
    "From the grill",
    "Wraps and bowls",
    "Sweets",
    "Extras",
    "Drinks",
  ]);
  // Each section is written whole. Had the list on the screen been written, the old name and state
  // would be back.
  expect(sides?.active).toBe(false);
});

test("the arrow keys move a section as the arrows point", async () => {
  const { inOrder, wait } = await openSections();
  const press = (key: string) =>
    fireEvent(screen.getByRole("adjustable", { name: /^Sides/ }), "keyDown", {
      nativeEvent: { key },
      preventDefault: jest.fn(),
    });
  const before = inOrder();
  const place = before.indexOf("Sides");
  await press("ArrowDown");
  await waitFor(() => expect(inOrder().indexOf("Sides")).toBe(place + 1));
  // The platform has the new order before the refresh after it is done. Until then the handle is
  // blocked and would ignore the next key.
  await wait(100);
  await press("ArrowUp");
  await waitFor(() => expect(inOrder()).toEqual(before));
});

test("on a tablet the chosen section stays chosen when another moves above it", async () => {
  // Kept so that the last step can put the window back for the tests that follow.
  const window = Dimensions.get("window");
  Dimensions.set({ window: { ...window, width: 1280, height: 800 } });
  const { inOrder } = await openSections();
  // The heading beside the list, which names the chosen section.
  const chosen = () => screen.getByRole("header", { name: "Small plates" });
  expect(chosen()).toBeOnTheScreen();
  const grip = screen.getByRole("adjustable", { name: /^Small plates/ });
  await fireEvent(grip, "accessibilityAction", { nativeEvent: { actionName: "increment" } });
  // The spoken position counts from 1, so 2 is the second row.
  await screen.findByRole("adjustable", { name: /^Small plates/, value: { now: 2 } });
  await waitFor(() => expect(inOrder()[0]).toBe("From the grill"));
  expect(chosen()).toBeOnTheScreen();
  await act(() => Dimensions.set({ window }));
});

test("a deleted section's dishes stay on the menu", async () => {
  const { press, fill, menu } = await openSections();
  const row = screen.getByRole("button", { name: /^Drinks\. 4/ });
  await fireEvent(row, "accessibilityAction", { nativeEvent: { actionName: "delete" } });
  await press("Delete");
  await screen.findByText("Removed");
  expect(screen.queryByRole("button", { name: /^Drinks\. 4/ })).toBeNull();
  // The 4 dishes of Drinks are still there and now belong to no section.
  expect(menu.items.filter(({ sectionId }) => sectionId === null)).toHaveLength(4);

  // They are listed under a heading that is no section, so its name is free.
  await press("Add category");
  await fill("Category name", "Other");
  await press("Save");
  await screen.findByRole("button", { name: /^Other\. 0/ });
});

test.each([
  { dragged: 40, lands: 2 },
  { dragged: 44, lands: 3 },
  { dragged: -44, lands: 2 },
  { dragged: -133, lands: 0 },
  { dragged: 9000, lands: 4 },
])("the third of five rows, dragged by $dragged, lands at $lands", ({ dragged, lands }) => {
  expect(dropIndex(2, 5, dragged)).toBe(lands);
});
