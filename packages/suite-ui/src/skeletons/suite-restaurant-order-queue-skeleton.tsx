/*
 * Draws the placeholder of the order queue: a greeting with a badge, four tabs and three order
 * cards. The cards are built first and returned alone when embedded; otherwise they follow the
 * header and the tabs inside the page padding. Each card repeats the same order of parts: who and
 * when, a hairline, the dishes, the total and two buttons.
 */
import { StyleSheet, View } from "react-native";
import { SuiteCard } from "../cards/suite-card";
import { useSuiteTheme } from "../theme/theme-context";
import { suiteColorAlpha } from "../theme/tokens";
import { BoneEnds, BonePad, GreetingBlock, type SkeletonInScreenProps } from "./bones";
import { SuiteSkeleton } from "./suite-skeleton";

export function SuiteRestaurantOrderQueueSkeleton({ embedded = false }: SkeletonInScreenProps) {
  const { radius, space } = useSuiteTheme();
  // Carries its own gap, so the cards keep the same distance in both forms.
  const cards = (
    <View style={{ gap: space[16] }}>
      <OrderQueueCard />
      <OrderQueueCard />
      <OrderQueueCard />
    </View>
  );
  // The header and the tabs belong to the surrounding screen here, and so does the padding.
  if (embedded) return cards;
  return (
    <View style={{ paddingTop: space[16], paddingBottom: space[24] }}>
      <BonePad style={{ paddingBottom: space[16] }}>
        <BoneEnds>
          <GreetingBlock title={140} subtitle={80} subtitleHeight={14} />
          <SuiteSkeleton width={90} height={32} radius={radius.md} />
        </BoneEnds>
      </BonePad>
      <BonePad style={{ flexDirection: "row", gap: space[8], paddingBottom: space[12] }}>
        {["new", "preparing", "ready", "done"].map((tab) => (
          <SuiteSkeleton key={tab} height={36} radius={radius.md} style={{ flex: 1 }} />
        ))}
      </BonePad>
      <BonePad>{cards}</BonePad>
    </View>
  );
}

/**
 * The two buttons at the foot have no width: `flex: 1` makes them share the row, in place of the
 * full width a `SuiteSkeleton` takes by default. The tabs above the cards rely on the same rule.
 * The first line of dishes has no `flex`, so it does fill the card.
 */
function OrderQueueCard() {
  const { colors, radius, space } = useSuiteTheme();
  return (
    <SuiteCard style={{ gap: space[16] }}>
      <BoneEnds>
        <View style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}>
          <SuiteSkeleton
            width={36}
            height={36}
            radius={radius.md}
            style={{ borderWidth: 2, borderColor: suiteColorAlpha(colors.primary, 0.12) }}
          />
          <View style={{ gap: space[4] }}>
            <SuiteSkeleton width={110} height={16} />
            <SuiteSkeleton width={60} height={12} />
          </View>
        </View>
        <SuiteSkeleton width={70} height={20} />
      </BoneEnds>
      <QueueHairline />
      <View style={{ gap: space[8] }}>
        <SuiteSkeleton height={14} tone="strong" />
        <SuiteSkeleton width={220} height={14} tone="strong" />
      </View>
      <BoneEnds>
        <SuiteSkeleton width={90} height={14} />
        <SuiteSkeleton width={70} height={18} />
      </BoneEnds>
      <View style={{ flexDirection: "row", gap: space[12] }}>
        <SuiteSkeleton height={40} tone="strong" style={{ flex: 1 }} />
        <SuiteSkeleton height={40} tone="strong" style={{ flex: 1 }} />
      </View>
    </SuiteCard>
  );
}

/**
 * A plain view and not a `SuiteSkeleton`, so it keeps a steady opacity of 0.6 and doesn't breathe.
 * `hairlineWidth` is the thinnest line the device draws well, which a fixed 1 would exceed on
 * dense screens.
 */
function QueueHairline() {
  const { colors } = useSuiteTheme();
  return (
    <View
      style={{
        height: StyleSheet.hairlineWidth,
        backgroundColor: colors.skeletonMap,
        opacity: 0.6,
      }}
    />
  );
}
