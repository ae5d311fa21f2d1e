/*
 * Shows DisconnectScreen at /earnings/disconnect, within the earnings stack.
 */
import { DisconnectScreen } from "@/features/earnings/setup/disconnect-screen";

export default function DisconnectPayoutRoute() {
  return <DisconnectScreen />;
}
