/*
 * Pins down the wording and order of the handover wishes, and which of them reach the kitchen when
 * there is room for four cues.
 */
import { exampleOrder } from "@/dev/test/example-order";
import { i18n } from "@/lib/i18n";
import { handoffLines, kitchenCueLines } from "./handoff";

const wishes = {
  dropOff: "leave_door",
  contactless: true,
  utensils: false,
  dietaryNotes: " nuts ",
};

test("the wishes for handing over leave out what a pickup doesn't need", () => {
  expect(handoffLines(exampleOrder(wishes), i18n.t)).toEqual([
    "Leave at the door",
    "Contactless delivery",
    "No utensils",
    "Diet note: nuts",
  ]);
  const pickup = exampleOrder({ ...wishes, fulfillmentMode: "PICKUP", utensils: true });
  expect(handoffLines(pickup, i18n.t)).toEqual(["Include utensils", "Diet note: nuts"]);
});

test("the kitchen's cues are the first four different ones, an allergy always among them", () => {
  // Six different cues arise here, as "Ring twice" counts once after trimming. The first three
  // stay and the diet note, last in the list, takes the fourth place; without that note the fourth
  // in order does.
  const order = exampleOrder({
    ...wishes,
    orderNotes: "Ring twice",
    lines: [{ notes: " Ring twice " }, { notes: "no onions" }, {}],
  });
  const first = ["Ring twice", "no onions", "Leave at the door"];
  expect(kitchenCueLines(order, i18n.t)).toEqual([...first, "Diet note: nuts"]);
  const plain = { ...order, dietaryNotes: " " };
  expect(kitchenCueLines(plain, i18n.t)).toEqual([...first, "Contactless delivery"]);
});
