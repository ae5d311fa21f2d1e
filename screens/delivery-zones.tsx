/*
 * Shows DeliveryZonesView at /delivery-zones, with no props to pass on.
 */
import { DeliveryZonesView } from "@/features/delivery-zones/delivery-zones-view";

export default function DeliveryZonesScreen() {
  return <DeliveryZonesView />;
}
