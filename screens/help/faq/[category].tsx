import { RestaurantFaqScreen } from "@/features/help/faq-screen";

export default function FaqRoute() {
  return <RestaurantFaqScreen />;
}
