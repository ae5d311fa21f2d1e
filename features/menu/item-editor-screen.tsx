import { useLocalSearchParams } from "expo-router";
import { useBranchKey } from "@/lib/branch/use-branch-key";
import { firstParam } from "@/navigation/first-param";
import { ItemEditor } from "./editor/item-editor";

/** Without the id of a dish, it adds one. */
export function ItemEditorScreen() {
  const id = firstParam(useLocalSearchParams<{ id?: string | string[] }>().id);
  const itemId = id !== "" && Number.isFinite(Number(id)) ? Number(id) : null;
  const branch = useBranchKey();
  // Nothing that was typed or read for one dish may reach another.
  return <ItemEditor key={`${branch}/${itemId}`} itemId={itemId} />;
}
