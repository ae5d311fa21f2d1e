import { exampleOrder } from "@/dev/test/example-order";
import { chooseAlert } from "./alert-choice";

const now = Date.parse("2026-05-08T20:00:00Z");

test.each([
  { createdAt: "2026-05-08T19:55:01Z", rings: true },
  { createdAt: "2026-05-08T19:55:00Z", rings: false },
  // The device's clock is behind.
  { createdAt: "2026-05-08T20:07:00Z", rings: true },
  { createdAt: "just now", rings: false },
  { createdAt: undefined, rings: false },
])("at eight, an order placed at $createdAt rings: $rings", ({ createdAt, rings }) => {
  const order = exampleOrder({ createdAt });
  expect(chooseAlert({ seen: new Set(), order: null }, [order], now)).toEqual(
    rings ? { seen: new Set(), order } : { seen: new Set([order.orderNumber]), order: null },
  );
});
