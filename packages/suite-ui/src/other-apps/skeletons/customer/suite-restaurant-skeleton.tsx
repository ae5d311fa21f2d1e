/*
 * Draws the placeholder for a restaurant's page from top to bottom: a cover image with two round
 * buttons, a block of details, a strip of chips and four dishes. The sections follow each other
 * without a common gap, so each one sets its own padding and background. It takes no props and has
 * a single form.
 */
import { View } from "react-native";
import { BoneDisc, BoneLines, BonePad } from "../../../skeletons/bones";
import { SuiteSkeleton } from "../../../skeletons/suite-skeleton";
import { useSuiteTheme } from "../../../theme/theme-context";
import { BoneCard } from "./customer-bones";

export function SuiteRestaurantSkeleton() {
  const { colors, radius, space } = useSuiteTheme();
  // Shared by both round buttons, each of which adds its own `left` or `right`. `as const` keeps
  // "absolute" a literal type; as a plain string it wouldn't fit the style type of View. The
  // radius of 18 is half of 36, which gives a circle.
  const corner = {
    position: "absolute",
    top: space[16],
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: colors.card,
  } as const;
  // The inner view wraps only the cover, so the buttons' offsets count from the image's corners.
  // In the chip strip the first chip is outlined and the other three are filled; their widths 96,
  // 84 and 100 are also their keys and must differ. Chips that don't fit are clipped.
  return (
    <View style={{ paddingBottom: space[24] }}>
      <View>
        <SuiteSkeleton height={220} radius={radius.lg} tone="media" />
        <View style={[corner, { left: space[16] }]} />
        <View style={[corner, { right: space[16] }]} />
      </View>
      <BonePad
        gap={space[12]}
        style={{
          paddingVertical: space[16],
          borderBottomWidth: 1,
          borderBottomColor: colors.border,
          backgroundColor: colors.card,
        }}
      >
        <SuiteSkeleton width={200} height={22} tone="strong" />
        <View style={{ flexDirection: "row", gap: space[8] }}>
          <SuiteSkeleton width={60} height={10} />
          <SuiteSkeleton width={80} height={10} />
        </View>
        <View style={{ flexDirection: "row", gap: space[12] }}>
          <SuiteSkeleton width={90} height={14} />
          <SuiteSkeleton width={110} height={14} />
        </View>
      </BonePad>
      <BonePad style={{ paddingVertical: space[12], backgroundColor: colors.canvas }}>
        <View style={{ flexDirection: "row", gap: space[8], overflow: "hidden" }}>
          <View
            style={{
              width: 80,
              height: 32,
              borderWidth: 1,
              borderColor: colors.border,
              borderRadius: radius.chip,
              backgroundColor: colors.card,
            }}
          />
          {[96, 84, 100].map((width) => (
            <SuiteSkeleton key={width} width={width} height={32} radius={radius.md} />
          ))}
        </View>
      </BonePad>
      <BonePad gap={space[12]}>
        <DishRow />
        <DishRow />
        <DishRow />
        <DishRow />
      </BonePad>
    </View>
  );
}

function DishRow() {
  const { radius } = useSuiteTheme();
  // Image, disc, gaps, padding and border use 72, 28, 24, 32 and 2, or 158 in all. A card 300 wide
  // leaves 142 for the lines: the 120 line fits and the 150 line is cut at the edge, so the disc
  // keeps its place.
  return (
    <BoneCard row gap={12} radius={radius.lg}>
      <SuiteSkeleton width={72} height={72} radius={radius.md} tone="strong" />
      <BoneLines
        sizes={[
          [120, 14],
          [150, 10],
          [50, 12],
        ]}
        style={{ flex: 1, overflow: "hidden" }}
      />
      <BoneDisc size={28} tone="bone" />
    </BoneCard>
  );
}
