import { QueueView } from "@/features/ops/queue/queue-view";

export default function OrdersScreen() {
  return <QueueView />;
}
