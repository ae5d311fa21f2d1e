/** The server knows more statuses than these, so a record's `status` is free text. */
export const RESTAURANT_ORDER_STATUS = {
  PLACED: "PLACED",
  ACCEPTED: "ACCEPTED",
  REJECTED: "REJECTED",
  PREPARING: "PREPARING",
  READY_FOR_DISPATCH: "READY_FOR_DISPATCH",
  READY_FOR_PICKUP: "READY_FOR_PICKUP",
  COMPLETED: "COMPLETED",
  CANCELLED: "CANCELLED",
} as const;
