import { useLocalSearchParams } from "expo-router";
import { firstParam } from "@/navigation/first-param";
import { HelpPage } from "./help-page";

export function RestaurantHelpScreen() {
  const params = useLocalSearchParams<{ orderNumber?: string | string[] }>();
  const orderNumber = firstParam(params.orderNumber).trim();
  // Another order is another report.
  return <HelpPage key={orderNumber} orderNumber={orderNumber} />;
}
