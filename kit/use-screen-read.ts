import { useSuiteAppActive } from "@tamzo/suite-ui";
import { useIsFocused } from "expo-router";
import { useEffect, useEffectEvent } from "react";
import { canReadPrivateRestaurantData, useSessionStore } from "@/lib/account/session";
import { type ReadAnswer, useNewestRead } from "./use-newest-read";
import { useOnReconnection } from "./use-on-reconnection";

/** Why a screen reads: what it draws meanwhile depends on it. */
export type ScreenReadKind =
  /** Nothing is held yet. */
  | "opening"
  /** The screen came to the front again, or what it reads for has changed. */
  | "returning"
  | "pulling"
  | "retrying"
  | "extending"
  | "silent";

type Options = {
  /** What the answer is for, such as a filter; another value reads anew. */
  about?: unknown;
  /** Reads again when staff come back from another app, too. */
  alsoFromOutside?: boolean;
  /** Reads when the screen opens, and not each time it comes to the front again. */
  onlyOnOpening?: boolean;
};

/**
 * What a screen shows of the platform, read each time it comes to the front while staff are signed
 * in, and once a lost connection is back. An answer that comes after the screen was left, or after
 * a newer read, is dropped.
 */
export function useScreenRead<Data extends object>(
  read: (kind: ScreenReadKind, isWanted: () => boolean) => Promise<ReadAnswer<Data>>,
  { about, alsoFromOutside = false, onlyOnOpening = false }: Options = {},
) {
  const newest = useNewestRead<Data, ScreenReadKind>();
  const load = (kind: ScreenReadKind) => newest.load(kind, (isWanted) => read(kind, isWanted));

  const isFocused = useIsFocused() || onlyOnOpening;
  const isActive = useSuiteAppActive() || !alsoFromOutside;
  // A browser opens an address before the stored session has been read.
  const isSignedIn = useSessionStore(({ hydrated, session }) =>
    canReadPrivateRestaurantData(hydrated, session),
  );
  const isRead = isFocused && isActive && isSignedIn;
  const loadAnew = () => load(newest.data ? "returning" : "opening");
  const loadInFront = useEffectEvent(loadAnew);
  const dropBehind = useEffectEvent(newest.drop);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another subject reads anew.
  useEffect(() => {
    if (!isRead) return;
    void loadInFront();
    return () => dropBehind();
  }, [isRead, about]);
  // Also what brought something: one answer may tell of several reads, of which some failed.
  useOnReconnection(() => {
    if (isRead) void loadAnew();
  });

  return { ...newest, load };
}
