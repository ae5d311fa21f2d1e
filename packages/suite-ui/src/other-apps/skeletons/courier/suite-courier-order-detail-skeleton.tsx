/*
 * Draws the placeholder for an order detail: two person cards around a media block and a three-row
 * card, with a button-high bar at the end. A single padded column sets the gap between them. With
 * `embedded` the header row and the bottom padding drop out, while the cards stay the same.
 */
import { View } from "react-native";
import { BoneDisc, BonePad, type SkeletonInScreenProps } from "../../../skeletons/bones";
import { SuiteSkeleton } from "../../../skeletons/suite-skeleton";
import { useSuiteTheme } from "../../../theme/theme-context";
import { SuiteSkeletonRow } from "../suite-skeleton-row";
import { DiscAndLines, TintedWash } from "./courier-bones";

export function SuiteCourierOrderDetailSkeleton({ embedded = false }: SkeletonInScreenProps) {
  const { control, radius, space } = useSuiteTheme();
  // When embedded, the style is `false`, which React Native ignores, so the outer view adds no
  // spacing of its own.
  return (
    <View style={!embedded && { paddingBottom: space[24] }}>
      <BonePad gap={space[16]}>
        {!embedded && (
          <View
            style={{
              height: control.header,
              flexDirection: "row",
              alignItems: "center",
              gap: space[12],
            }}
          >
            <BoneDisc size={36} />
            <SuiteSkeleton width={140} height={20} />
          </View>
        )}
        <PersonCard title={120} subtitle={180} />
        <SuiteSkeleton height={180} radius={radius.lg} tone="media" />
        <TintedWash shadow gap={space[12]}>
          <SuiteSkeletonRow left={90} right={60} height={12} />
          <SuiteSkeletonRow left={120} right={44} height={12} />
          <SuiteSkeletonRow left={70} right={70} height={12} />
        </TintedWash>
        <PersonCard title={100} subtitle={150} />
        <SuiteSkeleton height={control.buttonMd} tone="strong" />
      </BonePad>
    </View>
  );
}

/**
 * Both numbers are line widths; the heights are fixed here at 14 and 10. A title of 120 and a
 * subtitle of 180 give the pairs [120, 14] and [180, 10] beside a disc of 40.
 */
function PersonCard({ title, subtitle }: { title: number; subtitle: number }) {
  return (
    <TintedWash row shadow style={{ justifyContent: "flex-start" }}>
      <DiscAndLines
        disc={40}
        lines={[
          [title, 14],
          [subtitle, 10],
        ]}
      />
    </TintedWash>
  );
}
