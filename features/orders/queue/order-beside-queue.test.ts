/*
 * Runs the whole app at tablet size and checks the order beside the queue when another takes its
 * place. A press meant for the order before must not reach the one that has just come up, while an
 * order that staff chose themselves takes a press at once. openTablet places two orders, waits
 * until the first is shown and hands out the steps that the tests share; results are read from the
 * platform, not from the screen.
 */
import { screen } from "@testing-library/react-native";
import { Dimensions } from "react-native";
import type { OrderStep } from "@/dev/platform/control";
import type { OrderWishes } from "@/dev/platform/life/new-order";
import { openApp } from "@/dev/test/open-app";

/** A tablet's queue of two orders after these steps. The first one stands beside it. */
async function openTablet(steps: OrderStep[] = ["accept", "preparing"], wishes: OrderWishes = {}) {
  // Set before the app opens, so that its first drawing already has the tablet's width.
  const window = { width: 1280, height: 800, scale: 1, fontScale: 1 };
  Dimensions.set({ window, screen: window });
  // Numbers go in at the front: Ben's order is placed first and Ana's second, which leaves Ana's,
  // then Ben's. So "first" is Ana's order and "next" is Ben's.
  const numbers: string[] = [];
  const { control, user, wait } = await openApp("/orders", "owner", {
    before: (platform) => {
      for (const buyerDisplayName of ["Ben", "Ana"]) {
        const { orderNumber } = platform.placeOrder({ buyerDisplayName, ...wishes });
        for (const step of steps) platform.act(orderNumber, step);
        numbers.unshift(orderNumber);
      }
    },
  });
  const [first, next] = numbers as [string, string];
  const shows = (orderNumber: string) => screen.findByText(`Order #${orderNumber}`);
  await shows(first);
  return {
    user,
    wait,
    cancelFirst: () => control.act(first, "cancel"),
    showsNext: () => shows(next),
    /** Presses the button beside the queue; answers what the platform then has. */
    async finishNext() {
      await user.press(screen.getByRole("button", { name: /^Mark as Ready/ }));
      // Gives an accepted press time to reach the platform. After an ignored one the status read
      // below is still the old one.
      await wait(300);
      return control.order(next).status;
    },
  };
}

// The same press is made twice. Right after the change it does nothing; after the 300 ms inside
// finishNext and 600 ms more it counts.
test("an order that comes up as the one before is cancelled takes no press that was on its way", async () => {
  const { cancelFirst, showsNext, finishNext, wait } = await openTablet();
  cancelFirst();
  await showsNext();
  expect(await finishNext()).toBe("PREPARING");
  await wait(600);
  expect(await finishNext()).toMatch(/^READY/);
});

type Tablet = Awaited<ReturnType<typeof openTablet>>;

test.each<{ by: string; choose: (tablet: Tablet) => Promise<void> }>([
  {
    by: "its card",
    // Ben's is the second order, so this press moves the selection away from Ana's.
    choose: ({ user }) => user.press(screen.getByRole("button", { name: /^Order .+, Ben$/ })),
  },
  {
    by: "a search",
    // The search hides Ana's order, which is still in the queue, so the change counts as the
    // staff's own choice.
    async choose({ user }) {
      await user.press(screen.getByRole("button", { name: "Search" }));
      await user.type(screen.getByPlaceholderText("Search order number or customer"), "Ben");
    },
  },
  {
    by: "its tab",
    // Pressing the tab that is already open counts as a choice too, and ends the wait that follows
    // the cancelled order.
    async choose({ user, cancelFirst, showsNext }) {
      // It has just come up by itself, too.
      cancelFirst();
      await showsNext();
      await user.press(screen.getByRole("tab", { name: "Prep, 1 order" }));
    },
  },
])("an order that staff choose by $by takes a press at once", async ({ choose }) => {
  const tablet = await openTablet();
  await choose(tablet);
  await tablet.showsNext();
  expect(await tablet.finishNext()).toMatch(/^READY/);
});

test("a code that was right is told in a message, since the next order has taken the place", async () => {
  const { user, showsNext, wait } = await openTablet(["accept", "preparing", "ready"], {
    fulfillmentMode: "PICKUP",
    pickupCode: "47B1",
  });
  // Types into what the field already holds, so a second try has to clear it first.
  const verify = async (code: string) => {
    await user.type(screen.getByLabelText("Pickup code"), code);
    await user.press(screen.getByRole("button", { name: "Verify collection" }));
    await wait(1000);
  };
  // A wrong code must keep the order in place and bring no message of success.
  await verify("1");
  expect(screen.getByText(/^This code does not belong/)).toBeOnTheScreen();
  expect(screen.queryByText("Collection verified.")).not.toBeOnTheScreen();

  await user.clear(screen.getByLabelText("Pickup code"));
  await verify("47B1");
  await showsNext();
  // The field belongs to the next order now, so the code typed for the one before must be gone.
  expect(screen.getByLabelText("Pickup code")).toHaveDisplayValue("");
  expect(screen.getByText("Collection verified.")).toBeOnTheScreen();
});
