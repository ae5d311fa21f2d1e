/*
 * Drives the dish editor through the whole app, from the menu to the saved dish, and then looks at
 * the data of a simulated restaurant. openEditor starts each test and returns the app's helpers
 * with the live menu, so a test can change that menu behind the open form, as a colleague would.
 * Faults set through control make chosen calls fail until they are cleared or used up. Most of the
 * cases ask what a save may overwrite, repeat or lose when something else happened in between.
 */
import { screen } from "@testing-library/react-native";
import { openApp } from "@/dev/test/open-app";

const SEA_BASS = "Sea bass with green herbs";

/** The editor above the menu, as staff come to it. */
async function openEditor(
  name?: string,
  before?: (app: Awaited<ReturnType<typeof openApp>>) => void,
) {
  const app = await openApp("/menu");
  // Waits for the menu to be drawn, so that what the callback breaks or changes hits the editor's
  // own reading and not the menu's first one.
  await screen.findByText("Charred aubergine dip");
  before?.(app);
  if (name === undefined) {
    await app.press("Add dish");
  } else {
    // An existing dish is reached by way of the search, which narrows the list to it before its
    // edit button is pressed.
    await app.press("Search menu");
    await app.user.type(screen.getByPlaceholderText("Search dishes"), name);
    await app.press(`${name}. Edit`);
  }
  await screen.findByLabelText("Dish name *");
  const { menu } = app.restaurant;
  // Looks the dish up at each call, so it also finds one that was saved after the editor opened. A
  // missing dish throws here, with its name, and not in some later expectation.
  const dish = (wanted: string) => {
    const found = menu.items.find((item) => item.name === wanted);
    if (!found) throw new Error(`There is no ${wanted}.`);
    return found;
  };
  return { ...app, menu, dish };
}

test("a new dish is checked, and then saved with its option groups", async () => {
  const { press, fill, dish, menu, address } = await openEditor();
  // Three decimals are too many for pounds, so this counts as invalid and not as a price to round.
  await fill("Price (GBP) *", "9.505");
  await press("Save dish");
  // One press reports all that is wrong at once: the missing name, the price and the unconfirmed
  // allergens.
  await screen.findByText("Enter a dish name.");
  await screen.findByText("Enter a valid price.");
  await screen.findByText(/^Review and confirm the allergen/);

  await fill("Dish name *", "Smoked trout");
  // A comma is taken as the decimal sign, and one decimal is enough: "9,5" is stored as 950 pence.
  await fill("Price (GBP) *", "9,5");
  await press("Fish");
  // Has to come after the allergen, since a changed list takes the confirmation back.
  await press("Allergen information reviewed", "switch");
  await press("+ Add Option");
  await fill("Option name", "Size");
  await fill("Choice 1 name", "Regular");
  await fill("Choice 2 name", "Large");
  await fill("Choice 2 price", "3");
  await press("Save option");
  // The dish at 9.50 with the large choice at 3.00 on top.
  await screen.findByText("£12.50");
  await press("Save dish");
  await screen.findByText("Saved");
  expect(address()).toBe("/menu");
  const { id } = dish("Smoked trout");
  expect(dish("Smoked trout")).toMatchObject({
    pricePence: 950,
    allergens: ["FISH"],
    active: true,
  });
  expect(menu.groups.filter(({ itemId }) => itemId === id)).toMatchObject([
    {
      name: "Size",
      minSelect: 1,
      maxSelect: 1,
      modifiers: [{ name: "Regular" }, { name: "Large", priceDeltaPence: 300 }],
    },
  ]);
});

test("a corrected price undoes nothing that happened meanwhile", async () => {
  const { press, fill, dish, menu } = await openEditor("Chicken wrap");
  const wrap = dish("Chicken wrap");
  // The first two of the dish's option groups; the third, "Leave out", is left as it is and turns
  // up again in the names below.
  const [heat, extras] = menu.groups.filter(({ itemId }) => itemId === wrap.id);
  // Each list pairs a value that the form has a chip for with one that it hasn't; both have to
  // survive the save.
  const unknown = { allergens: ["MILK", "Kiwi fruit"], dietaryTags: ["HALAL", "Low carb"] };
  // From here on the platform is ahead of the open form, which still holds the old description,
  // stock and options.
  Object.assign(wrap, { stockCount: 2, description: "Now with dill.", ...unknown });
  Object.assign(extras?.modifiers[0] ?? {}, { active: false });
  Object.assign(heat ?? {}, { name: "Heat" });
  menu.groups.push({
    ...structuredClone(extras),
    id: 999,
    name: "Dips",
  } as (typeof menu.groups)[0]);

  await fill("Price (GBP) *", "9.20");
  await press("Save dish");
  await screen.findByText("Saved");
  // The price is the one thing that was typed, so it is the one thing that may differ from what
  // the colleague left.
  expect(wrap).toMatchObject({
    pricePence: 920,
    stockCount: 2,
    description: "Now with dill.",
    ...unknown,
  });
  const groups = menu.groups.filter(({ itemId }) => itemId === wrap.id);
  expect(groups.map(({ name }) => name)).toEqual(["Heat", "Extras", "Leave out", "Dips"]);
  // The extra that was switched off meanwhile stays off, though the form was opened while it was
  // on.
  expect(groups[1]?.modifiers.map(({ active }) => active)).toEqual([false, true, true, true]);
});

test("a save that fails at its last call can be taken back by the next one", async () => {
  const { press, fill, control, dish, menu } = await openEditor("Still water");
  await fill("Price (GBP) *", "18");
  await press("+ Add Option");
  await fill("Option name", "Size");
  await fill("Choice 1 name", "Regular");
  await press("Save option");
  // The dish itself is written before its choices, so this fault leaves a save half done: the
  // price is already 1800 when the alert appears.
  control.fail({ path: "/modifiers", method: "POST", status: 409 });
  await press("Save dish");
  await screen.findByRole("alert");
  expect(dish("Still water").pricePence).toBe(1800);

  control.clearFaults();
  await fill("Price (GBP) *", "1.80");
  await press("Remove Size");
  await press("Delete");
  // The form is as it was opened, but the platform isn't.
  await press("Back");
  // This button exists only in the question about unsaved changes, so pressing it proves that the
  // form still counts as changed.
  await press("Keep editing");
  await press("Save dish");
  await screen.findByText("Saved");
  expect(dish("Still water").pricePence).toBe(180);
  // The group that the failed save may have left behind has to go too, not just the one in the
  // form.
  expect(menu.groups.filter(({ itemId }) => itemId === dish("Still water").id)).toEqual([]);
});

test.each([
  { when: "at once", fails: false },
  { when: "at the second try", fails: true },
])("two people add an option of one name, and both stay: saved $when", async ({ fails }) => {
  const { press, fill, control, dish, menu } = await openEditor("Still water");
  const { id: itemId } = dish("Still water");
  await press("+ Add Option");
  await fill("Option name", "Side");
  await fill("Choice 1 name", "Lemon");
  await press("Save option");
  // Same name, other id: whoever matches groups by name would take the colleague's for their own.
  const theirs = { id: 999, itemId, name: "Side", minSelect: 0, maxSelect: 1, sortOrder: 0 };
  menu.groups.push({ ...theirs, modifiers: [] });
  if (fails) {
    // Fails once, so the second press of the save button goes through without clearing anything.
    control.fail({ path: "/modifiers", method: "POST", status: 409, times: 1 });
    await press("Save dish");
    await screen.findByRole("alert");
  }
  await press("Save dish");
  await screen.findByText("Saved");
  // The match covers the length of the list as well: a third group from the repeated save, or a
  // merged one, would fail here.
  expect(menu.groups.filter((group) => group.itemId === itemId)).toMatchObject([
    theirs,
    { name: "Side", modifiers: [{ name: "Lemon" }] },
  ]);
});

test("a promise that a colleague's allergen breaks is looked at again before it is saved", async () => {
  const { press, dish } = await openEditor("Chicken rice bowl");
  const bowl = dish("Chicken rice bowl");
  // Set after the form was read, so its chips don't show gluten yet and the tag below looks
  // harmless to staff.
  bowl.allergens = ["GLUTEN"];
  await press("Gluten-Free");
  await press("Save dish");
  // The save stops and brings the colleague's allergen into the form. The stored tags are still
  // the old ones, so nothing was written.
  await screen.findByRole("button", { name: "Gluten", selected: true });
  expect(bowl.dietaryTags).toEqual(["HALAL"]);
  // The second press takes the tag off again, which ends the clash and lets the save through.
  await press("Gluten-Free");
  await press("Save dish");
  await screen.findByText("Saved");
  expect(bowl.allergens).toEqual(["GLUTEN"]);
});

test("a new dish whose options fail keeps what was typed, until it is saved whole", async () => {
  const { press, fill, control, dish, menu } = await openEditor();
  await fill("Dish name *", "Smoked trout");
  await fill("Price (GBP) *", "9");
  await press("Allergen information reviewed", "switch");
  await press("+ Add Option");
  await fill("Option name", "Size");
  await fill("Choice 1 name", "Regular");
  await press("Save option");
  control.fail({ path: "/modifiers", status: 500 });
  await press("Save dish");
  await screen.findByText(/^The dish was saved, but some customization/);
  // The dish exists by now, so the editor has turned from adding to editing, and the next save
  // must not add it again.
  await screen.findByText("Edit dish");
  await press("Back");
  await press("Keep editing");
  control.clearFaults();
  await press("Save dish");
  await screen.findByText("Saved");
  // Two saves and one dish: the second one wrote only what was still to do.
  expect(menu.items.filter(({ name }) => name === "Smoked trout")).toHaveLength(1);
  expect(menu.groups.filter(({ itemId }) => itemId === dish("Smoked trout").id)).toMatchObject([
    { name: "Size", modifiers: [{ name: "Regular" }] },
  ]);
});

test("a new dish whose answer got lost is saved again, and stands on the menu once", async () => {
  const { press, fill, control, dish, menu } = await openEditor();
  await fill("Dish name *", "Smoked trout");
  await fill("Price (GBP) *", "9");
  await press("Allergen information reviewed", "switch");
  // The dish is stored but the answer is cut off, so the form can't tell whether it exists.
  control.fail({ path: "/menu/items", method: "POST", cut: "after", times: 1 });
  await press("Save dish");
  await screen.findByRole("alert");
  // Changed between the two tries, so the second can't pass as a mere repeat: it has to find the
  // stored dish and correct its price.
  await fill("Price (GBP) *", "9.50");
  await press("Save dish");
  await screen.findByText("Saved");
  expect(dish("Smoked trout").pricePence).toBe(950);
  expect(menu.items.filter(({ name }) => name === "Smoked trout")).toHaveLength(1);
});

test("options that can't be read are left alone, and reading them again keeps what is typed", async () => {
  const { press, fill, control, menu, dish } = await openEditor("Chicken wrap", (app) =>
    app.control.fail({ path: "/modifier-groups", status: 409 }),
  );
  await screen.findByText(/^Customization options could not be loaded/);
  // A deep copy, as a reference would be compared with itself at the end and hide any change.
  const before = structuredClone(menu.groups);
  await fill("Description", "With garlic sauce.");
  control.clearFaults();
  await press("Try again");
  await screen.findByDisplayValue("With garlic sauce.");
  await press("Save dish");
  await screen.findByText("Saved");
  expect(dish("Chicken wrap").description).toBe("With garlic sauce.");
  // The options weren't touched in the form, so saving the description must leave each group as it
  // was.
  expect(menu.groups).toEqual(before);
});

test("staff are asked before typed text is lost", async () => {
  const { press, fill, address } = await openEditor(SEA_BASS);
  await fill("Dish name *", "Sea bream");
  await press("Back");
  await screen.findByText("Discard your changes?");
  await press("Keep editing");
  await screen.findByDisplayValue("Sea bream");
  await press("Back");
  await press("Discard changes");
  // The old name on the menu shows that the discarded text was not saved.
  await screen.findByRole("button", { name: `${SEA_BASS}. Edit` });
  expect(address()).toBe("/menu");
});

test("a first dish waits for its first section, and keeps what is typed", async () => {
  const { press, fill, user, menu, dish } = await openEditor(undefined, ({ restaurant }) => {
    restaurant.menu.sections = [];
  });
  await fill("Dish name *", "Soup");
  await press("Add category");
  // More than one button may carry this label, so the first is taken.
  const [plus] = await screen.findAllByRole("button", { name: "Add category" });
  if (plus) await user.press(plus);
  await fill("Category name", "Breakfast");
  await press("Save");
  await screen.findByText("Saved");
  // Waits until the new section can be pressed, which means that the screen is no longer busy,
  // before going back.
  await screen.findByRole("button", { name: /^Breakfast/, disabled: false });
  await press("Back");
  await screen.findByText("Breakfast");
  await fill("Price (GBP) *", "5");
  await press("Allergen information reviewed", "switch");
  await press("Save dish");
  await screen.findByRole("button", { name: "Soup. Edit" });
  // Nobody picked a section in the editor: the form took the only one there is. The name typed
  // before the detour was kept as well.
  expect(dish("Soup").sectionId).toBe(menu.sections[0]?.id);
});
