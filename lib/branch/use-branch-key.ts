import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";

/**
 * Names the branch that staff work on: a view that has this as its key starts over with another, so
 * that no edit of one branch reaches the next.
 */
export function useBranchKey(): string {
  const tenantId = useSessionStore(({ session }) => session?.tenantId);
  const branchId = usePrefsStore((prefs) => prefs.selectedBranchId);
  return `${tenantId}/${branchId}`;
}
