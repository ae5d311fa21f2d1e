/*
 * Shows DashboardView in the tab named index, the first in the bar.
 */
import { DashboardView } from "@/features/home/dashboard-view";

export default function DashboardScreen() {
  return <DashboardView />;
}
