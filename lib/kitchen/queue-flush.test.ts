/*
 * Checks the toast for queued actions that failed. The flush result must be in the network store
 * before followQueueFlushes is called, as the call after it unsubscribes at once: only the look
 * taken at the start can tell staff.
 */
import { useNetworkStore } from "@/lib/network";
import { createKitchenCore } from "./kitchen-core";
import { followQueueFlushes } from "./queue-flush";
import type { QueueLoader } from "./queue-loader";

test("staff read which orders the platform has refused, each once", () => {
  const showToast = jest.fn();
  useNetworkStore.setState({
    lastQueueFlush: {
      flushed: 0,
      failed: [
        { type: "accept", orderNumber: "TZ-7" },
        { type: "accept", orderNumber: "TZ-9" },
        { type: "preparing", orderNumber: "TZ-7" },
      ],
    },
  });
  const loader = { loadKitchenQueue: jest.fn() } as unknown as QueueLoader;
  followQueueFlushes(createKitchenCore(showToast), loader)();
  // The title counts actions, 3, while the body names each order once, though TZ-7 failed twice.
  // With flushed at 0 there is no success toast.
  expect(showToast.mock.calls).toEqual([
    [
      {
        tone: "danger",
        title: "3 queued kitchen actions could not sync. Check the orders and try again.",
        body: "#TZ-7, #TZ-9",
      },
    ],
  ]);
});
