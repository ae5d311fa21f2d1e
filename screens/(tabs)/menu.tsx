import { ComingTab } from "@/shell/coming-tab";

export default function MenuListScreen() {
  return <ComingTab title="suite.restaurant.tabs.menu" />;
}
