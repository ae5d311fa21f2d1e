import { useLasting } from "./use-lasting";

const SLIP_MS = 400;

/**
 * Whether a question has been open long enough to be answered. It may come up under the finger that
 * asked for it, with its button in the same place: the second tap of two is no answer.
 */
export const useIsAnswerable = (isOpen = true) => useLasting(isOpen, SLIP_MS);
