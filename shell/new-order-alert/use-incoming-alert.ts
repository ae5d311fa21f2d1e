import type { RestaurantOrder } from "@tamzo/api-client";
import { suitePersistedKey } from "@tamzo/suite-ui/persisted-key";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { acceptDeadline, remainingMs } from "@/features/ops/order-model";
import { readPersisted, writePersisted } from "@/lib/persisted-session";
import { type AlertState, chooseAlert, dismissAlert } from "./alert-choice";

/** So that the order's last second has passed when the alert goes. */
const DISMISS_MARGIN_MS = 50;

const storageKey = (tenantId: string) =>
  suitePersistedKey("tamzo_restaurant_seen_placed", tenantId || "unknown");

function readSeen(text: string | null): ReadonlySet<string> {
  try {
    const list: unknown = JSON.parse(text ?? "[]");
    return new Set(Array.isArray(list) ? list.filter((each) => typeof each === "string") : []);
  } catch {
    return new Set();
  }
}

/** The one new order that takes over the screen, for one tenant: another one mounts its own. */
export function useIncomingAlert(tenantId: string, incoming: RestaurantOrder[]) {
  // Nothing rings before the orders seen earlier are known.
  const [alert, setAlert] = useState<AlertState | null>(null);
  const saved = useRef<ReadonlySet<string>>(null);

  useEffect(() => {
    let current = true;
    void readPersisted(storageKey(tenantId)).then((text) => {
      if (!current) return;
      saved.current = readSeen(text);
      setAlert({ seen: saved.current, order: null });
    });
    return () => {
      current = false;
    };
  }, [tenantId]);

  useEffect(() => {
    if (alert) setAlert(chooseAlert(alert, incoming));
  }, [alert, incoming]);

  const seen = alert?.seen;
  useEffect(() => {
    if (!seen || seen === saved.current) return;
    saved.current = seen;
    void writePersisted(storageKey(tenantId), JSON.stringify([...seen]));
  }, [seen, tenantId]);

  const alertOrder = alert?.order ?? null;
  const dismiss = (orderNumber: string) =>
    setAlert((state) => state && dismissAlert(state, orderNumber, incoming));

  const closeWindow = useEffectEvent(dismiss);
  useEffect(() => {
    if (!alertOrder) return;
    const timer = setTimeout(
      () => closeWindow(alertOrder.orderNumber),
      remainingMs(acceptDeadline(alertOrder)) + DISMISS_MARGIN_MS,
    );
    return () => clearTimeout(timer);
  }, [alertOrder]);

  return { alertOrder, dismiss };
}
