/*
 * Draws grey blocks in the outline of the dish form while there is neither a form nor a failure to
 * show.
 */
import { SuiteSkeleton, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { LoadingGroup } from "@/kit/loading-group";
import { isWideWindow } from "@/kit/window-size";

/** Stands where the form will be. */
export function ItemPlaceholder() {
  const { radius, space } = useSuiteTheme();
  // The same test and the same 38% column as in ItemForm keep the blocks from changing sides when
  // the real form takes their place; a change to one layout needs the other to follow.
  const isWide = isWideWindow(useSuiteLayout());
  // `as const` keeps the tone a literal type rather than a plain string once it is spread.
  const block = { tone: "strong", radius: radius.lg } as const;
  return (
    <LoadingGroup style={{ gap: space[16] }}>
      <View style={{ flexDirection: isWide ? "row" : "column", gap: space[16] }}>
        <SuiteSkeleton {...block} width={isWide ? "38%" : "100%"} height={isWide ? 240 : 180} />
        <View style={[{ gap: space[12] }, isWide && { flex: 1 }]}>
          <SuiteSkeleton {...block} height={48} />
          <SuiteSkeleton {...block} height={88} />
          <SuiteSkeleton {...block} height={48} />
          <SuiteSkeleton {...block} height={48} />
        </View>
      </View>
      <SuiteSkeleton height={132} radius={radius.lg} tone="tint" />
      <SuiteSkeleton {...block} height={168} />
    </LoadingGroup>
  );
}
