import { screen } from "@testing-library/react-native";
import { Dimensions } from "react-native";
import { openApp } from "@/dev/test/open-app";

/** A tablet's queue of two orders that are being cooked. The first one stands beside it. */
async function openTablet() {
  const window = { width: 1280, height: 800, scale: 1, fontScale: 1 };
  Dimensions.set({ window, screen: window });
  const numbers: string[] = [];
  const { control, user, wait } = await openApp("/orders", "owner", {
    before: (platform) => {
      for (const buyerDisplayName of ["Ben", "Ana"]) {
        const { orderNumber } = platform.placeOrder({ buyerDisplayName });
        for (const step of ["accept", "preparing"] as const) platform.act(orderNumber, step);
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
      await wait(300);
      return control.order(next).status;
    },
  };
}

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
    choose: ({ user }) => user.press(screen.getByRole("button", { name: /^Order .+, Ben$/ })),
  },
  {
    by: "a search",
    async choose({ user }) {
      await user.press(screen.getByRole("button", { name: "Search" }));
      await user.type(screen.getByPlaceholderText("Search order number or customer"), "Ben");
    },
  },
  {
    by: "its tab",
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
