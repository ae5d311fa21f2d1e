/*
 * Draws the placeholder of the dashboard: a greeting, three statistics, two incoming orders and
 * four quick actions. Each section sits in a `BonePad` of its own, so the sides line up while the
 * space below can differ from section to section. It has no embedded form and always draws the
 * greeting.
 */
import { View } from "react-native";
import { useSuiteTheme } from "../theme/theme-context";
import { BoneLines, BonePad, GreetingBlock, SectionHead, TintedTile } from "./bones";
import { SuiteSkeleton } from "./suite-skeleton";

export function SuiteRestaurantDashboardSkeleton() {
  const { space } = useSuiteTheme();
  // Shared by the statistics and both rows of actions. `as const` keeps `"row"` a literal; as a
  // plain `string` it would not fit the style type.
  const row = { flexDirection: "row", gap: space[12] } as const;
  return (
    <View style={{ paddingTop: space[12], paddingBottom: space[24] }}>
      <BonePad style={{ paddingBottom: space[16] }}>
        <GreetingBlock title={140} subtitle={80} />
      </BonePad>
      <BonePad style={[row, { paddingBottom: space[20] }]}>
        <StatBone />
        <StatBone />
        <StatBone />
      </BonePad>
      <BonePad gap={12} style={{ paddingBottom: space[20] }}>
        <SectionHead title={[120, 20]} action={[60, 14]} />
        <IncomingOrderRow />
        <IncomingOrderRow />
      </BonePad>
      <BonePad gap={12}>
        <SuiteSkeleton width={100} height={18} />
        <View style={{ gap: space[12] }}>
          <View style={row}>
            <QuickActionBone />
            <QuickActionBone />
          </View>
          <View style={row}>
            <QuickActionBone />
            <QuickActionBone />
          </View>
        </View>
      </BonePad>
    </View>
  );
}

/**
 * Has no width of its own: `flex: 1` lets three of them split whatever the row offers.
 */
function StatBone() {
  const { radius } = useSuiteTheme();
  return (
    <TintedTile style={{ flex: 1, gap: 8 }}>
      <SuiteSkeleton width={40} height={12} />
      <SuiteSkeleton width={56} height={20} radius={radius.md} />
    </TintedTile>
  );
}

/**
 * The middle column takes the free width and clips its content, so on a narrow screen the line of
 * 180 is cut off instead of running under the bones at the right.
 */
function IncomingOrderRow() {
  const { radius, space } = useSuiteTheme();
  return (
    <TintedTile row style={{ gap: 12 }}>
      <SuiteSkeleton width={54} height={54} radius={radius.md} />
      <BoneLines
        sizes={[
          [120, 14],
          [180, 10],
          [60, 10],
        ]}
        style={{ flex: 1, overflow: "hidden" }}
      />
      <View style={{ gap: space[8] }}>
        <SuiteSkeleton width={50} height={22} radius={radius.md} />
        <SuiteSkeleton width={50} height={14} />
      </View>
    </TintedTile>
  );
}

/**
 * Two share each row equally; the icon and its label are centred, overriding the default stretch
 * of a column.
 */
function QuickActionBone() {
  const { radius } = useSuiteTheme();
  return (
    <TintedTile style={{ flex: 1, alignItems: "center", gap: 12 }}>
      <SuiteSkeleton width={24} height={24} radius={radius.lg} />
      <SuiteSkeleton width={80} height={12} />
    </TintedTile>
  );
}
