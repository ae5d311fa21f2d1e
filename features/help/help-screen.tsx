import { useLocalSearchParams } from "expo-router";
import { useState } from "react";
import { firstParam } from "@/navigation/first-param";
import { HelpPage } from "./help-page";

export function RestaurantHelpScreen() {
  const params = useLocalSearchParams<{ orderNumber?: string | string[] }>();
  const asked = firstParam(params.orderNumber).trim();
  // The way back from an answer or the chat names no order, but the report of it goes on.
  const [orderNumber, setOrderNumber] = useState(asked);
  if (asked && asked !== orderNumber) setOrderNumber(asked);
  // Another order is another report.
  return <HelpPage key={orderNumber} openedFor={orderNumber} />;
}
