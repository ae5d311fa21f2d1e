/*
 * Shows OfflineView at /offline, which ConnectivityGate leaves once the connection is back.
 */
import { OfflineView } from "@/shell/connectivity/offline-view";

export default function OfflineRoute() {
  return <OfflineView />;
}
