/*
 * Stands in for the page during a first load, with blocks whose heights are worked out from the
 * theme's line heights and spacing. The calculation repeats the layout of the real cards, so a
 * change to their padding, gaps or text variants must be made here too, or the page jumps when the
 * data arrives.
 */
import {
  SuiteSkeleton,
  type SuiteTypeVariant,
  useSuiteLayout,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useWindowDimensions, View } from "react-native";
import { InColumns } from "@/kit/in-columns";
import { LoadingGroup } from "@/kit/loading-group";
import { fitsTwoColumns } from "@/kit/window-size";
import { hasNarrowBalance } from "./balance-card";

/** Bones as high as the balance, the two weeks, the two charts and the first rows will be. */
export function EarningsSkeleton() {
  const { radius, space } = useSuiteTheme();
  // In two columns the breakdown's bone takes the height of the trend's beside it, and a second
  // list appears; in one column each has its own height and one list is enough.
  const isWide = fitsTwoColumns(useSuiteLayout());
  const { balance, tile, trend, breakdown, title, row } = useHeights();
  const bone = (height: number) => (
    <SuiteSkeleton tone="strong" height={height} radius={radius.card} />
  );
  const rows = (
    <View style={{ gap: space[8] }}>
      <SuiteSkeleton tone="strong" height={title} width="50%" />
      {bone(row)}
      {bone(row)}
    </View>
  );
  return (
    <LoadingGroup style={{ gap: space[16] }}>
      {bone(balance)}
      <View style={{ flexDirection: "row", gap: space[16] }}>
        <View style={{ flex: 1 }}>{bone(tile)}</View>
        <View style={{ flex: 1 }}>{bone(tile)}</View>
      </View>
      <InColumns>
        {bone(trend)}
        {bone(isWide ? trend : breakdown)}
      </InColumns>
      <InColumns>
        {rows}
        {isWide && rows}
      </InColumns>
    </LoadingGroup>
  );
}

/** Of the cards of a restaurant that sells and is paid out, from the lines that stand in them. */
function useHeights() {
  const { control, space, type } = useSuiteTheme();
  const { fontScale } = useWindowDimensions();
  const isNarrow = hasNarrowBalance(useSuiteLayout());
  // Only text grows with the font scale; gaps and padding don't.
  const line = (variant: SuiteTypeVariant) => type[variant].line * fontScale;
  const badge = line("label") + 2 * space[4] + 2;
  const frame = 2 * space[16] + 2;
  // A wide card has the badge beside the label and the account link below, whose negative margin
  // takes space[12] off its touch height. A narrow one has the badge on a line of its own, so the
  // label's line is what remains to add.
  const account = isNarrow ? line("label") : control.touch - space[12];
  return {
    balance: 2 * space[16] + badge + line("displayLg") + account + 2 * space[4],
    tile: frame + line("label") + line("priceLg") + badge + 2 * space[4],
    trend: frame + line("title") + space[12] + 140,
    breakdown: frame + line("title") + 2 * (space[12] + line("label") + space[4] + 8),
    title: line("title"),
    row: 2 * space[12] + 2 + line("price") + space[4] + badge,
  };
}
