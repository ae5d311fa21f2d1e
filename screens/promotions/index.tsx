import { PromotionsScreen } from "@/features/promotions/promotions-screen";

export default function PromotionsRoute() {
  return <PromotionsScreen />;
}
