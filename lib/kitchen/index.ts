export { useIncomingBadgeStore } from "./incoming-badge";
export { KitchenProvider, useKitchenContext, useOptionalKitchen } from "./kitchen-provider";
export {
  CAPACITY_PAUSE_THRESHOLD,
  inferPauseKind,
  type PauseKind,
  type PauseRecord,
  readPauseRecord,
  remainingPauseMinutes,
  writePauseRecord,
} from "./pause-record";
export type { KitchenErrors } from "./state";
export type { KitchenState } from "./use-kitchen";
