/*
 * Renders a text for each set of props and checks the part of its final style that those props
 * should decide.
 */
import { render, screen } from "@testing-library/react-native";
import type { SuiteTextProps } from "./suite-text";
import { SuiteText } from "./suite-text";

// An italic heading keeps its upright face, because both faces of its pair are the same. The last
// row shows that a caller's font size doesn't change the variant's line height.
test.each<[SuiteTextProps, object]>([
  [
    {},
    { fontSize: 14, lineHeight: 20, color: "#0B1F18", fontFamily: "PlusJakartaSans_400Regular" },
  ],
  [{ variant: "heading", italic: true }, { fontFamily: "PlusJakartaSans_700Bold" }],
  [{ variant: "displayMd", italic: true }, { fontFamily: "Fraunces_700Bold_Italic" }],
  [{ variant: "caption", italic: true }, { fontFamily: "PlusJakartaSans_400Regular_Italic" }],
  [{ variant: "overline" }, { textTransform: "uppercase" }],
  [{ tone: "danger" }, { color: "#B91C1C" }],
  [{ tone: "primary" }, { color: "#075E4B" }],
  [
    { variant: "title", style: { fontSize: 30 } },
    { fontSize: 30, lineHeight: 22 },
  ],
])("text with %j is drawn with %j", async (props, style) => {
  await render(<SuiteText {...props}>Today</SuiteText>);
  expect(screen.getByText("Today")).toHaveStyle(style);
});
