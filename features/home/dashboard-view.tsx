import { useIsFocused } from "expo-router";
import { LoginScreen } from "@/features/auth/login-screen";
import { ClockRunsContext } from "@/kit/use-by-the-clock";
import { useKitchenContext } from "@/lib/kitchen";
import { LiveDashboard } from "./live-dashboard";

export function DashboardView() {
  const { session } = useKitchenContext();
  const isInFront = useIsFocused();
  if (!session) return <LoginScreen />;
  return (
    <ClockRunsContext value={isInFront}>
      {/* Another restaurant begins anew: neither an open question nor a rating may outlast it. */}
      <LiveDashboard key={session.tenantId} />
    </ClockRunsContext>
  );
}
