/*
 * Runs the app with one accepted pickup order and compares what its countdown says before and
 * after waits. It must move while the orders are in front, stand still behind the menu, and move
 * again on return.
 */
import { screen } from "@testing-library/react-native";
import { openApp } from "@/dev/test/open-app";
import { routes } from "@/navigation/routes";

test("a countdown rests behind another tab, and goes on when staff return", async () => {
  const app = await openApp(routes.orders, "owner", {
    before: (control) => {
      const { orderNumber } = control.placeOrder({ fulfillmentMode: "PICKUP" });
      control.act(orderNumber, "accept", 20);
    },
  });
  /** On the order's card, and on a tablet beside the queue too. */
  const countdown = async () => {
    // Once the menu is in front the countdown counts as hidden, and a plain query would miss it.
    const texts = await screen.findAllByText(/left to cook$/, { includeHiddenElements: true });
    // One string to compare, whether one or two countdowns are drawn.
    return texts.map((text) => text.props.children).join();
  };
  await app.press("Prep, 1 order", "tab");
  const first = await countdown();
  await app.wait(2000);
  const second = await countdown();
  expect(second).not.toBe(first);

  await app.press("Menu", "tab");
  const left = await countdown();
  await app.wait(10_000);
  expect(await countdown()).toBe(left);
  await app.press(/^Orders/, "tab");
  expect(await countdown()).not.toBe(left);
});
