/*
 * Shows ConnectSetupScreen; the address says /earnings/setup, not "connect".
 */
import { ConnectSetupScreen } from "@/features/earnings/setup/connect-setup-screen";

export default function EarningsSetupRoute() {
  return <ConnectSetupScreen />;
}
