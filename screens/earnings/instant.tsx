/*
 * Shows InstantPayoutScreen at /earnings/instant, within the earnings stack.
 */
import { InstantPayoutScreen } from "@/features/earnings/instant/instant-payout-screen";

export default function InstantPayoutRoute() {
  return <InstantPayoutScreen />;
}
