import { useLasting } from "@tamzo/suite-ui";
import type { KitchenState } from "@/lib/kitchen";

/** A stream that ends in good order is back sooner than this. */
const DELAYED_AFTER_MS = 3000;

/** Whether live updates have been away for a while. */
export const useDelayedUpdates = ({
  online,
  liveStreamDegraded,
}: Pick<KitchenState, "online" | "liveStreamDegraded">) =>
  useLasting(online && liveStreamDegraded, DELAYED_AFTER_MS);
