import { apiPath } from "../../../http/api-path";
import { currentSession, type StoreHost } from "../../../http/host";
import type { JsonObject } from "../../../json";
import { type AuthSession, sameAuthPrincipal } from "../../../session";
import { followEvents } from "./follow-events";

type OnEvent = (event: JsonObject) => void;

export function dispatchStreamMembers(host: StoreHost) {
  /** Follows the delivery of one order until the returned function is called. */
  function streamDispatchTracking(orderNumber: string, onEvent: OnEvent): () => void {
    const path = apiPath`/api/v1/dispatch/tracking/${orderNumber}/stream`;
    if (!orderNumber || typeof path !== "string") return () => {};
    return followEvents(host, {
      path,
      session: () => currentSession(host),
      waitsForSession: true,
      onEvent: (event) => {
        if (isAboutAnOrder(event)) onEvent(event);
      },
    });
  }

  /** Follows the signed-in courier's board. It ends for good once another account signs in. */
  function streamCourierDispatch(
    onEvent: OnEvent,
    { sessionOverride }: { sessionOverride?: AuthSession } = {},
  ): () => void {
    const courier = sessionOverride ?? currentSession(host);
    return followEvents(host, {
      path: "/api/v1/dispatch/streams/courier",
      session: () => {
        const session = host.isBrowser() ? host.getSession() : courier;
        return courier?.accessToken && sameAuthPrincipal(session, courier) ? session : undefined;
      },
      waitsForSession: false,
      onEvent: (event) => {
        if (isAboutAJob(event)) onEvent(event);
      },
    });
  }

  return { streamDispatchTracking, streamCourierDispatch };
}

/** Signs of life carry a time, and subscriptions a channel, but neither names an order. */
function isAboutAnOrder({ ts, channel, orderNumber, status }: JsonObject): boolean {
  const isSignOfLife = ts != null && orderNumber == null && status == null;
  const isSubscription = channel != null && orderNumber == null;
  return !isSignOfLife && !isSubscription;
}

function isAboutAJob({ ts, jobNumber, status }: JsonObject): boolean {
  return ts == null || jobNumber != null || status != null;
}
