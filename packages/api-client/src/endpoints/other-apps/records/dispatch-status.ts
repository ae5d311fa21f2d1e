export const DISPATCH_JOB_STATUS = {
  CREATED: "CREATED",
  OFFERED: "OFFERED",
  ACCEPTED: "ACCEPTED",
  AT_PICKUP: "AT_PICKUP",
  PICKED_UP: "PICKED_UP",
  IN_TRANSIT: "IN_TRANSIT",
  AT_DROPOFF: "AT_DROPOFF",
  DELIVERED: "DELIVERED",
  FAILED: "FAILED",
  CANCELLED: "CANCELLED",
  RETURNED: "RETURNED",
  NO_COURIER: "NO_COURIER",
} as const;

export type DispatchJobStatus = keyof typeof DISPATCH_JOB_STATUS;

const NEXT_STATUSES: Record<DispatchJobStatus, readonly DispatchJobStatus[]> = {
  CREATED: ["OFFERED", "CANCELLED"],
  OFFERED: ["ACCEPTED", "CANCELLED", "NO_COURIER"],
  NO_COURIER: ["OFFERED", "CANCELLED"],
  ACCEPTED: ["AT_PICKUP", "CANCELLED"],
  AT_PICKUP: ["PICKED_UP", "FAILED", "CANCELLED"],
  PICKED_UP: ["IN_TRANSIT", "FAILED"],
  IN_TRANSIT: ["AT_DROPOFF", "FAILED"],
  AT_DROPOFF: ["DELIVERED", "FAILED", "RETURNED"],
  DELIVERED: [],
  FAILED: ["RETURNED"],
  CANCELLED: [],
  RETURNED: [],
};

/** Where a delivery rests: some of these may still move on, as when a job is offered again. */
const TERMINAL_STATUSES = ["DELIVERED", "FAILED", "CANCELLED", "RETURNED", "NO_COURIER"];

/** What the courier's one button does next. */
const COURIER_FLOW = new Map<string, DispatchJobStatus>([
  ["ACCEPTED", "AT_PICKUP"],
  ["AT_PICKUP", "PICKED_UP"],
  ["PICKED_UP", "IN_TRANSIT"],
  ["IN_TRANSIT", "AT_DROPOFF"],
  ["AT_DROPOFF", "DELIVERED"],
]);

const COURIER_ACTION_KEYS = new Map([
  ["AT_PICKUP", "courier.navigatePickup"],
  ["PICKED_UP", "courier.confirmPickup"],
  ["IN_TRANSIT", "courier.inTransit"],
  ["AT_DROPOFF", "courier.deliver"],
  ["DELIVERED", "courier.deliver"],
]);

export function nextDispatchStatuses(status: string): DispatchJobStatus[] {
  const from = status.toUpperCase();
  return Object.hasOwn(NEXT_STATUSES, from) ? [...NEXT_STATUSES[from as DispatchJobStatus]] : [];
}

export function canDispatchTransition(from: string, to: string): boolean {
  return nextDispatchStatuses(from).some((status) => status === to.toUpperCase());
}

export function isTerminalDispatchStatus(status: string): boolean {
  return TERMINAL_STATUSES.includes(status.toUpperCase());
}

export function courierFlowAction(status: string): DispatchJobStatus | undefined {
  return COURIER_FLOW.get(status.toUpperCase());
}

/** The message key of the button that sets `nextStatus`. */
export function courierFlowActionKey(nextStatus: string | null | undefined): string | undefined {
  return COURIER_ACTION_KEYS.get(nextStatus ?? "");
}

/** Payouts have no id of their own. */
export function courierPayoutId(payout: {
  periodStart?: string;
  periodEnd?: string;
  currency?: string;
}): string {
  return [payout.periodStart, payout.periodEnd, payout.currency].join("|");
}
