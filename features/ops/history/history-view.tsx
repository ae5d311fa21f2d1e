import { LoginScreen } from "@/features/auth/login-screen";
import { useSessionStore } from "@/lib/session";
import { OrderHistoryPage } from "./order-history-page";

export function HistoryView() {
  const tenantId = useSessionStore(({ session }) => session?.tenantId);
  // Another restaurant's staff begin anew: no order, search or period may outlast the account.
  return tenantId ? <OrderHistoryPage key={tenantId} tenantId={tenantId} /> : <LoginScreen />;
}
