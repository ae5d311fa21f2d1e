import { Sections } from "./sections/sections";
import { useBranchKey } from "./use-branch-key";

export const CategoriesScreen = () => <Sections key={useBranchKey()} />;
