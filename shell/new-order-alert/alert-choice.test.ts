/*
 * Checks which order chooseAlert picks to ring and what it puts in seen, with the time passed in
 * as now. Orders that can no longer be answered are marked as seen only while the server's time is
 * known, so a server date is noted before each test. The cases put the limit at five minutes, and
 * it is strict: nothing rings with no time left.
 */
import { exampleOrder } from "@/dev/test/example-order";
import { noteServerDate } from "@/lib/server-clock";
import { type AlertState, chooseAlert } from "./alert-choice";

const now = Date.parse("2026-05-08T20:00:00Z");
/**
 * Nothing seen, nothing ringing: the tests spread this and change what they need.
 */
const quiet: AlertState = { seen: new Set(), order: null, givenBack: [] };
const at = (orderNumber: string, time: string) =>
  exampleOrder({ orderNumber, createdAt: `2026-05-08T${time}Z` });

// The platform has just answered.
beforeEach(() => noteServerDate(new Date().toUTCString()));

test.each([
  { createdAt: "2026-05-08T19:55:01Z", rings: true },
  { createdAt: "2026-05-08T19:55:00Z", rings: false },
  // The device's clock is behind.
  { createdAt: "2026-05-08T20:07:00Z", rings: true },
  { createdAt: "just now", rings: false },
  { createdAt: undefined, rings: false },
])("at eight, an order placed at $createdAt rings: $rings", ({ createdAt, rings }) => {
  const order = exampleOrder({ createdAt });
  // An order that doesn't ring is marked as seen at once, also when its time can't be read.
  expect(chooseAlert(quiet, { incoming: [order], givenBack: [] }, now)).toEqual(
    rings ? { ...quiet, order } : { ...quiet, seen: new Set([order.orderNumber]) },
  );
});

test.each([
  { changedAt: "2026-05-08T19:55:01Z", rings: true },
  { changedAt: "2026-05-08T19:55:00Z", rings: false },
  { changedAt: "2026-05-08T19:34:59Z", rings: false },
])(
  "an order of half past seven that comes out of its payment review at $changedAt rings at eight: $rings",
  (review) => {
    // Created half an hour before now, so by that time alone it would be over. The time of the
    // change is what can still make it ring.
    const order = exampleOrder({ createdAt: "2026-05-08T19:30:00Z", updatedAt: review.changedAt });
    const { order: ringing } = chooseAlert(quiet, { incoming: [order], givenBack: [] }, now);
    expect(ringing).toBe(review.rings ? order : null);
  },
);

test("the order that staff have the least time left for rings first", () => {
  // At eight, A has one minute left, C two more and B three more. A stands in the middle of the
  // list, so its position can't be what makes it win.
  const [newest, oldest] = [at("B", "19:59:00"), at("A", "19:56:00")];
  const incoming = [newest, oldest, at("C", "19:58:00")];
  expect(chooseAlert(quiet, { incoming, givenBack: [] }, now).order).toBe(oldest);
});

test("an order that is given back rings again, once", () => {
  const order = at("A", "19:58:00");
  const kitchen = { incoming: [order], givenBack: ["A"] };
  // A is new in givenBack, so it drops out of seen and may ring.
  const again = chooseAlert({ ...quiet, seen: new Set(["A"]) }, kitchen, now);
  expect(again).toEqual({ seen: new Set(), order, givenBack: ["A"] });
  // The state's givenBack now holds A, so the same list doesn't clear it from seen a second time.
  const dismissed = { ...again, seen: new Set(["A"]) };
  expect(chooseAlert(dismissed, kitchen, now)).toEqual({ ...dismissed, order: null });
});

test("after a jump of the device's clock what rings goes on, and no order counts as missed", () => {
  const [ringing, next] = [at("A", "19:58:00"), at("B", "19:59:00")];
  // Shares the array with the state: givenBack is compared by identity, and another array would
  // make a new state and fail the toBe below.
  const kitchen = { incoming: [ringing, next], givenBack: quiet.givenBack };
  const before = { ...quiet, order: ringing };
  const anHourOn = now + 3_600_000;
  // Date.now() goes ahead, performance.now() doesn't.
  const jump = jest.spyOn(Date, "now").mockReturnValue(Date.now() + 3_600_000);
  expect(chooseAlert(before, kitchen, anHourOn)).toBe(before);
  jump.mockRestore();
  noteServerDate(new Date().toUTCString());
  // With the server's time known again, B is an hour late and counts as missed. A is late too, but
  // goes on because it is the one on show.
  expect(chooseAlert(before, kitchen, anHourOn)).toEqual({ ...before, seen: new Set(["B"]) });
});
