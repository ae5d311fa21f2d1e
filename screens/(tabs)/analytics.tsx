/*
 * Shows InsightsScreen in the tab whose address is /analytics.
 */
import { InsightsScreen } from "@/features/insights/insights-screen";

export default function AnalyticsScreen() {
  return <InsightsScreen />;
}
