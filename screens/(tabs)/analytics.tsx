import { ComingTab } from "@/shell/coming-tab";

export default function AnalyticsScreen() {
  return <ComingTab name="analytics" />;
}
