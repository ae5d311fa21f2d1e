/*
 * Follows staff between the form of a dish and the sections screen, and checks which form they end
 * up in. A new dish that waits for its first section must be continued, while the form of an
 * existing dish must be left alone. The number of forms on the navigation stack tells the two
 * cases apart.
 */
import { screen } from "@testing-library/react-native";
import { Dimensions } from "react-native";
import { openApp } from "@/dev/test/open-app";

// Only a tablet shows a section's dishes, and the button for another one, beside the sections.
const window = { width: 1280, height: 800, scale: 1, fontScale: 1 };
// Applies to all tests of this file.
beforeAll(() => Dimensions.set({ window, screen: window }));

type App = Awaited<ReturnType<typeof openApp>>;

/**
 * The form shows the chosen section as the value of a button.
 */
const beginsWith = (section: string) =>
  screen.findByRole("button", { name: "Category *", value: { text: section } });

/**
 * One means that the waiting form was used again, two that another was opened above it.
 */
const forms = ({ stack }: App) => stack().filter((name) => name === "menu/item").length;

/** From a dish's form, which asks for a section while there is none. */
async function addSections({ press, confirm, fill }: App, ...names: string[]) {
  // This press leads from the form to the sections. The one in the loop opens the sheet for a name
  // there.
  await press("Add category");
  for (const name of names) {
    await confirm("Add category");
    await fill("Category name", name);
    await press("Save");
    // The row is disabled until the save and its refresh are done, and before that another section
    // could not be added.
    await screen.findByRole("button", { name: `${name}. 0 items listed`, disabled: false });
  }
}

async function openFirstDish() {
  const app = await openApp("/menu", "newcomer");
  await screen.findByText("No dishes yet");
  await app.confirm("Add dish");
  return app;
}

test("a dish that is added to a section begins with it", async () => {
  const { press } = await openApp("/menu");
  await press(/^Sections \(/);
  await press(/^Drinks\. 4/);
  await press("Add dish");
  await beginsWith("Drinks");
});

test("a first dish that waits for its section is the one that is added there", async () => {
  const app = await openFirstDish();
  const { press, confirm, fill, restaurant } = app;
  await fill("Dish name *", "Soup");
  await addSections(app, "Breakfast", "Lunch");
  await press(/^Lunch\./);
  await confirm("Add dish");
  await beginsWith("Lunch");
  expect(forms(app)).toBe(1);
  await fill("Price (GBP) *", "5");
  await press("Allergen information reviewed", "switch");
  await press("Save dish");
  await screen.findByRole("button", { name: "Soup. Edit" });
  const { items, sections } = restaurant.menu;
  // Exactly one dish may be there. Its name was typed before any section existed, so it has
  // outlasted the way there and back. Lunch was added second and is at index 1.
  expect(items).toMatchObject([{ name: "Soup", sectionId: sections[1]?.id }]);
});

test("staff who come back to a form that is still empty leave it unasked", async () => {
  const app = await openFirstDish();
  await addSections(app, "Breakfast");
  await app.confirm("Add dish");
  await beginsWith("Breakfast");
  // No dialog is answered here: the section filled in by the app must not count as something
  // typed.
  await app.press("Back");
  await screen.findByText("No dishes yet");
});

test("a dish that is being changed never turns into a new one", async () => {
  const app = await openApp("/menu", "owner", {
    before: (control) => {
      const { menu } = control.restaurant();
      menu.sections = [];
      // With no sections left and no dish in one, the form of an existing dish offers to add a
      // section too.
      for (const item of menu.items) item.sectionId = null;
    },
  });
  await app.press("Charred aubergine dip. Edit");
  await addSections(app, "Breakfast");
  await app.confirm("Add dish");
  await screen.findByText("Add new dish");
  // The form of the aubergine dip is still below, and the new dish has its own on top.
  expect(forms(app)).toBe(2);
});
