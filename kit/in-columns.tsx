import { useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { Children, isValidElement, type ReactNode } from "react";
import { View } from "react-native";
import { fitsTwoColumns } from "./window-size";

type InColumnsProps = { gap?: 8 | 12 | 16; children: ReactNode };

/** Parts of a page, two to a line where there is room and else one below the other. */
export function InColumns({ gap = 16, children }: InColumnsProps) {
  const { space } = useSuiteTheme();
  const isWide = fitsTwoColumns(useSuiteLayout());
  const parts = Children.toArray(children).filter(isValidElement);
  const cell = {
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 0,
    flexBasis: isWide ? "45%" : "100%",
  } as const;
  return (
    <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[gap] }}>
      {parts.map((part) => (
        <View key={part.key} style={cell}>
          {part}
        </View>
      ))}
      {/* The last one of an odd number stays as wide as the others. */}
      {isWide && parts.length % 2 === 1 && <View style={cell} />}
    </View>
  );
}
