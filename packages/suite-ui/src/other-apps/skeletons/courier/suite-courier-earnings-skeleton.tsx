/*
 * Draws the placeholder for a screen of earnings: a ring partly covered by an arc, a card with a
 * bar chart, and rows of payouts. When embedded, it leaves out its title and outer vertical
 * padding, so that the screen around it can supply them. The ring and the chart are built from
 * fixed sizes, and the arc only fits the ring while their numbers agree.
 */
import { View } from "react-native";
import Svg, { Path } from "react-native-svg";
import {
  BoneEnds,
  BonePad,
  SectionHead,
  type SkeletonInScreenProps,
} from "../../../skeletons/bones";
import { SuiteSkeleton } from "../../../skeletons/suite-skeleton";
import { useSuiteTheme } from "../../../theme/theme-context";
import { DiscAndLines, TintedWash } from "./courier-bones";
import { COURIER_EARNINGS_ARC_PATH } from "./earnings-arc-path";
import { CourierTitle } from "./suite-courier-orders-skeleton";

/**
 * The heights double as React keys in the chart, so no two bars may have the same one.
 */
const CHART_BARS = [
  { height: 60, radius: 30 },
  { height: 40, radius: 20 },
  { height: 85, radius: 8 },
  { height: 30, radius: 15 },
  { height: 70, radius: 35 },
  { height: 95, radius: 8 },
  { height: 50, radius: 25 },
];

export function SuiteCourierEarningsSkeleton({ embedded = false }: SkeletonInScreenProps) {
  const { space } = useSuiteTheme();
  return (
    <View
      style={[{ gap: space[16] }, !embedded && { paddingTop: space[12], paddingBottom: space[24] }]}
    >
      {!embedded && <CourierTitle width={90} />}
      <EarningsRing />
      <BonePad gap={space[12]}>
        <SectionHead title={[120, 13]} />
        <TintedWash shadow>
          <BoneEnds style={{ height: 100, alignItems: "flex-end" }}>
            {CHART_BARS.map(({ height, radius }) => (
              <View key={height} style={{ width: 24, alignItems: "center", gap: space[4] }}>
                <SuiteSkeleton width={14} height={height} radius={radius} />
                <SuiteSkeleton width={14} height={8} />
              </View>
            ))}
          </BoneEnds>
        </TintedWash>
        <SectionHead title={[100, 13]} />
        <PayoutRow />
        <PayoutRow />
        <PayoutRow />
      </BonePad>
    </View>
  );
}

/**
 * The arc's path is drawn for this size, with an outer radius of 70, so changing this number alone
 * would part the arc from the ring.
 */
const RING = 140;

/**
 * The arc is laid on the ring by numbers. The ring of 140 is centred in a box of 160 × 180, so its
 * centre is at (80, 90); the arc's own centre is (35, 70), and the offsets of 45 and 20 bring it
 * to the same point. Its band is 70 - 59.5 = 10.5 thick and so covers the border of 10. Whoever
 * resizes the box must move the offsets too.
 */
function EarningsRing() {
  const { colors, space } = useSuiteTheme();
  return (
    <View
      style={{
        alignSelf: "center",
        width: 160,
        height: 180,
        alignItems: "center",
        justifyContent: "center",
      }}
    >
      <View
        style={{
          width: RING,
          height: RING,
          alignItems: "center",
          justifyContent: "center",
          gap: space[8],
          borderWidth: 10,
          borderColor: colors.primaryTint,
          borderRadius: RING / 2,
        }}
      >
        <SuiteSkeleton width={30} height={10} radius={5} />
        <SuiteSkeleton width={80} height={20} />
        <SuiteSkeleton width={50} height={10} />
      </View>
      <View style={{ position: "absolute", left: 45, top: 20, opacity: 0.15 }}>
        <Svg width={105} height={RING} viewBox={`0 0 105 ${RING}`}>
          <Path d={COURIER_EARNINGS_ARC_PATH} fill={colors.primary} />
        </Svg>
      </View>
    </View>
  );
}

/**
 * A row card pushes its children apart, so the disc and its lines must stay one child to keep
 * together on the left, with the amount on the right.
 */
function PayoutRow() {
  const { radius } = useSuiteTheme();
  return (
    <TintedWash row radius={radius.lg}>
      <DiscAndLines
        disc={32}
        lines={[
          [110, 12],
          [70, 8],
        ]}
      />
      <SuiteSkeleton width={45} height={14} />
    </TintedWash>
  );
}
