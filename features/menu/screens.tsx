import { useLocalSearchParams } from "expo-router";
import { useBranchKey } from "@/lib/branch/use-branch-key";
import { firstParam } from "@/navigation/first-param";
import { MenuTab } from "./dishes/menu-tab";
import { ItemEditor } from "./editor/item-editor";
import { asId } from "./model";
import { Sections } from "./sections/sections";
import { Inventory } from "./stock/inventory";

// Each starts over with another branch: no dish, search, count or question may outlast the menu that
// it belongs to.

export const MenuListScreen = () => <MenuTab key={useBranchKey()} />;

export const CategoriesScreen = () => <Sections key={useBranchKey()} />;

export const InventoryScreen = () => <Inventory key={useBranchKey()} />;

/** Without the id of a dish, it adds one, to the section that the address names. */
export function ItemEditorScreen() {
  const { id, section } =
    useLocalSearchParams<Partial<Record<"id" | "section", string | string[]>>>();
  const itemId = asId(firstParam(id));
  const wantedSection = asId(firstParam(section));
  const branch = useBranchKey();
  // Nothing that was typed or read for one dish may reach another.
  return <ItemEditor key={`${branch}/${itemId}`} itemId={itemId} wantedSection={wantedSection} />;
}
