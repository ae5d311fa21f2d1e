/*
 * Renders the queue card on a fake clock and checks what staff see and hear as time passes. Orders
 * are built relative to the current fake time, and the clock is then moved on without rendering
 * the card again, so a changed text proves that the card updates by itself.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { act, render, screen } from "@testing-library/react-native";
import { exampleOrder } from "@/dev/test/example-order";
import { QueueOrderCard } from "./queue-order-card";

const MINUTE = 60_000;
/**
 * The async act lets React apply the updates that the timers cause before the next check.
 */
const pass = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
/**
 * Negative minutes give a time in the past.
 */
const inMinutes = (minutes: number) => new Date(Date.now() + minutes * MINUTE).toISOString();
const show = (order: Partial<RestaurantOrder>) =>
  render(<QueueOrderCard order={exampleOrder(order)} showActions={false} onPress={jest.fn()} />);

beforeEach(() => jest.useFakeTimers());

test("an order that nobody answers grows old before everyone's eyes", async () => {
  await show({});
  expect(screen.getByText("New")).toBeOnTheScreen();
  // The badge has given way to the age after 2 minutes; 3 more make 5, and the order counts as
  // urgent.
  await pass(2 * MINUTE);
  expect(screen.getByText("2 min ago")).toBeOnTheScreen();
  await pass(3 * MINUTE);
  expect(screen.getByText("Urgent")).toBeOnTheScreen();
});

test("the time to cook runs out and then counts up", async () => {
  // Of 3 minutes, 1.5 are left: 90 seconds read as 01:30, and the bar stands at 50.
  await show({ status: "PREPARING", prepMinutes: 3, prepEtaAt: inMinutes(1.5) });
  const bar = screen.getByRole("progressbar");
  expect(screen.getByText("01:30 left to cook")).toBeOnTheScreen();
  expect(bar).toHaveAccessibilityValue({ now: 50 });
  await pass(1.5 * MINUTE);
  expect(screen.getByText("00:00 over prep time")).toBeOnTheScreen();
  // The card now works out about -2167 percent, yet the bar must report 0.
  await pass(65 * MINUTE);
  expect(screen.getByText("1:05:00 over prep time")).toBeOnTheScreen();
  expect(bar).toHaveAccessibilityValue({ now: 0 });
});

test("the time of a new order is an estimate", async () => {
  await show({ prepMinutes: undefined });
  expect(screen.getByText("Est. Prep Time: 20 min")).toBeOnTheScreen();
  expect(screen.queryByRole("progressbar")).toBeNull();
});

test("a missing courier matters more than an order's age", async () => {
  // Ten minutes would make the order urgent, but the courier badge is chosen first. The text
  // appears once because the footer leaves it out.
  await show({ createdAt: inMinutes(-10), deliveryTracking: { jobStatus: "NO_COURIER" } });
  expect(screen.getAllByText("No courier available")).toHaveLength(1);
  expect(screen.queryByText("Urgent")).toBeNull();
});

test("a screen reader hears what to cook and what to mind, not only whose order it is", async () => {
  await show({
    lines: [{ title: "Lentil soup", quantity: 2, notes: "No cream" }],
    orderNotes: "Ring twice",
    dropOff: "leave_door",
    contactless: true,
    dietaryNotes: "Sesame allergy",
    requestedFor: new Date(Date.UTC(2030, 0, 2, 18, 30)).toISOString(),
    deliveryTracking: { jobStatus: "AT_PICKUP" },
  });
  // The pattern fixes the order: time, dishes, cues, then the courier.
  const { text } = screen.getByRole("button", { name: /^Order / }).props.accessibilityValue;
  expect(text).toMatch(
    /^Scheduled for .+\. 2× Lentil soup\. Ring twice\. No cream\. .+\. Diet note: Sesame allergy\. Courier at the restaurant$/,
  );
});
