/*
 * Draws the placeholder for a cart: three items, a field with a button beside it, a card of totals
 * and a bar at the foot. The upper part is one padded column and the bar is its sibling, so the
 * bar can span the full width. `embedded` takes away only the screen header.
 */
import { View } from "react-native";
import { SuiteDivider } from "../../../cards/suite-divider";
import { BoneSvg } from "../../../skeletons/bone-svg";
import { BoneEnds, BoneLines, BonePad, type SkeletonInScreenProps } from "../../../skeletons/bones";
import { skeletonXml } from "../../../skeletons/skeleton-xml";
import { SuiteSkeleton } from "../../../skeletons/suite-skeleton";
import { useSuiteTheme } from "../../../theme/theme-context";
import { SuiteSkeletonRow } from "../suite-skeleton-row";
import { BoneCard, BottomBar, ScreenHeader } from "./customer-bones";

export function SuiteCartSkeleton({ embedded = false }: SkeletonInScreenProps) {
  const { radius, space } = useSuiteTheme();
  // When the parent is taller than the content, `flexGrow` and `space-between` push the bar to the
  // bottom; otherwise the gap keeps it apart from the totals. The two small cards set their
  // padding to 0 because the default of 16 doesn't fit their height: 44 less 32 of padding and 2
  // of border leaves 10 for a bone of 12.
  return (
    <View style={{ flexGrow: 1, justifyContent: "space-between", gap: space[16] }}>
      <BonePad gap={space[12]} style={{ paddingTop: space[8] }}>
        {!embedded && <ScreenHeader titleWidth={64} />}
        <ItemCard />
        <ItemCard />
        <ItemCard />
        <View style={{ flexDirection: "row", gap: space[8] }}>
          <BoneCard
            border="subtle"
            radius={radius.field}
            padding={0}
            style={{ flex: 1, height: 44, justifyContent: "center", paddingLeft: space[12] }}
          >
            <SuiteSkeleton width={110} height={12} />
          </BoneCard>
          <BoneCard
            border="subtle"
            radius={radius.field}
            padding={0}
            style={{ width: 80, height: 44, alignItems: "center", justifyContent: "center" }}
          >
            <SuiteSkeleton width={40} height={12} />
          </BoneCard>
        </View>
        <BoneCard border="subtle" gap={space[12]}>
          <SuiteSkeletonRow left={80} right={50} />
          <SuiteSkeletonRow left={100} right={44} rightRadius={6} />
          <SuiteSkeletonRow left={70} right={44} rightRadius={6} />
          <SuiteDivider />
          <BoneEnds>
            <SuiteSkeleton width={60} height={16} />
            <SuiteSkeleton width={72} height={18} />
          </BoneEnds>
        </BoneCard>
      </BonePad>
      <BottomBar>
        <SuiteSkeleton height={52} tone="strong" />
      </BottomBar>
    </View>
  );
}

function ItemCard() {
  const { radius } = useSuiteTheme();
  // The lines take the width that the fixed parts leave: 72 for the image, 80 for the stepper, 24
  // for the gaps, 32 for padding and 2 for the border make 210. A card 320 wide leaves 110, so the
  // 120 line is cut off there instead of pushing the stepper out.
  return (
    <BoneCard row border="subtle" gap={12}>
      <SuiteSkeleton width={72} height={72} radius={radius.md} tone="strong" />
      <BoneLines
        sizes={[
          [120, 14],
          [90, 10],
          [50, 12],
        ]}
        style={{ flex: 1, overflow: "hidden" }}
      />
      <BoneSvg xml={skeletonXml.stepper} width={80} height={28} />
    </BoneCard>
  );
}
