import { EarningsView } from "@/features/earnings/overview/earnings-view";

export default function EarningsRoute() {
  return <EarningsView />;
}
