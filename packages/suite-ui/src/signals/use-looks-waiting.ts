import { useLasting } from "./use-lasting";

/** Most of what a control waits for is over by then: it would only flicker. */
const SHOWN_AFTER_MS = 700;

/** Whether a control that takes no presses for a moment has to show it by now. */
export const useLooksWaiting = (isWaiting: boolean) => useLasting(isWaiting, SHOWN_AFTER_MS);
