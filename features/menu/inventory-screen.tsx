import { useBranchKey } from "@/lib/branch/use-branch-key";
import { Inventory } from "./stock/inventory";

// A count belongs to one branch, and must not be saved for another.
export const InventoryScreen = () => <Inventory key={useBranchKey()} />;
