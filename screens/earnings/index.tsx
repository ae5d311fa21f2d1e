/*
 * Shows EarningsScreen at /earnings, the folder's own address.
 */
import { EarningsScreen } from "@/features/earnings/overview/earnings-screen";

export default function EarningsRoute() {
  return <EarningsScreen />;
}
