/*
 * Shows one order and reports its changes to the kitchen context through `noteOrder`.
 */
import { OrderDetailView } from "@/features/orders/detail/order-detail-view";
import { useKitchenContext } from "@/lib/kitchen";

export default function OrderDetailScreen() {
  const { noteOrder } = useKitchenContext();
  return <OrderDetailView onOrderChanged={noteOrder} />;
}
