/*
 * Draws the placeholder for a list of orders: a title bar and five equal cards. `embedded` removes
 * the title here and, passed on to BoneColumn, the top and side padding.
 */
import { View } from "react-native";
import { BoneLines, type SkeletonInScreenProps } from "../../../skeletons/bones";
import { SuiteSkeleton } from "../../../skeletons/suite-skeleton";
import { useSuiteTheme } from "../../../theme/theme-context";
import { BoneCard, BoneColumn } from "./customer-bones";

export function SuiteOrderHistorySkeleton({ embedded = false }: SkeletonInScreenProps) {
  const { space } = useSuiteTheme();
  // The cards sit in a view of their own so that their gap can differ from the one BoneColumn puts
  // below the title.
  return (
    <BoneColumn embedded={embedded}>
      {!embedded && <SuiteSkeleton width={140} height={24} tone="strong" />}
      <View style={{ gap: space[12] }}>
        <OrderCard />
        <OrderCard />
        <OrderCard />
        <OrderCard />
        <OrderCard />
      </View>
    </BoneColumn>
  );
}

function OrderCard() {
  const { radius, space } = useSuiteTheme();
  // The middle lines take the free width, which pushes the last column to the right edge. That
  // column is as wide as its 64 bar, and `flex-end` lines the 48 bar up with the right side of it.
  return (
    <BoneCard row shadow border="none" gap={12}>
      <SuiteSkeleton width={56} height={56} radius={radius.md} tone="strong" />
      <BoneLines
        sizes={[
          [120, 14],
          [80, 10],
        ]}
        style={{ flex: 1, overflow: "hidden" }}
      />
      <View style={{ alignItems: "flex-end", gap: space[8] }}>
        <SuiteSkeleton width={48} height={14} />
        <SuiteSkeleton width={64} height={16} />
      </View>
    </BoneCard>
  );
}
