/*
 * Draws the placeholder for a checkout: two option cards, a summary card and a button bar in one
 * column. `embedded` is used twice, once to drop the title row here and once in BoneColumn to drop
 * the top and side padding, so both must get the same value.
 */
import { View } from "react-native";
import { SuiteDivider } from "../../../cards/suite-divider";
import { BoneDisc, BoneLines, type SkeletonInScreenProps } from "../../../skeletons/bones";
import { SuiteSkeleton } from "../../../skeletons/suite-skeleton";
import { useSuiteTheme } from "../../../theme/theme-context";
import { SuiteSkeletonRow } from "../suite-skeleton-row";
import { BoneCard, BoneColumn } from "./customer-bones";

export function SuiteCheckoutSkeleton({ embedded = false }: SkeletonInScreenProps) {
  const { space } = useSuiteTheme();
  // The divider splits the summary into four rows at the default height of 12 and three with
  // heights of their own, the last being the tallest at 14.
  return (
    <BoneColumn embedded={embedded}>
      {!embedded && (
        <View style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}>
          <BoneDisc size={32} />
          <SuiteSkeleton width={120} height={20} tone="strong" />
        </View>
      )}
      <OptionCard />
      <OptionCard />
      <BoneCard shadow border="none" gap={space[12]}>
        <SuiteSkeletonRow left={100} right={50} />
        <SuiteSkeletonRow left={130} right={44} />
        <SuiteSkeletonRow left={80} right={50} />
        <SuiteSkeletonRow left={110} right={40} />
        <SuiteDivider />
        <SuiteSkeletonRow left={70} right={44} height={10} />
        <SuiteSkeletonRow left={90} right={40} height={10} />
        <SuiteSkeletonRow left={60} right={70} height={14} />
      </BoneCard>
      <SuiteSkeleton height={50} tone="strong" />
    </BoneColumn>
  );
}

function OptionCard() {
  // Disc, gap and padding use 40, 12 and 32, so a card 240 wide leaves 156 for the lines. The 170
  // line is then clipped by `overflow: "hidden"` and stays inside the card.
  return (
    <BoneCard row shadow border="none" gap={12}>
      <BoneDisc size={40} />
      <BoneLines
        sizes={[
          [90, 12],
          [170, 10],
        ]}
        style={{ flex: 1, overflow: "hidden" }}
      />
    </BoneCard>
  );
}
