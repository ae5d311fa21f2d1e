/*
 * Draws the placeholder of the menu page: a title with a button, a search field, a strip of
 * filters, a line of counts and four dishes. The dishes are a part of their own, because the
 * embedded form shows them alone, while the full form puts them last, inside the page padding.
 * Each dish ends in a switch that is a drawing, since its shadow and knob can't be made of plain
 * blocks.
 */
import { View } from "react-native";
import { useSuiteTheme } from "../theme/theme-context";
import { BoneSvg } from "./bone-svg";
import { BoneEnds, BonePad, type SkeletonInScreenProps, TintedTile } from "./bones";
import { skeletonXml } from "./skeleton-xml";
import { SuiteSkeleton } from "./suite-skeleton";

export function SuiteRestaurantMenuSkeleton({ embedded = false }: SkeletonInScreenProps) {
  const { colors, radius, space } = useSuiteTheme();
  // Leaves before any padding is added, as the surrounding screen brings its own.
  if (embedded) return <MenuRows />;
  return (
    <View style={{ paddingTop: space[16], paddingBottom: space[24] }}>
      <BonePad gap={16} style={{ paddingBottom: space[16] }}>
        <BoneEnds>
          <SuiteSkeleton width={110} height={28} tone="strong" />
          <SuiteSkeleton width={40} height={40} radius={radius.md} />
        </BoneEnds>
        <SuiteSkeleton
          height={44}
          tone="strong"
          style={{ borderWidth: 1, borderColor: colors.border }}
        />
      </BonePad>
      <BonePad style={{ paddingBottom: space[16] }}>
        <View style={{ flexDirection: "row", gap: space[8], overflow: "hidden" }}>
          <SuiteSkeleton width={84} height={32} radius={radius.md} />
          <SuiteSkeleton width={100} height={32} tone="strong" />
          <SuiteSkeleton width={76} height={32} radius={radius.md} />
          <SuiteSkeleton width={90} height={32} radius={radius.md} />
        </View>
      </BonePad>
      <BonePad style={{ paddingBottom: space[12] }}>
        <BoneEnds>
          <SuiteSkeleton width={120} height={14} />
          <SuiteSkeleton width={80} height={14} />
        </BoneEnds>
      </BonePad>
      <BonePad>
        <MenuRows />
      </BonePad>
    </View>
  );
}

/**
 * Sets only the gaps between rows, never the sides, so that both forms can use it.
 */
function MenuRows() {
  return (
    <View style={{ gap: 12 }}>
      <MenuRowBone />
      <MenuRowBone />
      <MenuRowBone />
      <MenuRowBone />
    </View>
  );
}

/**
 * Padding and radius here replace those of `TintedTile`. The first line of text has no width and
 * so fills the column, which itself takes what the picture and the switch leave.
 */
function MenuRowBone() {
  const { radius, space } = useSuiteTheme();
  return (
    // Not clipped, or the switch would lose its shadow.
    <TintedTile row style={{ gap: 12, padding: 12, borderRadius: radius.lg, overflow: "visible" }}>
      <SuiteSkeleton width={64} height={64} radius={radius.md} tone="strong" />
      <View style={{ flex: 1, gap: space[8] }}>
        <SuiteSkeleton height={14} />
        <SuiteSkeleton width={130} height={10} />
        <SuiteSkeleton width={50} height={12} />
      </View>
      <MenuToggleBone />
    </TintedTile>
  );
}

/** The switch fills the slot; its shadow falls outside. */
function MenuToggleBone() {
  // The slot of 44 is what the row lays out, while the drawing is 48. In it the switch starts at x
  // 2, y 1, so shifting the drawing by -2 and -1 puts the switch's corner at exactly 0, 0. Change
  // these offsets together with the drawing.
  return (
    <View style={{ width: 44, height: 44 }}>
      <BoneSvg
        xml={skeletonXml.menuToggle}
        width={48}
        height={48}
        style={{ position: "absolute", left: -2, top: -1 }}
      />
    </View>
  );
}
