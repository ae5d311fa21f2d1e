/*
 * Tests how completed orders are gathered across pages, with the platform's answers replaced by a
 * spy on the api. Each test sets the pages and the claimed total, and through runs the reading and
 * keeps just the order numbers.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { exampleOrder } from "@/dev/test/example-order";
import { api } from "@/lib/api";
import { completedOrdersThrough } from "./completed-orders";

const read = jest.spyOn(api, "listOrdersPage");
const order = (orderNumber: string, day: string) =>
  exampleOrder({ orderNumber, createdAt: `${day}T12:00:00Z` });

/** Answers page by page; `total` counts what the platform has. */
const answer = (pages: RestaurantOrder[][], total: number) =>
  read.mockImplementation(async (_scope, _tenant, { page = 0 } = {}) => ({
    items: pages[page] ?? [],
    total,
    page,
    size: 200,
  }));

const through = async (firstDay: string) =>
  (await completedOrdersThrough("bistro", 12, firstDay)).map(({ orderNumber }) => orderNumber);

// Clears calls and answers, so that the count of calls below starts from zero.
beforeEach(() => read.mockReset());

test("an order that comes on two pages, because another one completed meanwhile, counts once", async () => {
  const [a, b, c] = [order("A", "2026-05-08"), order("B", "2026-05-07"), order("C", "2026-05-06")];
  // Two pages of two rows reach the total of 4, though only three orders are distinct.
  answer([[a, b], [b, c], []], 4);
  expect(await through("2026-05-01")).toEqual(["A", "B", "C"]);
});

test("pages are read until one goes back before the first day", async () => {
  // The total of 900 is far off, so April 30 ends the reading: B is kept, C never read.
  answer([[order("A", "2026-05-08")], [order("B", "2026-04-30")], [order("C", "2026-04-29")]], 900);
  expect(await through("2026-05-01")).toEqual(["A", "B"]);
});

test("a part of the orders never passes for all of them", async () => {
  read.mockImplementation(async (_scope, _tenant, { page = 0 } = {}) => ({
    items: [order(`A${page}`, "2026-05-08")],
    total: 1_000_000,
    page,
    size: 200,
  }));
  await expect(through("2026-05-01")).rejects.toThrow("too many");
  // One order a page never nears the million, so the page limit ends it.
  expect(read).toHaveBeenCalledTimes(100);
});
