import { useBranchKey } from "@/lib/branch/use-branch-key";
import { MenuTab } from "./dishes/menu-tab";

// Another branch's menu starts over: no dish, search or question may outlast the one it belongs to.
export const MenuListScreen = () => <MenuTab key={useBranchKey()} />;
