/*
 * Puts a section's title and an optional action on one row that can wrap. The title is a level 2
 * heading, one below the screen header's, and its size is turned into a text variant by a small
 * table. The action is a pressable of its own, so pressing the title does nothing.
 */
import { useWindowDimensions, View } from "react-native";
import { SuitePressable, type SuitePressableProps } from "../pressable/suite-pressable";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";
import { headingLevel } from "./heading-level";

export type SuiteSectionHeaderProps = {
  title: string;
  /** The action is drawn only with both a label and a handler. */
  actionLabel?: string;
  onAction?: SuitePressableProps["onPress"];
  size?: "heading" | "lg" | "title";
  /**
   * "link" has letters of 13 and "compact" bolder ones of 12. Both keep a line height of 18 and
   * the same minimum touch height.
   */
  actionEmphasis?: "link" | "compact";
  actionAccessibilityHint?: string;
};

/**
 * The label is turned into a boolean before it is tested, since an empty string would otherwise
 * end up as bare text inside a View, which React Native doesn't allow.
 */
export function SuiteSectionHeader({
  title,
  actionLabel,
  onAction,
  size = "heading",
  actionEmphasis = "link",
  actionAccessibilityHint,
}: SuiteSectionHeaderProps) {
  const { control, fonts, space } = useSuiteTheme();
  // The title's least width grows with the reader's font size: 130 at a scale of 1, 195 at 1.5.
  const { fontScale } = useWindowDimensions();
  return (
    <View
      style={{
        flexDirection: "row",
        flexWrap: "wrap",
        alignItems: "center",
        justifyContent: "space-between",
        gap: space[12],
        marginBottom: space[12],
      }}
    >
      <SuiteText
        {...headingLevel(2)}
        variant={TITLES[size] ?? "heading"}
        numberOfLines={2}
        // A long action goes to a line of its own before it takes half the title's, or the room of
        // a long word: phones would break that in the middle.
        style={{ flexGrow: 1, flexShrink: 1, flexBasis: "50%", minWidth: 130 * fontScale }}
      >
        {title}
      </SuiteText>
      {!!actionLabel && onAction && (
        <SuitePressable
          accessibilityLabel={actionLabel}
          accessibilityHint={actionAccessibilityHint}
          haptic="selection"
          onPress={onAction}
          style={{
            minHeight: control.touch,
            maxWidth: "100%",
            flexShrink: 1,
            justifyContent: "center",
            paddingLeft: space[4],
          }}
        >
          <SuiteText
            tone="primary"
            numberOfLines={2}
            style={
              actionEmphasis === "compact"
                ? { fontFamily: fonts.bodyBold, fontSize: 12, lineHeight: 18, letterSpacing: 0.12 }
                : { fontFamily: fonts.bodySemi, fontSize: 13, lineHeight: 18, letterSpacing: 0.065 }
            }
          >
            {actionLabel}
          </SuiteText>
        </SuitePressable>
      )}
    </View>
  );
}

/**
 * Kept as constants because the text's variant wants these exact words and not just any string.
 */
const TITLES = { heading: "heading", lg: "headingLg", title: "title" } as const;
