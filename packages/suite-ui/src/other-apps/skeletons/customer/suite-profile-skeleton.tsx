/*
 * Draws the placeholder for a customer's profile: a centred portrait with two lines, then one card
 * for each entry of a list of widths. It is always laid out as a whole screen, since BoneColumn
 * gets no flag.
 */
import { View } from "react-native";
import { BoneDisc, BoneEnds } from "../../../skeletons/bones";
import { SuiteSkeleton } from "../../../skeletons/suite-skeleton";
import { useSuiteTheme } from "../../../theme/theme-context";
import { BoneCard, BoneColumn } from "./customer-bones";

/**
 * Each number is both the width of a row's label and its React key, so the values must stay
 * distinct. Adding a number adds a row.
 */
const MENU = [130, 100, 150, 90, 120, 110];

export function SuiteProfileSkeleton() {
  const { radius, space } = useSuiteTheme();
  return (
    <BoneColumn>
      <View style={{ alignItems: "center", gap: space[8] }}>
        <BoneDisc size={88} />
        <SuiteSkeleton width={120} height={18} />
        <SuiteSkeleton width={170} height={12} />
      </View>
      <View style={{ gap: space[8] }}>
        {MENU.map((width) => (
          <BoneCard key={width} border="subtle" radius={radius.lg}>
            <BoneEnds>
              <View style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}>
                <BoneDisc size={24} />
                <SuiteSkeleton width={width} height={12} />
              </View>
              <SuiteSkeleton width={8} height={12} radius={6} />
            </BoneEnds>
          </BoneCard>
        ))}
      </View>
    </BoneColumn>
  );
}
