import type { NotificationResponse } from "expo-notifications";
import { currentRestaurantAccountOwner, GUEST_RESTAURANT_OWNER } from "@/lib/account/account-owner";
import { useSessionStore } from "@/lib/account/session";
import { inTurn } from "@/lib/in-turn";
import { pushDevice } from "@/lib/push/push-device";
import { readPersisted, writePersisted } from "@/lib/storage/persisted-text";
import { onNotificationBoundarySafe } from "./boundary";
import { type Navigate, openAddress } from "./navigate";
import { notificationData, notificationOwnership } from "./notification-data";
import { routeNotification } from "./routing";

/** A tap and the account that was signed in when it came. */
type Tap = { response: NotificationResponse; owner: string };

const MAX_HANDLED = 32;
const LAST_LAUNCH = "tamzo_restaurant_launch_tap";

let isAttached = false;

/**
 * Follows taps on notifications, the one that launched the app included. A tap that can't be
 * followed yet waits for a change of session or for the boundary between accounts.
 */
export function attachPushResponseHandler(navigate: Navigate = openAddress): () => void {
  if (isAttached) return () => {};
  isAttached = true;
  let isDetached = false;
  const deferred = new Map<string, Tap>();
  const handled = new Set<string>();
  const followInTurn = inTurn();

  const follow = async (tap: Tap) => {
    if (isDetached) return;
    if (tap.owner === GUEST_RESTAURANT_OWNER) {
      forgetTap(tap.response);
      return;
    }
    const key = tapKey(tap);
    if (handled.has(key)) return;
    if ((await openTap(tap, navigate)) === "defer") {
      deferred.set(key, tap);
      return;
    }
    deferred.delete(key);
    handled.add(key);
    const [oldest] = handled;
    if (oldest !== undefined && handled.size > MAX_HANDLED) handled.delete(oldest);
    forgetTap(tap.response);
  };
  const queue = (tap: Tap) => {
    followInTurn(() => follow(tap)).catch(() => {});
  };
  const queueNew = (response: NotificationResponse) =>
    queue({ response, owner: currentRestaurantAccountOwner() });
  const queueDeferred = () => {
    for (const tap of deferred.values()) queue(tap);
  };

  const taps = pushDevice.onTap(queueNew);
  const leaveSession = useSessionStore.subscribe(queueDeferred);
  const leaveBoundary = onNotificationBoundarySafe(queueDeferred);
  const launchedBy = lastTap();
  if (launchedBy) {
    const key = tapKey({ response: launchedBy, owner: currentRestaurantAccountOwner() });
    void followInTurn(async () => {
      if (await hasLaunchedBefore(key)) handled.add(key);
    });
    queueNew(launchedBy);
  }

  return () => {
    if (isDetached) return;
    isDetached = true;
    isAttached = false;
    taps.remove();
    leaveSession();
    leaveBoundary();
  };
}

/**
 * An app that the system has closed to save memory is started anew with the tap that first started
 * it: a day later staff would be sent to yesterday's order.
 */
async function hasLaunchedBefore(key: string): Promise<boolean> {
  if ((await readPersisted(LAST_LAUNCH)) === key) return true;
  await writePersisted(LAST_LAUNCH, key);
  return false;
}

async function openTap(
  { response, owner }: Tap,
  navigate: Navigate,
): Promise<"handled" | "discard" | "defer"> {
  if (currentRestaurantAccountOwner() !== owner) return "discard";
  const data = notificationData(response.notification);
  const ownership = notificationOwnership(data);
  if (ownership !== "match") return ownership === "defer" ? "defer" : "discard";
  const address = routeNotification(data);
  if (address === null) return "discard";
  try {
    await navigate(address);
    return "handled";
  } catch {
    return "defer";
  }
}

const tapKey = ({ owner, response }: Tap) => `${owner}:${tapId(response)}`;

function tapId({ notification, actionIdentifier }: NotificationResponse): string {
  return `${notification.request.identifier}:${actionIdentifier}`;
}

function lastTap(): NotificationResponse | null {
  try {
    return pushDevice.getLastTap();
  } catch {
    return null;
  }
}

/** The phone would hand the tap out again; a newer one stays. */
function forgetTap(response: NotificationResponse): void {
  const last = lastTap();
  if (!last || tapId(last) !== tapId(response)) return;
  try {
    pushDevice.forgetLastTap();
  } catch {
    // The handled taps are remembered here as well.
  }
}
