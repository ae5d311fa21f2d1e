/*
 * Shows the menu's sections, mounted anew with each other branch key.
 */
import { useBranchKey } from "@/lib/branch/use-branch-key";
import { Sections } from "./sections/sections";

export const CategoriesScreen = () => <Sections key={useBranchKey()} />;
