import type { StoreRequestOptions } from "../http/store-http";

/** Runs a call as a session that is no longer, or not yet, the signed-in one. */
export type RunAs = Pick<StoreRequestOptions, "sessionOverride">;
