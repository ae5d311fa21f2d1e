import type { AuthSession } from "@tamzo/api-client";
import { useSuiteAppActive, useSuiteToast } from "@tamzo/suite-ui/signals";
import { usePathname } from "expo-router";
import { useEffect, useState } from "react";
import { useStore } from "zustand";
import { useShallow } from "zustand/react/shallow";
import { restaurantAccountOwner } from "@/lib/account/account-owner";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { useNetworkStore } from "@/lib/network";
import { useIncomingBadgeStore } from "./incoming-badge";
import { createKitchenEngine, type KitchenEngine } from "./kitchen-engine";
import type { KitchenData } from "./state";

export type KitchenState = KitchenData & KitchenEngine["operations"] & { online: boolean };

/** How long the kitchen waits for the branch that staff have chosen. */
const PREFERENCES_MS = 1000;

const everything = (data: KitchenData) => data;

/** Runs the app's one kitchen, and ties it to the screen, the account and the connection. */
export function useKitchen(): KitchenState {
  const toast = useSuiteToast();
  const [engine] = useState(() => createKitchenEngine(toast.show));
  // A load without news draws nothing.
  const data = useStore(engine.store, useShallow(everything));

  const active = useSuiteAppActive();
  const path = usePathname();
  const account = useSessionStore((store) => store.session);
  const session = useIsBranchRead(account) ? account : null;
  const branchId = usePrefsStore((store) => store.selectedBranchId);
  const online = useNetworkStore((store) => store.phase !== "offline");
  useEffect(() => {
    engine.follow({ active, path, session, branchId, online });
  }, [engine, active, path, session, branchId, online]);
  useEffect(() => engine.stop, [engine]);

  useEffect(() => engine.followQueueFlushes(), [engine]);

  const incomingCount = data.incoming.length;
  useEffect(() => useIncomingBadgeStore.getState().setCount(incomingCount), [incomingCount]);

  return { ...data, ...engine.operations, online };
}

/** Begun before, the kitchen would read the orders of all branches, and then everything again. */
function useIsBranchRead(session: AuthSession | null): boolean {
  const owner = restaurantAccountOwner(session);
  const isRead = usePrefsStore((prefs) => prefs.hydrated && prefs.owner === owner);
  const [isOverdue, setOverdue] = useState(false);
  useEffect(() => {
    if (isRead) return;
    // A storage that hangs must hold back no order.
    const timer = setTimeout(() => setOverdue(true), PREFERENCES_MS);
    return () => {
      clearTimeout(timer);
      setOverdue(false);
    };
  }, [isRead]);
  return isRead || isOverdue;
}
