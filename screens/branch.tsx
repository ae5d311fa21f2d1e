/*
 * Shows BranchScreen at /branch, which is no tab of its own.
 */
import { BranchScreen } from "@/features/branch/branch-screen";

export default function BranchRoute() {
  return <BranchScreen />;
}
