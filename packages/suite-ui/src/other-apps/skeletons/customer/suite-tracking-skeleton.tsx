/*
 * Draws the placeholder for order tracking: a map, a status card, a timeline of four steps and a
 * courier bar at the foot. The map and the bar stand outside BonePad and reach both edges, while
 * the header and cards are padded. `embedded` removes only the header, and the rest is the same in
 * both forms.
 */
import { View } from "react-native";
import { BoneSvg } from "../../../skeletons/bone-svg";
import {
  BoneDisc,
  BoneEnds,
  BoneLines,
  BonePad,
  type SkeletonInScreenProps,
} from "../../../skeletons/bones";
import { skeletonXml } from "../../../skeletons/skeleton-xml";
import { SuiteSkeleton } from "../../../skeletons/suite-skeleton";
import { useSuiteTheme } from "../../../theme/theme-context";
import { BoneCard, BottomBar, ScreenHeader } from "./customer-bones";

export function SuiteTrackingSkeleton({ embedded = false }: SkeletonInScreenProps) {
  const { space } = useSuiteTheme();
  // Two children share the height: everything above the bar, and the bar. With spare room
  // `space-between` sends the bar to the bottom, which would go wrong if the upper parts weren't
  // grouped in one view. Only the last step is marked `last`, and the card around the steps has no
  // gap, so their connecting lines meet.
  return (
    <View style={{ flexGrow: 1, justifyContent: "space-between", gap: space[16] }}>
      <View style={{ gap: space[12] }}>
        {!embedded && (
          <BonePad>
            <ScreenHeader titleWidth={110} />
          </BonePad>
        )}
        <MapPanel />
        <BonePad gap={space[12]}>
          <BoneCard row border="subtle" gap={12}>
            <BoneDisc size={44} />
            <BoneLines
              sizes={[
                [130, 14],
                [90, 10],
              ]}
            />
          </BoneCard>
          <BoneCard border="subtle">
            <TimelineStep width={140} />
            <TimelineStep width={180} />
            <TimelineStep width={110} />
            <TimelineStep width={150} last />
          </BoneCard>
        </BonePad>
      </View>
      <BottomBar>
        <BoneEnds>
          <View style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}>
            <BoneDisc size={48} />
            <View style={{ gap: space[8] }}>
              <SuiteSkeleton width={110} height={14} />
              <View style={{ flexDirection: "row", gap: space[8] }}>
                <SuiteSkeleton width={40} height={8} />
                <SuiteSkeleton width={60} height={8} />
              </View>
            </View>
          </View>
          <View style={{ flexDirection: "row", gap: space[8] }}>
            <BoneDisc size={36} />
            <BoneDisc size={36} />
          </View>
        </BoneEnds>
      </BottomBar>
    </View>
  );
}

function MapPanel() {
  const { colors } = useSuiteTheme();
  // The route is centred by the panel: 120 high in 260, it runs from 70 to 190. The discs are
  // absolute, so they take no part in that centring and lie over the route at fixed offsets from
  // the panel's top left corner.
  return (
    <View
      style={{
        height: 260,
        alignItems: "center",
        justifyContent: "center",
        overflow: "hidden",
        backgroundColor: colors.skeletonMap,
      }}
    >
      <BoneSvg xml={skeletonXml.mapRoute} width={220} height={120} />
      <View style={{ position: "absolute", left: 140, top: 110 }}>
        <BoneDisc size={28} />
      </View>
      <View style={{ position: "absolute", left: 240, top: 60 }}>
        <BoneDisc size={16} />
      </View>
    </View>
  );
}

/**
 * Pass `last` for the final step, as it has nothing below to connect to.
 */
function TimelineStep({ width, last = false }: { width: number; last?: boolean }) {
  const { colors, space } = useSuiteTheme();
  // The height is the sum of its parts: a disc of 12 and a line of 20 make 32, and the last step
  // has the disc alone. The text needs 12 + 4 + 8 = 24, less than 32, so it never stretches the
  // row and the line ends where the next disc starts. Change these numbers together.
  return (
    <View style={{ flexDirection: "row", gap: space[12] }}>
      <View style={{ width: 16, height: last ? 12 : 32, alignItems: "center" }}>
        <BoneDisc size={12} />
        {!last && (
          <View
            style={{ width: 2, height: 20, borderRadius: 1, backgroundColor: colors.skeleton }}
          />
        )}
      </View>
      <BoneLines
        sizes={[
          [width, 12],
          [60, 8],
        ]}
        style={{ gap: 4 }}
      />
    </View>
  );
}
