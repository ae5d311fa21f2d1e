import { SignedOutScreen } from "@/features/auth/signed-out-screen";
import { useKitchenContext } from "@/lib/kitchen";
import { LiveDashboard } from "./live-dashboard";

export function DashboardView() {
  const { session } = useKitchenContext();
  // Another restaurant begins anew: neither an open question nor a rating may outlast it.
  return session ? <LiveDashboard key={session.tenantId} /> : <SignedOutScreen />;
}
