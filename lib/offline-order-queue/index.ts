export { flushOrderQueue, type QueueFlushResult } from "./flush-order-queue";
export { type FlushWish, setFlushWishHandler } from "./flush-wish";
export {
  effectOf,
  type OrderActionType,
  type QueuedOrderAction,
  sendOrderAction,
} from "./order-action";
export { enqueueOrderAction, runOrderAction } from "./run-order-action";
export { readStoredActions } from "./stored-actions";
