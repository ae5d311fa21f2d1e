import { useState } from "react";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";

/**
 * Names the branch that staff work on: a view that has this as its key starts over with another, so
 * that no edit of one branch reaches the next. While none is chosen the first counts, so a view
 * keeps what was typed in it when the first is chosen late.
 */
export function useBranchKey(): string {
  const tenantId = useSessionStore(({ session }) => session?.tenantId);
  const branch = usePrefsStore(({ hydrated, isUnreadable, selectedBranchId }) =>
    hydrated && !isUnreadable && selectedBranchId === null ? "first" : selectedBranchId,
  );
  const name = `${tenantId}/${branch}`;
  const [held, setHeld] = useState({ name, key: name });
  if (name !== held.name) {
    setHeld({ name, key: held.name === `${tenantId}/first` ? held.key : name });
  }
  return held.key;
}
