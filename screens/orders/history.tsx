/*
 * Shows HistoryView at /orders/history, apart from the live queue in the tab.
 */
import { HistoryView } from "@/features/orders/history/history-view";

export default function OrderHistoryScreen() {
  return <HistoryView />;
}
