import { MenuTab } from "./dishes/menu-tab";
import { useBranchKey } from "./use-branch-key";

// Another branch's menu starts over: no dish, search or question may outlast the one it belongs to.
export const MenuListScreen = () => <MenuTab key={useBranchKey()} />;
