/*
 * Draws the placeholder of the analytics page: a bar chart, three figures and a short list of
 * dishes. The body is built once and then wrapped in one of two ways. Embedded, it comes with
 * nothing but the gaps between its parts; on its own, it also gets a greeting, side padding and
 * space above and below. The tiles restyle `TintedTile`, whose own values come first in the style
 * list and so give way.
 */
import { View } from "react-native";
import { SuiteCard } from "../cards/suite-card";
import { useSuiteTheme } from "../theme/theme-context";
import { BoneSvg } from "./bone-svg";
import {
  BoneEnds,
  BoneLines,
  BonePad,
  GreetingBlock,
  SectionHead,
  type SkeletonInScreenProps,
  TintedTile,
} from "./bones";
import { skeletonXml } from "./skeleton-xml";
import { SuiteSkeleton } from "./suite-skeleton";

export function SuiteRestaurantAnalyticsSkeleton({ embedded = false }: SkeletonInScreenProps) {
  const { space } = useSuiteTheme();
  // A fragment, so its parts become direct children of either wrapper and take that wrapper's gap.
  const figures = (
    <>
      <ChartCard />
      <View style={{ flexDirection: "row", gap: space[12] }}>
        <FigureTile />
        <FigureTile />
        <FigureTile />
      </View>
      <SectionHead title={[140, 16]} action={[60, 12]} />
      <View style={{ gap: space[12] }}>
        <DishRow />
        <DishRow />
      </View>
    </>
  );
  // The screen around it has its own header and sides, so the greeting and the page padding are
  // left out.
  if (embedded) return <View style={{ gap: space[20] }}>{figures}</View>;
  return (
    <View style={{ paddingTop: space[16], paddingBottom: space[24] }}>
      <BonePad gap={20}>
        <GreetingBlock title={180} subtitle={100} subtitleHeight={14} />
        {figures}
      </BonePad>
    </View>
  );
}

/**
 * The heights also serve as React keys, so they must stay distinct. The tallest, 150, fits the
 * chart's height of 180 as long as the top padding is no more than 30.
 */
const BAR_HEIGHTS = [50, 90, 130, 70, 110, 150, 80, 140];

/**
 * The bars stand on a common base line because `flex-end` replaces the centring of `BoneEnds`,
 * which also spreads them over the full width.
 */
function ChartCard() {
  const { colors, radius, space } = useSuiteTheme();
  return (
    <SuiteCard style={{ gap: space[16] }}>
      <BoneEnds>
        <SuiteSkeleton width={120} height={18} />
        <View style={{ flexDirection: "row", gap: space[8] }}>
          <SuiteSkeleton width={54} height={24} radius={radius.md} />
          <SuiteSkeleton width={54} height={24} radius={radius.md} />
        </View>
      </BoneEnds>
      <BoneEnds
        style={{
          alignItems: "flex-end",
          height: 180,
          paddingHorizontal: space[8],
          paddingTop: space[16],
          borderRadius: radius.lg,
          backgroundColor: colors.primarySurface,
        }}
      >
        {BAR_HEIGHTS.map((height, index) => (
          <SuiteSkeleton
            key={height}
            width={20}
            height={height}
            radius={index === 0 ? radius.pill : radius.md}
          />
        ))}
      </BoneEnds>
    </SuiteCard>
  );
}

/**
 * `flex: 1` gives the three tiles equal shares of the row, whatever the width of their bones.
 */
function FigureTile() {
  const { radius } = useSuiteTheme();
  return (
    <TintedTile style={{ flex: 1, gap: 8, padding: 12, borderRadius: radius.lg }}>
      <SuiteSkeleton width={50} height={10} />
      <SuiteSkeleton width={70} height={20} />
    </TintedTile>
  );
}

/**
 * The lines take the free width, which pushes the last bone to the right edge.
 */
function DishRow() {
  const { radius } = useSuiteTheme();
  return (
    <TintedTile row style={{ gap: 12, borderRadius: radius.lg }}>
      <BoneSvg xml={skeletonXml.analyticsEllipse} width={40} height={40} />
      <BoneLines
        sizes={[
          [160, 14],
          [100, 10],
        ]}
        style={{ flex: 1 }}
      />
      <SuiteSkeleton width={48} height={16} radius={radius.md} />
    </TintedTile>
  );
}
