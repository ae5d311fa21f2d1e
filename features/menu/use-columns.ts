import { useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import type { ViewStyle } from "react-native";
import { isWideWindow } from "@/kit/window-size";

/** Dishes stand in two columns where the window has room for them. */
export function useColumns() {
  const { space } = useSuiteTheme();
  const columns = isWideWindow(useSuiteLayout()) ? 2 : 1;
  const gap = space[12];
  // Half of the gap on each side of a card, so that it is exact in a window of any width.
  const cardStyle: ViewStyle = {
    marginBottom: gap,
    ...(columns === 2 && { width: "50%", paddingHorizontal: gap / 2 }),
  };
  const columnWrapperStyle = columns === 2 && { marginHorizontal: -gap / 2 };
  return { columns, listLayout: { columns, cardStyle, columnWrapperStyle } } as const;
}
