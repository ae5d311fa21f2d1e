/*
 * Draws one restaurant card, with an image on top and text lines below, on its own so that a
 * layout such as the home one can place it in a feed.
 */
import { View } from "react-native";
import { SuiteDivider } from "../../../cards/suite-divider";
import { SuiteSkeleton } from "../../../skeletons/suite-skeleton";
import { useSuiteTheme } from "../../../theme/theme-context";
import { SuiteSkeletonRow } from "../suite-skeleton-row";
import { BoneCard } from "./customer-bones";

/** A restaurant of a feed. */
export function SuiteRestaurantFeedCardSkeleton() {
  const { radius, space } = useSuiteTheme();
  // Zero padding lets the image reach the card's edges; the text below gets its spacing back from
  // an inner view.
  return (
    <BoneCard shadow padding={0}>
      <SuiteSkeleton height={180} radius={radius.lg} tone="media" />
      <View style={{ gap: space[12], padding: space[16] }}>
        <SuiteSkeleton width={180} height={16} />
        <SuiteSkeleton width={120} height={12} />
        <SuiteDivider />
        <SuiteSkeletonRow left={90} right={60} />
      </View>
    </BoneCard>
  );
}
