import { asJsonObject, type DispatchJob, type RestaurantOrder } from "@tamzo/api-client";
import { readText } from "@/lib/json";

/**
 * Lays the state of each delivery job over its order. An order that already shows it, or has no
 * job, stays the same record, so that its card is not drawn again.
 */
export function applyDispatchJobs(
  orders: RestaurantOrder[],
  jobs: DispatchJob[],
): RestaurantOrder[] {
  const changes = new Map<string, JobState>();
  for (const job of jobs) {
    const orderNumber = readText(job.orderNumber);
    const status = readText(job.status);
    if (orderNumber && status) changes.set(orderNumber, jobState(job, status));
  }
  if (changes.size === 0) return orders;
  return orders.map((order) => {
    const change = changes.get(order.orderNumber);
    return change ? withJobState(order, change) : order;
  });
}

type JobState = {
  status: string;
  jobStatus: string;
  jobNumber: string;
  updatedAt?: string;
  courierId?: string;
};

function jobState(job: DispatchJob, status: string): JobState {
  const state: JobState = { status, jobStatus: status, jobNumber: readText(job.jobNumber) };
  const updatedAt = readText(job.updatedAt);
  const courierId = readText(job.courierId);
  if (updatedAt) state.updatedAt = updatedAt;
  if (courierId) state.courierId = courierId;
  return state;
}

function withJobState(order: RestaurantOrder, state: JobState): RestaurantOrder {
  const tracking = asJsonObject(order.deliveryTracking);
  const shown = Object.entries(state).every(([key, value]) => tracking?.[key] === value);
  return shown ? order : { ...order, deliveryTracking: { ...tracking, ...state } };
}
