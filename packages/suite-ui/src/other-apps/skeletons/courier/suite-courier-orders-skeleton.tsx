/*
 * Draws the placeholder for a list of past orders as four equal cards. The embedded form is the
 * bare card list; the whole form sets the same list under a title row and adds the outer spacing.
 * The title row is exported, so other layouts can begin in the same way.
 */
import { View } from "react-native";
import { BoneDisc, BoneEnds, BonePad, type SkeletonInScreenProps } from "../../../skeletons/bones";
import { SuiteSkeleton } from "../../../skeletons/suite-skeleton";
import { useSuiteTheme } from "../../../theme/theme-context";
import { TintedWash } from "./courier-bones";

export function SuiteCourierOrdersSkeleton({ embedded = false }: SkeletonInScreenProps) {
  const { space } = useSuiteTheme();
  // Built before the branch so that both forms share one list and can't drift apart.
  const cards = (
    <View style={{ gap: space[12] }}>
      <OrderHistoryCard />
      <OrderHistoryCard />
      <OrderHistoryCard />
      <OrderHistoryCard />
    </View>
  );
  // Returns before the title, the BonePad and the vertical padding, so the screen around it must
  // supply the side and outer spacing.
  if (embedded) return cards;
  return (
    <View style={{ gap: space[16], paddingTop: space[12], paddingBottom: space[24] }}>
      <CourierTitle width={130} />
      <BonePad>{cards}</BonePad>
    </View>
  );
}

/** The head of the layouts that begin with a title and a face. */
export function CourierTitle({ width }: { width: number }) {
  // Brings its own BonePad, which is why the layout above places it beside the padded cards and
  // not inside their BonePad.
  return (
    <BonePad>
      <BoneEnds>
        <SuiteSkeleton width={width} height={14} />
        <BoneDisc size={40} tone="bone" />
      </BoneEnds>
    </BonePad>
  );
}

function OrderHistoryCard() {
  const { colors, space } = useSuiteTheme();
  // The two stop lines differ only in their dots: the first takes the skeleton colour at 0.6
  // opacity, the second the subtle ink colour at full strength.
  return (
    <TintedWash shadow="hairline" gap={space[12]}>
      <BoneEnds>
        <View style={{ flexDirection: "row", alignItems: "center", gap: space[8] }}>
          <BoneDisc size={24} />
          <SuiteSkeleton width={140} height={14} />
        </View>
        <SuiteSkeleton width={45} height={14} />
      </BoneEnds>
      <View style={{ height: 1, backgroundColor: colors.skeleton }} />
      <StopLine color={colors.skeleton} opacity={0.6} />
      <StopLine color={colors.inkSubtle} />
      <BoneEnds>
        <SuiteSkeleton width={80} height={18} />
        <SuiteSkeleton width={60} height={10} />
      </BoneEnds>
    </TintedWash>
  );
}

function StopLine({ color, opacity }: { color: string; opacity?: number }) {
  const { space } = useSuiteTheme();
  // A radius of 3 is half of the 6 by 6 dot, which makes it a circle. Without `opacity` the style
  // value is undefined and the dot stays opaque. The bar has no width and takes what the dot and
  // gap leave, through `flex: 1`.
  return (
    <View style={{ flexDirection: "row", alignItems: "center", gap: space[8] }}>
      <View style={{ width: 6, height: 6, borderRadius: 3, backgroundColor: color, opacity }} />
      <SuiteSkeleton height={10} tone="strong" style={{ flex: 1 }} />
    </View>
  );
}
