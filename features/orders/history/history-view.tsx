import { LoginScreen } from "@/features/auth/login-screen";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { OrderHistoryPage } from "./order-history-page";

export function HistoryView() {
  const tenantId = useSessionStore(({ session }) => session?.tenantId);
  const branchId = usePrefsStore((prefs) => prefs.selectedBranchId);
  if (!tenantId) return <LoginScreen />;
  // No order, search or period may outlast the restaurant or the branch that it belongs to.
  return <OrderHistoryPage key={`${tenantId}/${branchId}`} tenantId={tenantId} />;
}
