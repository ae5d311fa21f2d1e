import type { JsonObject } from "../json";

/** The delivery of an order, as the server sends it. */
export type DispatchJob = JsonObject & {
  jobNumber?: string;
  orderNumber?: string;
  /** One of `DISPATCH_JOB_STATUS`, in any letter case. */
  status?: string;
  courierId?: string;
  updatedAt?: string;
};
