import type { AuthSession } from "@tamzo/api-client";
import { useSuiteAppActive, useSuiteToast } from "@tamzo/suite-ui/signals";
import { usePathname } from "expo-router";
import { useEffect, useState } from "react";
import { useStore } from "zustand";
import { useShallow } from "zustand/react/shallow";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { useNetworkStore } from "@/lib/network";
import { useIncomingBadgeStore } from "./incoming-badge";
import { createKitchenEngine, type KitchenEngine } from "./kitchen-engine";
import type { KitchenData } from "./state";

export type KitchenState = KitchenData &
  KitchenEngine["operations"] & { session: AuthSession | null; online: boolean };

const everything = (data: KitchenData) => data;

/** Runs the app's one kitchen, and ties it to the screen, the account and the connection. */
export function useKitchen(): KitchenState {
  const toast = useSuiteToast();
  const [engine] = useState(() => createKitchenEngine(toast.show));
  // A load without news draws nothing.
  const data = useStore(engine.store, useShallow(everything));

  const active = useSuiteAppActive();
  const path = usePathname();
  const session = useSessionStore((store) => store.session);
  const branchId = usePrefsStore((store) => store.selectedBranchId);
  const online = useNetworkStore((store) => store.phase !== "offline");
  useEffect(() => {
    engine.follow({ active, path, session, branchId, online });
  }, [engine, active, path, session, branchId, online]);
  useEffect(() => engine.stop, [engine]);

  useEffect(() => engine.followQueueFlushes(), [engine]);

  const incomingCount = data.incoming.length;
  useEffect(() => useIncomingBadgeStore.getState().setCount(incomingCount), [incomingCount]);

  return { ...data, ...engine.operations, session, online };
}
