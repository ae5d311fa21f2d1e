import { SuiteSkeleton, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { fitsTwoColumns } from "@/kit/fits-two-columns";
import { LoadingGroup } from "@/kit/loading-group";

/** Bones where the balance, the two weeks, the two charts and the first rows will stand. */
export function EarningsSkeleton() {
  const { radius, space } = useSuiteTheme();
  const isWide = fitsTwoColumns(useSuiteLayout());
  const bone = (height: number, isHalf = false) => (
    <View style={isHalf && { flex: 1 }}>
      <SuiteSkeleton tone="strong" height={height} radius={radius.card} />
    </View>
  );
  return (
    <LoadingGroup style={{ gap: space[16] }}>
      {bone(104)}
      <View style={{ flexDirection: "row", gap: space[12] }}>
        {bone(92, true)}
        {bone(92, true)}
      </View>
      <View style={{ flexDirection: isWide ? "row" : "column", gap: space[16] }}>
        {bone(204, isWide)}
        {bone(204, isWide)}
      </View>
      {bone(68)}
      {bone(68)}
    </LoadingGroup>
  );
}
