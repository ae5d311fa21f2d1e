/*
 * Shows QueueView in the tab that carries the badge for incoming orders.
 */
import { QueueView } from "@/features/orders/queue/queue-view";

export default function OrdersScreen() {
  return <QueueView />;
}
