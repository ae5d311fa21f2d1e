import type { JsonValue } from "../json";
import type { AuthSession } from "../session";
import type { ApiPath } from "./api-path";
import type { StoreHost } from "./host";

/** What an endpoint may choose for its call; everything else is the pipeline's own business. */
export type StoreRequestOptions = {
  tenantId?: string | null;
  /** Sends no session, and no tenant unless `tenantId` names one. */
  anonymous?: boolean;
  /** Runs the call as this session; null as nobody; absent as whoever is signed in. */
  sessionOverride?: AuthSession | null;
  /** For a call that is no GET but changes nothing on the server. */
  readOnly?: boolean;
  /** For a call that is no GET but may be shared and cached like one. */
  coalesce?: boolean;
  /** False for a call that the platform takes without a content type. */
  json?: boolean;
  headers?: Record<string, string>;
  signal?: AbortSignal;
  cache?: RequestCache;
  /** What an HTTP client on a server may do with the answer; a phone's takes no notice. */
  next?: { revalidate: number };
};

/** The road of every JSON call. A body is sent as the JSON text of its value, if it has one. */
export type StoreHttp = {
  host: StoreHost;
  get<Answer = JsonValue>(path: ApiPath, options?: StoreRequestOptions): Promise<Answer>;
  post<Answer = JsonValue>(
    path: ApiPath,
    body?: unknown,
    options?: StoreRequestOptions,
  ): Promise<Answer>;
  put<Answer = JsonValue>(
    path: ApiPath,
    body?: unknown,
    options?: StoreRequestOptions,
  ): Promise<Answer>;
  patch<Answer = JsonValue>(
    path: ApiPath,
    body?: unknown,
    options?: StoreRequestOptions,
  ): Promise<Answer>;
  delete<Answer = JsonValue>(
    path: ApiPath,
    body?: unknown,
    options?: StoreRequestOptions,
  ): Promise<Answer>;
};
