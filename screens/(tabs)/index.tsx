import { Redirect } from "expo-router";
import { routes } from "@/navigation/routes";

/** Staff begin at their orders. */
export default function DashboardScreen() {
  return <Redirect href={routes.orders} />;
}
