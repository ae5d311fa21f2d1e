/*
 * Draws the placeholder of the reviews page: a score beside a five-row histogram, then four review
 * cards. Both forms share one fragment, whose two groups take the gap of the wrapper around them.
 * The embedded form loses the title and the page padding but keeps the score, so `embedded` is
 * checked inside the fragment as well as after it.
 */
import { View } from "react-native";
import { useSuiteTheme } from "../theme/theme-context";
import { BoneSvg } from "./bone-svg";
import { BonePad, type SkeletonInScreenProps, TintedTile } from "./bones";
import { skeletonXml } from "./skeleton-xml";
import { SuiteSkeleton } from "./suite-skeleton";

export function SuiteRestaurantReviewsSkeleton({ embedded = false }: SkeletonInScreenProps) {
  const { space } = useSuiteTheme();
  // The numbers in the histogram are both the widths of the bars and the React keys, so no two may
  // be equal.
  const reviews = (
    <>
      <View style={{ gap: space[16] }}>
        {!embedded && <SuiteSkeleton width={140} height={28} tone="strong" />}
        <View style={{ flexDirection: "row", alignItems: "center", gap: space[4] }}>
          <BoneSvg xml={skeletonXml.reviewsScore} width={64} height={84} />
          <View style={{ flex: 1, gap: space[8] }}>
            {[120, 150, 90, 40, 20].map((fill) => (
              <HistogramRow key={fill} fill={fill} />
            ))}
          </View>
        </View>
      </View>
      <View style={{ gap: space[12] }}>
        <ReviewCardBone />
        <ReviewCardBone />
        <ReviewCardBone />
        <ReviewCardBone />
      </View>
    </>
  );
  // The fragment has no layout of its own, so this view is needed to keep the two groups apart.
  if (embedded) return <View style={{ gap: space[24] }}>{reviews}</View>;
  return (
    <View style={{ paddingTop: space[16], paddingBottom: space[24] }}>
      <BonePad gap={24}>{reviews}</BonePad>
    </View>
  );
}

/**
 * `fill` is a width in layout units, not a share of the track: 150 draws the same bar on every
 * screen. The track takes the free width and clips, so a bar longer than the track ends at its
 * rounded edge.
 */
function HistogramRow({ fill }: { fill: number }) {
  const { colors, radius, space } = useSuiteTheme();
  return (
    <View style={{ flexDirection: "row", alignItems: "center", gap: space[8] }}>
      <SuiteSkeleton width={12} height={8} />
      <View
        style={{
          flex: 1,
          height: 6,
          overflow: "hidden",
          borderRadius: radius.sm,
          backgroundColor: colors.skeleton,
        }}
      >
        <SuiteSkeleton width={fill} height={6} tone="strong" />
      </View>
    </View>
  );
}

/**
 * The avatar and the stars have fixed sizes; the name column between them takes the rest and keeps
 * the stars at the right edge.
 */
function ReviewCardBone() {
  const { space } = useSuiteTheme();
  return (
    <TintedTile style={{ gap: 12 }}>
      <View style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}>
        <BoneSvg xml={skeletonXml.reviewsAvatar} width={36} height={36} />
        <View style={{ flex: 1, gap: space[4] }}>
          <SuiteSkeleton width={90} height={12} />
          <SuiteSkeleton width={50} height={8} />
        </View>
        <BoneSvg xml={skeletonXml.reviewsStars} width={66} height={10} />
      </View>
      <View style={{ gap: space[8] }}>
        <SuiteSkeleton height={10} tone="strong" />
        <SuiteSkeleton width={180} height={10} />
      </View>
    </TintedTile>
  );
}
