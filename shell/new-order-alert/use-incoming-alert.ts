import { suitePersistedKey } from "@tamzo/suite-ui/persisted-key";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useByTheClock } from "@/kit/use-by-the-clock";
import type { KitchenState } from "@/lib/kitchen";
import { acceptDeadline, remainingMs } from "@/lib/order-model";
import { isServerTimeKnown } from "@/lib/server-clock";
import { readPersisted, writePersisted } from "@/lib/storage/persisted-text";
import { type AlertSituation, type AlertState, chooseAlert, seenToKeep } from "./alert-choice";

/** So that the order's last second has passed when the alert goes. */
const DISMISS_MARGIN_MS = 50;

const seenStorageKey = (tenantId: string) =>
  suitePersistedKey("tamzo_restaurant_seen_placed", tenantId || "unknown");

function readSeen(text: string | null): ReadonlySet<string> {
  try {
    const list: unknown = JSON.parse(text ?? "[]");
    return new Set(Array.isArray(list) ? list.filter((each) => typeof each === "string") : []);
  } catch {
    return new Set();
  }
}

const markSeen = (orderNumber: string) => (alert: AlertState | null) =>
  alert && { ...alert, seen: new Set([...alert.seen, orderNumber]) };

/** The one new order that takes over the screen, for one tenant: another one mounts its own. */
export function useIncomingAlert(
  tenantId: string,
  kitchen: AlertSituation & Pick<KitchenState, "isBranchPending">,
) {
  // Nothing rings before the orders seen earlier are known.
  const [alert, setAlert] = useState<AlertState | null>(null);
  const stored = useRef<ReadonlySet<string>>(undefined);
  // After a jump of the device's clock the choice is made anew as soon as the time is known again.
  useByTheClock(isServerTimeKnown);

  useEffect(() => {
    let current = true;
    void readPersisted(seenStorageKey(tenantId)).then((text) => {
      if (!current) return;
      const seen = readSeen(text);
      stored.current = seen;
      setAlert({ seen, order: null, givenBack: [] });
    });
    return () => {
      current = false;
    };
  }, [tenantId]);

  // While drawing, so that the alert goes from one order to the next without closing in between.
  // At a first sign-in the orders of other branches come before this device's own is known.
  const chosen = alert && (kitchen.isBranchPending ? alert : chooseAlert(alert, kitchen));
  if (chosen !== alert) setAlert(chosen);

  const remember = useEffectEvent((seen: ReadonlySet<string>) => {
    void writePersisted(
      seenStorageKey(tenantId),
      JSON.stringify(seenToKeep(seen, kitchen.incoming)),
    );
  });
  const seen = alert?.seen;
  useEffect(() => {
    if (!seen || seen === stored.current) return;
    stored.current = seen;
    remember(seen);
  }, [seen]);

  const alertOrder = alert?.order ?? null;
  useEffect(() => {
    if (!alertOrder) return;
    const timer = setTimeout(
      () => setAlert(markSeen(alertOrder.orderNumber)),
      remainingMs(acceptDeadline(alertOrder)) + DISMISS_MARGIN_MS,
    );
    return () => clearTimeout(timer);
  }, [alertOrder]);

  return { alertOrder, dismiss: (orderNumber: string) => setAlert(markSeen(orderNumber)) };
}
