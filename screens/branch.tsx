import { BranchPicker } from "@/features/branch/branch-picker";

export default function BranchRoute() {
  return <BranchPicker />;
}
