/** In the order shown; the first is preselected. `apiValue` is what the platform is told. */
export const REJECT_REASONS = [
  { key: "unavailable", apiValue: "Unavailable" },
  { key: "tooBusy", apiValue: "Too busy" },
  { key: "closingSoon", apiValue: "Closing soon" },
  { key: "outOfStock", apiValue: "Item out of stock" },
] as const;

export type RejectReason = (typeof REJECT_REASONS)[number];
