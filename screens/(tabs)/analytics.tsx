import { ComingTab } from "@/shell/coming-tab";

export default function AnalyticsScreen() {
  return <ComingTab title="suite.restaurant.tabs.analytics" />;
}
