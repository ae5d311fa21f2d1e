/*
 * Follows three sales on a platform whose clock the test can wind. The first two add up in one
 * pending statement; after a payout request the third stands alone in a new one. Reviews are
 * looked at once the clock has moved on, and the latest sale comes first.
 */
import { platformUnderTest } from "./test-kit.ts";

test("a sale goes to the open statement, and its customer writes a review later", async () => {
  const { platform, signIn, wind } = platformUnderTest({ accessTokenSeconds: 9000 });
  const { as } = await signIn();
  const { control } = platform;
  const sell = () => {
    const { orderNumber, foodAmount } = control.placeOrder({ fulfillmentMode: "PICKUP" });
    for (const step of ["accept", "preparing", "ready", "collect"] as const) {
      control.act(orderNumber, step);
    }
    // A fifth is kept back, rounded to whole pence: 1999 leaves 1999 - 400 = 1599.
    return { orderNumber, net: foodAmount - Math.round(foodAmount * 0.2) };
  };
  // Asks for a single statement, the one that the platform lists first.
  const statements = async () =>
    (await as("GET", "/api/v1/restaurant/payouts/statements?size=1")).json.items;
  const first = sell();
  const second = sell();
  expect(await statements()).toMatchObject([
    { status: "PENDING", netPence: first.net + second.net },
  ]);
  await as("POST", "/api/v1/restaurant/payouts/request");
  const third = sell();
  expect(await statements()).toMatchObject([{ status: "PENDING", netPence: third.net }]);

  wind(3600);
  const reviews = (await as("GET", "/api/v1/trust/restaurant/reviews")).json;
  expect(reviews.map((review: { orderNumber: string }) => review.orderNumber)).toEqual(
    [third, second, first].map(({ orderNumber }) => orderNumber),
  );
});
