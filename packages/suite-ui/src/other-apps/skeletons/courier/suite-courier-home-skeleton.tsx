/*
 * Draws the placeholder for a courier's home screen: a map panel, a card with a disc and lines,
 * and two equal cards under a heading. The panel sits outside the padded blocks, and its parts lie
 * on top of each other in the order they are rendered: streets, pin, pill. When embedded, the
 * header goes together with its top padding, while the bottom padding stays.
 */
import { View } from "react-native";
import {
  BoneDisc,
  BoneEnds,
  BoneLines,
  BonePad,
  SectionHead,
  type SkeletonInScreenProps,
} from "../../../skeletons/bones";
import { SuiteSkeleton } from "../../../skeletons/suite-skeleton";
import { suitePlatformShadow, useSuiteTheme } from "../../../theme/theme-context";
import { DiscAndLines, TintedWash } from "./courier-bones";

export function SuiteCourierHomeSkeleton({ embedded = false }: SkeletonInScreenProps) {
  const { space } = useSuiteTheme();
  return (
    <View style={{ gap: space[16], paddingBottom: space[24] }}>
      {!embedded && (
        <BonePad style={{ paddingTop: space[12] }}>
          <BoneEnds>
            <SuiteSkeleton width={130} height={24} />
            <BoneDisc size={36} />
          </BoneEnds>
        </BonePad>
      )}
      <MapPanel />
      <BonePad gap={space[16]}>
        <TintedWash row shadow="mist">
          <DiscAndLines
            disc={40}
            lines={[
              [120, 14],
              [80, 10],
            ]}
          />
          <SuiteSkeleton width={50} height={20} radius={10} />
        </TintedWash>
        <SectionHead title={[93, 13]} action={[60, 12]} />
        <View style={{ flexDirection: "row", gap: space[12] }}>
          <HotspotCard />
          <HotspotCard />
        </View>
      </BonePad>
    </View>
  );
}

/**
 * The children are all placed absolutely and add no height, so the panel has to state its own. The
 * shares in the grid and the pin are taken from these 320.
 */
function MapPanel() {
  const { colors } = useSuiteTheme();
  return (
    <View style={{ height: 320, overflow: "hidden", backgroundColor: colors.primaryTint }}>
      <MapGrid />
      <MapPin />
      <GoOnlinePill />
    </View>
  );
}

/** Streets, by shares of the panel: they move with its width. */
function MapGrid() {
  const { colors } = useSuiteTheme();
  // The lines take no touches, so they never get in the way of what lies beneath them.
  const street = {
    position: "absolute",
    opacity: 0.6,
    pointerEvents: "none",
    backgroundColor: colors.skeletonMap,
  } as const;
  // In a panel of 390 × 320 the streets run at 100 and 240 from the top and at 120 and 280 from
  // the left.
  return (
    <>
      <View style={[street, { top: "31.25%", left: 0, right: 0, height: 1 }]} />
      <View style={[street, { top: "75%", left: 0, right: 0, height: 1 }]} />
      <View style={[street, { left: "30.769%", top: 0, bottom: 0, width: 1 }]} />
      <View style={[street, { left: "71.795%", top: 0, bottom: 0, width: 1 }]} />
    </>
  );
}

/**
 * A faint halo with a solid dot in it. In a panel of 390 × 320 the halo starts at (160, 120) and
 * the dot at (166, 126); with half their sizes added, 12 and 6, both have their centre at (172,
 * 132). Moving one means moving the other.
 */
function MapPin() {
  const { colors } = useSuiteTheme();
  const disc = { position: "absolute", borderRadius: 12, backgroundColor: colors.primary } as const;
  return (
    <>
      <View
        style={[disc, { left: "41.026%", top: "37.5%", width: 24, height: 24, opacity: 0.3 }]}
      />
      <View style={[disc, { left: "42.564%", top: "39.375%", width: 12, height: 12 }]} />
    </>
  );
}

/**
 * The outer strip spans the panel and centres the pill, which therefore needs no offset of its own
 * at any width. The pill's top is at 320 - 24 - 45 = 251, just below the lower street at 240.
 */
function GoOnlinePill() {
  const { colors, radius, shadow, space } = useSuiteTheme();
  // Stronger than the kinds washShadowStyle knows, with an opacity of 0.1 against 0.03 at most,
  // and therefore put together here.
  const lift = suitePlatformShadow("", {
    shadowColor: shadow.card.shadowColor,
    shadowOpacity: 0.1,
    shadowRadius: 12,
    shadowOffset: { width: 0, height: 4 },
    elevation: 4,
  });
  return (
    <View style={{ position: "absolute", left: 0, right: 0, bottom: 24, alignItems: "center" }}>
      <View
        style={[
          {
            width: 175,
            height: 45,
            flexDirection: "row",
            alignItems: "center",
            justifyContent: "center",
            gap: space[8],
            borderRadius: radius.pill,
            backgroundColor: colors.primaryTint,
          },
          lift,
        ]}
      >
        <View style={{ width: 8, height: 8, borderRadius: 4, backgroundColor: colors.card }} />
        <SuiteSkeleton width={63} height={13} />
      </View>
    </View>
  );
}

/**
 * The flex gives both cards the same share of the row: with 350 to fill and a gap of 12, each is
 * 169 wide. The lines below the picture keep their fixed widths.
 */
function HotspotCard() {
  const { radius } = useSuiteTheme();
  return (
    <TintedWash padding={12} gap={8} radius={radius.lg} style={{ flex: 1 }}>
      <SuiteSkeleton height={70} radius={radius.md} tone="strong" />
      <BoneLines
        sizes={[
          [90, 12],
          [50, 8],
        ]}
      />
    </TintedWash>
  );
}
