/** "now" when staff act on an order whose earlier action still waits; "soon" for the rest. */
export type FlushWish = "now" | "soon";

let handler: (wish: FlushWish) => void = () => {};

/** Whoever knows the connection decides when stored actions are sent. */
export function setFlushWishHandler(next: typeof handler): void {
  handler = next;
}

export const askForFlush = (wish: FlushWish) => handler(wish);
