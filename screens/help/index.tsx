import { RestaurantHelpScreen } from "@/features/help/help-screen";

export default function HelpRoute() {
  return <RestaurantHelpScreen />;
}
