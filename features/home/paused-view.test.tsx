/*
 * Checks that PausedView holds back the number in its capacity reason until the orders are read.
 */
import { render, screen } from "@testing-library/react-native";
import { exampleOrder } from "@/dev/test/example-order";
import type { KitchenState } from "@/lib/kitchen";
import { NEW_KITCHEN, queuesOf } from "@/lib/kitchen/state";
import { PausedView } from "./paused-view";

test("a pause for a full kitchen gives its reason once the orders are counted", async () => {
  // This record has no queueCount of its own, so the view has to fall back on the orders it
  // counts.
  const atCapacity = { ...NEW_KITCHEN, pauseRecord: { kind: "capacity", resumeAt: null } };
  const paused = (now: object) => (
    <PausedView kitchen={{ ...atCapacity, ...now } as unknown as KitchenState} header={null} />
  );
  await render(paused({ loading: true }));
  expect(screen.getByText("Loading…")).toBeOnTheScreen();
  // The same view gets one order and loading ends; the space after the 1 in the pattern keeps 10
  // or more from matching.
  await screen.rerender(paused({ ...queuesOf([exampleOrder()], NEW_KITCHEN), loading: false }));
  expect(screen.getByText(/^Kitchen at capacity — paused with 1 /)).toBeOnTheScreen();
});
