import { useLocalSearchParams } from "expo-router";
import { useBranchKey } from "@/lib/branch/use-branch-key";
import { firstParam } from "@/navigation/first-param";
import { MenuTab } from "./dishes/menu-tab";
import { ItemEditor } from "./editor/item-editor";
import { Sections } from "./sections/sections";
import { Inventory } from "./stock/inventory";

// Each starts over with another branch: no dish, search, count or question may outlast the menu that
// it belongs to.

export const MenuListScreen = () => <MenuTab key={useBranchKey()} />;

export const CategoriesScreen = () => <Sections key={useBranchKey()} />;

export const InventoryScreen = () => <Inventory key={useBranchKey()} />;

/** Without the id of a dish, it adds one. */
export function ItemEditorScreen() {
  const id = firstParam(useLocalSearchParams<{ id?: string | string[] }>().id);
  const itemId = id !== "" && Number.isFinite(Number(id)) ? Number(id) : null;
  const branch = useBranchKey();
  // Nothing that was typed or read for one dish may reach another.
  return <ItemEditor key={`${branch}/${itemId}`} itemId={itemId} />;
}
