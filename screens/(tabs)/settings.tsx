import { ComingTab } from "@/shell/coming-tab";

export default function SettingsHubRoute() {
  return <ComingTab name="settings" />;
}
