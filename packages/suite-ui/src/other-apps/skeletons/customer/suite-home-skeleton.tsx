/*
 * Draws the placeholder for the customer's home: a greeting row, a headline, a search-high bar, a
 * strip of tiles and one restaurant card under its own section head. It has no embedded form, so
 * BoneColumn gets no flag and adds the padding of a whole screen.
 */
import { View } from "react-native";
import { BoneSvg } from "../../../skeletons/bone-svg";
import { BoneEnds, BoneLines, SectionHead } from "../../../skeletons/bones";
import { skeletonXml } from "../../../skeletons/skeleton-xml";
import { SuiteSkeleton } from "../../../skeletons/suite-skeleton";
import { useSuiteTheme } from "../../../theme/theme-context";
import { BoneColumn } from "./customer-bones";
import { SuiteRestaurantFeedCardSkeleton } from "./suite-restaurant-feed-card-skeleton";

export function SuiteHomeSkeleton() {
  const { radius, space } = useSuiteTheme();
  // Five tiles of 64 need 320 before any gap. On a narrow screen the strip clips the last ones at
  // its edge, and the column keeps its width.
  return (
    <BoneColumn>
      <BoneEnds>
        <BoneLines
          sizes={[
            [72, 10],
            [150, 14],
          ]}
        />
        <SuiteSkeleton width={36} height={36} radius={radius.md} />
      </BoneEnds>
      <View style={{ gap: space[8] }}>
        <SuiteSkeleton width={220} height={28} tone="strong" />
        <SuiteSkeleton width={160} height={14} />
      </View>
      <SuiteSkeleton height={48} tone="strong" />
      <SectionHead title={[110, 16]} action={[50, 12]} />
      <View style={{ flexDirection: "row", gap: space[12], overflow: "hidden" }}>
        {["first", "second", "third", "fourth", "fifth"].map((tile) => (
          <BoneSvg key={tile} xml={skeletonXml.cuisineTile} width={64} height={82} />
        ))}
      </View>
      <SectionHead title={[140, 16]} action={[50, 12]} />
      <SuiteRestaurantFeedCardSkeleton />
    </BoneColumn>
  );
}
