/*
 * Draws the placeholder for a courier's profile: an identity part above a menu of six rows. The
 * identity part has two forms, and `embedded` chooses between them, while the menu below is the
 * same in both. Unlike layouts that merely drop their header, this one puts a card in the place of
 * the centred portrait.
 */
import { View } from "react-native";
import { BoneDisc, BoneEnds, BonePad, type SkeletonInScreenProps } from "../../../skeletons/bones";
import { SuiteSkeleton } from "../../../skeletons/suite-skeleton";
import { useSuiteTheme } from "../../../theme/theme-context";
import { DiscAndLines, washShadowStyle } from "./courier-bones";

export function SuiteCourierProfileSkeleton({ embedded = false }: SkeletonInScreenProps) {
  const { control, space } = useSuiteTheme();
  // The gap and bottom padding apply in both forms. Only the embedded card needs a BonePad for its
  // sides, since the header and portrait of the other form are centred across the full width.
  return (
    <View style={{ gap: space[16], paddingBottom: space[24] }}>
      {embedded ? (
        <BonePad>
          <IdentityCard />
        </BonePad>
      ) : (
        <>
          <View style={{ height: control.header, alignItems: "center", justifyContent: "center" }}>
            <SuiteSkeleton width={110} height={20} />
          </View>
          <View style={{ alignItems: "center", gap: space[8] }}>
            <BoneDisc size={80} />
            <SuiteSkeleton width={120} height={18} />
            <SuiteSkeleton width={170} height={12} />
          </View>
        </>
      )}
      <BonePad>
        <MenuCard />
      </BonePad>
    </View>
  );
}

function IdentityCard() {
  const { colors, radius, space } = useSuiteTheme();
  // The three figure tiles share the row evenly through `flex: 1`, so their width follows the card
  // and only the height of 69 is fixed. The strings in the array serve as React keys and are never
  // drawn.
  return (
    <View
      style={{
        gap: space[16],
        padding: space[16],
        borderRadius: radius.xxl,
        backgroundColor: colors.card,
      }}
    >
      <DiscAndLines
        disc={68}
        lines={[
          [130, 16],
          [160, 10],
          [90, 10],
        ]}
      />
      <View style={{ flexDirection: "row", gap: space[8] }}>
        {["jobs", "rating", "years"].map((figure) => (
          <SuiteSkeleton key={figure} height={69} radius={12} style={{ flex: 1 }} />
        ))}
      </View>
    </View>
  );
}

function MenuCard() {
  // Kept whole as well as taken apart, because washShadowStyle needs the theme object itself.
  const theme = useSuiteTheme();
  const { colors, radius, space } = theme;
  // The shadow style comes after the card's own, so it wins wherever both set the same property.
  // The 1 high line splits the six rows into two groups of three, and the card's gap spaces it
  // like a row.
  return (
    <View
      style={[
        {
          gap: space[16],
          padding: space[16],
          borderRadius: radius.card,
          backgroundColor: colors.card,
        },
        washShadowStyle("primary", theme),
      ]}
    >
      <MenuRow />
      <MenuRow />
      <MenuRow />
      <View style={{ height: 1, backgroundColor: colors.skeletonMap }} />
      <MenuRow />
      <MenuRow />
      <MenuRow />
    </View>
  );
}

function MenuRow() {
  const { radius } = useSuiteTheme();
  // DiscAndLines takes a list of lines, so even a single line of 160 by 12 is written as a list
  // within a list.
  return (
    <BoneEnds>
      <DiscAndLines disc={24} lines={[[160, 12]]} />
      <SuiteSkeleton width={16} height={16} radius={radius.md} tone="map" />
    </BoneEnds>
  );
}
