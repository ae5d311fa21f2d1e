import { HistoryView } from "@/features/ops/history/history-view";

export default function OrderHistoryScreen() {
  return <HistoryView />;
}
