import { OfflineView } from "@/features/ops/detail/offline-view";

export default function OfflineRoute() {
  return <OfflineView />;
}
