import { Inventory } from "./stock/inventory";
import { useBranchKey } from "./use-branch-key";

// A count belongs to one branch, and must not be saved for another.
export const InventoryScreen = () => <Inventory key={useBranchKey()} />;
