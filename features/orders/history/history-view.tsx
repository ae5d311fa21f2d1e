import { SignedOutScreen } from "@/features/auth/signed-out-screen";
import { useSessionStore } from "@/lib/account/session";
import { useBranchKey } from "@/lib/branch/use-branch-key";
import { OrderHistoryPage } from "./order-history-page";

export function HistoryView() {
  const tenantId = useSessionStore(({ session }) => session?.tenantId);
  const branchKey = useBranchKey();
  if (!tenantId) return <SignedOutScreen />;
  // No order, search or period may outlast the restaurant or the branch that it belongs to.
  return <OrderHistoryPage key={branchKey} tenantId={tenantId} />;
}
