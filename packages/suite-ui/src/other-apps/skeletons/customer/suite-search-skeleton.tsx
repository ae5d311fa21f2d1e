/*
 * Draws the placeholder for a search: a field, three filter chips and five result cards. Inside a
 * screen that has its own header, `embedded` leaves just the results, and BoneColumn drops its top
 * and side padding to match.
 */
import { View } from "react-native";
import { BoneDisc, BoneEnds, type SkeletonInScreenProps } from "../../../skeletons/bones";
import { SuiteSkeleton } from "../../../skeletons/suite-skeleton";
import { useSuiteTheme } from "../../../theme/theme-context";
import { BoneCard, BoneColumn } from "./customer-bones";

export function SuiteSearchSkeleton({ embedded = false }: SkeletonInScreenProps) {
  const { radius, space } = useSuiteTheme();
  // The field and the chips are direct children of the column through the fragment, so each gets
  // the column's gap. The results have a wrapper with a gap of their own.
  return (
    <BoneColumn embedded={embedded}>
      {!embedded && (
        <>
          <SuiteSkeleton height={48} tone="strong" />
          <View style={{ flexDirection: "row", gap: space[8] }}>
            <SuiteSkeleton width={80} height={32} radius={radius.md} />
            <SuiteSkeleton width={96} height={32} tone="strong" />
            <SuiteSkeleton width={72} height={32} radius={radius.md} />
          </View>
        </>
      )}
      <View style={{ gap: space[12] }}>
        <ResultCard />
        <ResultCard />
        <ResultCard />
        <ResultCard />
        <ResultCard />
      </View>
    </BoneColumn>
  );
}

function ResultCard() {
  const { radius, space } = useSuiteTheme();
  // The text column needs `flex: 1` so that BoneEnds has the whole free width to spread its line
  // and disc over. Long lines are clipped at the column's edge.
  return (
    <BoneCard row shadow border="none" gap={12}>
      <SuiteSkeleton width={80} height={80} radius={radius.md} tone="strong" />
      <View style={{ flex: 1, gap: space[8], overflow: "hidden" }}>
        <SuiteSkeleton width={140} height={14} />
        <SuiteSkeleton width={100} height={10} />
        <BoneEnds>
          <SuiteSkeleton width={60} height={10} />
          <BoneDisc size={16} />
        </BoneEnds>
      </View>
    </BoneCard>
  );
}
