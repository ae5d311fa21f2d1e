import { ComingTab } from "@/shell/coming-tab";

export default function MenuListScreen() {
  return <ComingTab name="menu" />;
}
