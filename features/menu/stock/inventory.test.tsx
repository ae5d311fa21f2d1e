/*
 * Drives the stock screen inside the whole app, and checks both what is shown and what the test
 * restaurant's menu then holds. Each screen test starts from openStock, then mixes presses with
 * orders, faults and delays set through control; the order of these steps is what is being tested.
 * The last two tests call the draft functions directly, without a screen.
 */
import { screen, waitFor } from "@testing-library/react-native";
import { sampleBranches } from "@/dev/platform/sample/accounts";
import { openApp } from "@/dev/test/open-app";
import { usePrefsStore } from "@/lib/account/prefs";
import { parseMenuItem } from "../model";
import { changedItems, stillChanged } from "./stock-drafts";

const { canalStreet } = sampleBranches;
const SOLD_OUT = "Charred aubergine dip";
const SEA_BASS = "Sea bass with green herbs";

/**
 * An order line of twenty portions, enough to tell the outcomes apart: 30 becomes 10, and 36
 * becomes 16.
 */
const twentyOf = (dish?: { sku: string }) => ({
  title: "",
  sku: dish?.sku ?? "",
  quantity: 20,
  unitPrice: 1,
  lineTotal: 20,
  currency: "GBP",
});

/**
 * Waits for a known dish before it returns, so that the list is there for the first press. The
 * helpers dish and countHere read the restaurant's data, not the screen.
 */
async function openStock() {
  const app = await openApp("/menu", "owner", {
    before: (control) => {
      const [first] = control.restaurant().menu.items;
      Object.assign(first ?? {}, { stockCount: 0 });
      return usePrefsStore.getState().setSelectedBranchId(canalStreet);
    },
  });
  await app.press(/^Stock \(/);
  await screen.findByText("Whipped feta and honey");
  const { menu } = app.restaurant;
  // Looked up with each call, because one test swaps menu.items for another array.
  const dish = (name: string) => menu.items.find((item) => item.name === name);
  return {
    ...app,
    dish,
    // The branch's own count, which a save writes besides the count of the dish. It is undefined
    // while the branch has none.
    countHere: (name: string) =>
      menu.overrides.get(`${canalStreet}:${dish(name)?.id}`)?.stockCountOverride,
    save: () => app.press("Save stock changes"),
    saveButton: () => screen.getByRole("button", { name: "Save stock changes" }),
  };
}

test("counts are saved together; a refused one stays to be saved again", async () => {
  const { press, save, saveButton, control, dish, countHere } = await openStock();
  await press("Track stock: Crispy squid");
  await press("Track stock: Lamb flatbread");
  await press(`Increase stock: ${SOLD_OUT}`);
  // Refuses the write for this one dish. The other two go through, as the counts are sent side by
  // side and each is judged by its own result.
  control.fail({ path: `/items/${dish("Crispy squid")?.id}/stock`, status: 409 });
  await save();
  await screen.findByText("1 dish could not be updated");
  expect(dish("Crispy squid")?.stockCount).toBeNull();
  expect([dish(SOLD_OUT)?.stockCount, countHere(SOLD_OUT)]).toEqual([1, 1]);
  expect([dish("Lamb flatbread")?.stockCount, countHere("Lamb flatbread")]).toEqual([1, 1]);

  control.clearFaults();
  // The squid's count is the one draft left, so this save sends nothing else.
  await save();
  await screen.findByText("Stock updated.");
  expect(screen.queryByText("1 dish could not be updated")).toBeNull();
  expect(dish("Crispy squid")?.stockCount).toBe(1);
  expect(saveButton()).toBeDisabled();
});

test("a count that is back at its old number is no change, and staff leave unasked", async () => {
  const { press, saveButton } = await openStock();
  await press("Increase stock: Sea bass with green herbs");
  expect(saveButton()).toBeEnabled();
  await press("Back");
  await press("Keep editing");
  // The draft now equals the count in the menu and is dropped. With no change left, Back leads
  // straight to the menu.
  await press("Decrease stock: Sea bass with green herbs");
  expect(saveButton()).toBeDisabled();
  await press("Back");
  await screen.findByText("Showing 30 dishes");
});

test("a count that is put back in an outage, after a save that may have arrived, is sent again", async () => {
  const { press, save, control, dish, user, saveButton } = await openStock();
  await press(`Increase stock: ${SOLD_OUT}`);
  // The write arrives but its answer is lost: the dish holds 1 although the app counts the save as
  // failed.
  control.fail({ path: "/stock", cut: "after" });
  // The reading after the save fails as well, so the app still believes in the old count of 0.
  control.fail({ path: "/menu/sections/full", cut: "before" });
  await save();
  await screen.findByText("1 dish could not be updated");
  expect(dish(SOLD_OUT)?.stockCount).toBe(1);
  // The draft is 0 again, like the outdated menu. It is kept all the same while the menu can't be
  // read, since the platform may hold 1; that is why Back still asks.
  await press(`Decrease stock: ${SOLD_OUT}`);
  await press("Back");
  await press("Keep editing");
  control.clearFaults();
  await user.press(saveButton());
  await screen.findByText("Stock updated.");
  expect(dish(SOLD_OUT)?.stockCount).toBe(0);
});

test("staff who come back from another app count on from what is left by now", async () => {
  const { comeBack, dish, wait } = await openStock();
  await screen.findByText(/^3 dishes are low/);
  // Neither dish was counted before. At 2 portions both are low, which turns 3 low dishes into 5.
  for (const name of ["Crispy squid", "Lamb flatbread"]) {
    Object.assign(dish(name) ?? {}, { stockCount: 2 });
  }
  await wait(1000);
  await comeBack();
  await screen.findByText(/^5 dishes are low/);
});

test("an order accepted above the stock takes its portions, but not off a new count", async () => {
  const { press, control, dish, save, wait, comeBack } = await openStock();
  const dishes = [dish(SEA_BASS), dish("Crispy squid")];
  for (const each of dishes) Object.assign(each ?? {}, { stockCount: 30 });
  // Placing the order takes nothing yet: the portions go when it is accepted.
  control.placeOrder({ branchId: canalStreet, lines: dishes.map(twentyOf) });
  await wait(1000);
  await comeBack();
  // Set while the menu is up to date, so the draft is the plain count 31.
  await press("Increase stock: Crispy squid");
  // What is left is still being read as staff count on.
  control.fail({ path: "/menu/sections/full", delayMs: 5000, times: 1 });
  await press("Accept order");
  // The 30 on show may be outdated by now, so the draft is a change of +1 instead of the count 31.
  await press(`Increase stock: ${SEA_BASS}`);
  // This dish already has a plain count, which stays one: 31 becomes 32, whatever the order took.
  await press("Increase stock: Crispy squid");
  const [list] = screen.container.queryAll(({ props }) => props.refreshControl !== undefined);
  expect(list?.props.refreshControl.props.refreshing).toBe(false);
  await screen.findByText("11");
  await save();
  await screen.findByText("Stock updated.");
  // The order leaves 30 - 20 = 10 sea bass, and the change makes it 11. The squid is written as
  // counted, 32.
  expect(dishes.map((each) => each?.stockCount)).toEqual([11, 32]);
  await screen.findByText("11");
});

test("a save waits for what an accepted order has left, but not for ever", async () => {
  const { press, control, dish, save, saveButton, wait, comeBack } = await openStock();
  const seaBass = dish(SEA_BASS);
  Object.assign(seaBass ?? {}, { stockCount: 30 });
  await wait(1000);
  await comeBack();
  await screen.findByText("30");
  const order = control.placeOrder({ branchId: canalStreet, lines: [twentyOf(seaBass)] });
  // Slows every reading, those of the save included, far beyond the time that the test waits.
  control.fail({ path: "/menu/sections/full", delayMs: 60_000 });
  control.act(order.orderNumber, "accept");
  await wait(1000);
  await press(`Increase stock: ${SEA_BASS}`);
  await save();
  // The draft is a change, so the save has to read what is left before it can write.
  expect(saveButton()).toBeBusy();
  // The save has given up by now and written nothing, so the order alone has changed the count: 30
  // - 20 = 10.
  await wait(31_000);
  expect(seaBass?.stockCount).toBe(10);
  expect(saveButton()).toBeEnabled();

  control.clearFaults();
  control.fail({ path: "/menu/sections/full", delayMs: 5000, times: 1 });
  await press(`Increase stock: ${SEA_BASS}`);
  await save();
  await screen.findByText("Stock updated.");
  // Both presses are kept across the failed save and go on top of what the order left: 10 + 2 =
  // 12.
  expect(seaBass?.stockCount).toBe(12);
});

test("an order that a colleague accepts while the menu is read leaves the counts, too", async () => {
  const { control, dish, wait, comeBack } = await openStock();
  const seaBass = dish(SEA_BASS);
  Object.assign(seaBass ?? {}, { stockCount: 30 });
  await wait(1000);
  // Set before the app comes back, so that the order is accepted while this reading is under way.
  // Later readings are not slowed.
  control.fail({ path: "/menu/sections/full", delayMs: 5000, times: 1 });
  await comeBack();
  const order = control.placeOrder({ branchId: canalStreet, lines: [twentyOf(seaBass)] });
  control.act(order.orderNumber, "accept");
  // Outlasts the slowed reading. What has to be on show then is 30 - 20 = 10, not the 30 from
  // before the order.
  await wait(6000);
  await screen.findByText("10");
});

test("an order accepted during a save leaves no later count in doubt", async () => {
  const { press, control, dish, countHere, save, saveButton, wait } = await openStock();
  const seaBass = dish(SEA_BASS);
  Object.assign(seaBass ?? {}, { stockCount: 36 });
  await press("Track stock: Crispy squid");
  // Holds the save up for 5 seconds, in which the order is accepted and takes its 20 portions.
  control.fail({ path: "/stock", delayMs: 5000, times: 1 });
  await save();
  const order = control.placeOrder({ branchId: canalStreet, lines: [twentyOf(seaBass)] });
  control.act(order.orderNumber, "accept");
  await wait(2000);
  expect(saveButton()).toBeBusy();
  await screen.findByText("Stock updated.");
  await screen.findByText("16");

  // A colleague counts the same 15.
  Object.assign(seaBass ?? {}, { stockCount: 15 });
  // From 16 on show this has to become the plain count 15. As a change of -1 it would go on top of
  // the colleague's 15 and be saved as 14.
  await press(`Decrease stock: ${SEA_BASS}`);
  await save();
  await waitFor(() => expect(countHere(SEA_BASS)).toBe(15));
});

test("a counted dish that the menu lacks during a save keeps its count for the next one", async () => {
  const { press, control, dish, save, wait, comeBack, restaurant } = await openStock();
  const { menu } = restaurant;
  const all = menu.items;
  const seaBass = dish(SEA_BASS);
  Object.assign(seaBass ?? {}, { stockCount: 30 });
  await wait(1000);
  // Counted while the menu is read, so that the save reads what is left by now.
  control.fail({ path: "/menu/sections/full", delayMs: 5000, times: 1 });
  await comeBack();
  await press(`Increase stock: ${SEA_BASS}`);
  await press("Track stock: Crispy squid");
  await screen.findByText("31");

  // The save's own reading now lacks the sea bass. Its draft is therefore neither written nor
  // removed, and it counts as the one dish that failed.
  menu.items = all.filter((item) => item !== seaBass);
  await save();
  await screen.findByText("1 dish could not be updated");
  expect(dish("Crispy squid")?.stockCount).toBe(1);
  await waitFor(() => expect(screen.queryByText(SEA_BASS)).toBeNull());

  menu.items = all;
  await wait(1000);
  await comeBack();
  // The draft has outlived the dish's absence: 30 in the menu and the change of +1.
  await screen.findByText("31");
  await save();
  await screen.findByText("Stock updated.");
  expect(seaBass?.stockCount).toBe(31);
});

/**
 * The draft functions tested below look at nothing but id and count. The cast takes the empty
 * result out of the parser's type.
 */
const item = (stockCount: number) =>
  parseMenuItem({ id: 1, stockCount }, "") as NonNullable<ReturnType<typeof parseMenuItem>>;

test("a sale turns no saved count into a change of its own", () => {
  const counted = new Map([[1, 9]]);
  // The menu says 9 like the draft, so the draft goes. Kept, it would turn the sale down to 7 into
  // a change that staff never made.
  const afterSaving = stillChanged([item(9)], counted);
  expect(changedItems([item(7)], afterSaving)).toEqual([]);
  // Here the menu said 8 when the draft was 9, so the draft stays and still differs from 7.
  expect(changedItems([item(7)], stillChanged([item(8)], counted))).toHaveLength(1);
});

test("a dish that two sections list can be counted", () => {
  // Both entries have id 1 and a count of 7, so neither settles the draft of 9, and the very same
  // map has to come back.
  const counted = new Map([[1, 9]]);
  // Another map each time would be drawn without end.
  expect(stillChanged([item(7), item(7)], counted)).toBe(counted);
});
