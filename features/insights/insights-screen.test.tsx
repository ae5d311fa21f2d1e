/*
 * Opens the insights inside the whole app, against a simulated platform on which orders are placed
 * and reads are made to fail or to wait. The cases check what stands on the screen when the
 * branch, the range, the day or the time zone changes, and when an answer is refused. Two of them
 * move the system clock forward, so that a new day begins while the app is open.
 */
import { act, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { openApp } from "@/dev/test/open-app";
import { usePrefsStore } from "@/lib/account/prefs";
import { api } from "@/lib/api";
import { useMarketSnapshot } from "@/lib/branch/market";
import { routes } from "@/navigation/routes";

/**
 * In milliseconds.
 */
const [HOUR, DAY] = [3_600_000, 24 * 3_600_000];

/**
 * The time of writing is added on opening, so that the review falls on the current day.
 */
const review = {
  id: 1,
  sku: "WRAP",
  rating: 4,
  body: "Good.",
  orderNumber: "TZ-1",
  buyerDisplayName: "Ana",
  itemName: "Falafel wrap",
  foodQuality: 8,
  deliverySpeed: 8,
  packaging: 8,
};

const shows = (text: string | RegExp) => screen.findByText(text);
/**
 * The name is matched from its start only, as a hint may follow the amount.
 */
const revenue = (amount: string) =>
  screen.findByRole("summary", { name: new RegExp(`^Total Revenue, ${amount}`) });

/** One sale at each of two branches, and one review. */
const openInsights = () =>
  openApp(routes.analytics, "owner", {
    // The two amounts differ, so that £11 or £22 tells which branch a figure belongs to.
    before(control) {
      const { branches, reviews } = control.restaurant();
      const [first, second] = branches;
      reviews.push({ ...review, createdAt: new Date().toISOString() });
      control.placeOrder({ status: "DELIVERED", branchId: first?.id, foodAmount: 1100 });
      control.placeOrder({ status: "DELIVERED", branchId: second?.id, foodAmount: 2200 });
    },
  });

test("another branch's figures never stand for this one's, also when its own can't be read", async () => {
  const app = await openInsights();
  await revenue("£11");
  // Set only after the first branch has been read, so that it strikes the reads of the second.
  app.control.fail({ path: "/seller/dashboard", status: 403, message: "Not your branch." });
  const branchId = Number(app.restaurant.branches[1]?.id);
  await act(() => usePrefsStore.getState().setSelectedBranchId(branchId));
  await shows("Not your branch.");
  // Checked once the error is there: by then the screen has dealt with the new branch, and old
  // figures would be a real leftover.
  expect(screen.queryByText(/£11/)).toBeNull();
  app.control.clearFaults();
  await app.press("Try again");
  await revenue("£22");
});

test("figures stay on the screen, under a word of warning, while others can't be read", async () => {
  const app = await openInsights();
  await revenue("£11");
  app.control.fail({ path: "/seller/dashboard", status: 403, message: "Not today." });
  await app.press("Today", "tab");
  await shows("Not today.");
  await revenue("£11");
  // They say of which days they are.
  await shows("7 Days Total: £11");
  // A part of the page below the cards must stay as well, not just the revenue.
  await shows("New This Week");
  app.control.clearFaults();
  await app.press("Try again");
  // Lets pending promises and the state they set settle, since the absence of a text can't be
  // awaited as its appearance can.
  await act(async () => {});
  expect(screen.queryByText("Not today.")).toBeNull();
});

test("the rating is of the same days as the sales, or unknown", async () => {
  const app = await openInsights();
  const rating = (text: string) =>
    screen.findByRole("summary", { name: new RegExp(`^Rating, ${text}$`) });
  await rating("4.0 ★, 1 review");
  // Only the reviews fail. The sales still move to today, so a rating of seven days can't stay
  // beside them.
  app.control.fail({ path: "/restaurant/reviews?", status: 500 });
  await app.press("Today", "tab");
  // Waits for the new days first; before that the old rating may still be in place.
  await shows("1 Days Total: £11");
  await rating("—");
});

test("on a tablet that runs for days, today is today again when staff come back", async () => {
  const app = await openInsights();
  await app.press("Today", "tab");
  await revenue("£11");
  // Leaving takes the focus from the insights. Getting it back is what makes `useRange` look at
  // the date again.
  await act(async () => router.push(routes.orders));
  // A day has 25 hours when clocks go back, so 24 might still end on the same date.
  jest.setSystemTime(Date.now() + DAY + HOUR);
  await act(async () => router.push(routes.analytics));
  await shows("No sales in this range yet.");
});

test("on a tablet that stood there overnight, pulling down brings the new day", async () => {
  const app = await openInsights();
  await app.press("Today", "tab");
  await revenue("£11");
  // The focus doesn't change here, so nothing but the pull can notice the new day.
  jest.setSystemTime(Date.now() + DAY + HOUR);
  // The page is found by its `refreshControl`, whose handler is called directly in place of the
  // gesture.
  const [page] = screen.container.queryAll(({ props }) => !!props.refreshControl);
  await act(async () => page?.props.refreshControl.props.onRefresh());
  await shows("No sales in this range yet.");
});

test("today is the restaurant's, also when its time zone is known only later", async () => {
  const app = await openInsights();
  await app.press("Today", "tab");
  await revenue("£11");
  // Spied on only now, so that the reads made on opening and for the first choice of today don't
  // count.
  const read = jest.spyOn(api, "getSellerDashboard");
  // Swedish dates are written as 2026-05-08, the form in which the range is sent.
  const dayIn = (timeZone: string) => new Date().toLocaleDateString("sv-SE", { timeZone });
  // These two are 25 hours apart, so that one of them always has another day than London.
  const timezone = ["Pacific/Pago_Pago", "Pacific/Kiritimati"].find(
    (zone) => dayIn(zone) !== dayIn("Europe/London"),
  );
  // A new zone alone must lead to a new read, without a press or a change of focus.
  await act(async () => useMarketSnapshot.setState({ timezone }));
  const day = dayIn(timezone ?? "");
  expect(read).toHaveBeenCalledWith(
    expect.anything(),
    expect.objectContaining({ from: day, to: day }),
  );
  read.mockRestore();
});

test("once staff have left, no more orders are read for the figures", async () => {
  const read = jest.spyOn(api, "listOrdersPage");
  const app = await openApp(routes.analytics, "owner", {
    before(control) {
      // The delay of two seconds keeps the first page unanswered when staff leave after one. The
      // six seconds that follow give any further page time to be asked for.
      for (let place = 0; place < 401; place += 1) control.placeOrder({ status: "DELIVERED" });
      control.fail({ path: "status=DELIVERED", delayMs: 2000 });
    },
  });
  await app.wait(1000);
  await act(async () => router.push(routes.orders));
  await app.wait(6000);
  // Calls without a status are left out, as they don't belong to the read of delivered orders. The
  // set lets page 0 be asked for more than once.
  const pages = read.mock.calls.flatMap(([, , options]) => (options?.status ? options.page : []));
  expect(new Set(pages)).toEqual(new Set([0]));
  read.mockRestore();
});
