/*
 * Draws two bones at the opposite ends of a full-width row, for layouts that show a label with a
 * value.
 */
import { type DimensionValue, View } from "react-native";
import { SuiteSkeleton } from "../../skeletons/suite-skeleton";

export type SuiteSkeletonRowProps = {
  left: DimensionValue;
  right: DimensionValue;
  /**
   * Applies to both bones, 12 when left out.
   */
  height?: number;
  /**
   * Rounds the right bone only; the left one is given no radius.
   */
  rightRadius?: number;
};

export function SuiteSkeletonRow({ left, right, height = 12, rightRadius }: SuiteSkeletonRowProps) {
  return (
    <View
      style={{
        width: "100%",
        flexDirection: "row",
        alignItems: "center",
        justifyContent: "space-between",
      }}
    >
      <SuiteSkeleton width={left} height={height} />
      <SuiteSkeleton width={right} height={height} radius={rightRadius} />
    </View>
  );
}
