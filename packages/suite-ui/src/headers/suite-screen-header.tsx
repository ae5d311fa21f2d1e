/*
 * Lays out the top row of a screen: a back button, a centred title with an optional subtitle, and
 * a place for something trailing. The title is a level 1 heading and is also handed to
 * useSuiteSpokenScreen. The back button takes its word from the provider's strings unless the
 * screen brings its own.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { useSuiteSpokenScreen } from "../signals/spoken-title";
import { SuiteText } from "../text/suite-text";
import { useSuiteStrings, useSuiteTheme } from "../theme/theme-context";
import type { SuiteColorName } from "../theme/tokens";
import { headingLevel } from "./heading-level";
import {
  SuiteIconButton,
  type SuiteIconButtonProps,
  type SuiteIconButtonShape,
  type SuiteIconButtonVariant,
} from "./suite-icon-button";

export type SuiteScreenHeaderProps = {
  title: string;
  /**
   * An empty string counts as none: no second line is drawn and the title keeps its heading size.
   */
  subtitle?: string;
  /** Without it there is no back button. */
  onBack?: SuiteIconButtonProps["onPress"];
  backLabel?: string;
  /**
   * The header asks for a shadow only with "white", so the default "plain" gets none.
   */
  backVariant?: SuiteIconButtonVariant;
  backShape?: SuiteIconButtonShape;
  backDisabled?: boolean;
  /**
   * Its place is as wide as one icon button and doesn't shrink or grow, so the content should fit
   * that width.
   */
  trailing?: ReactNode;
  titleTone?: SuiteColorName;
  /**
   * Exactly 1 lets the letters shrink to fit, down to 0.75 of their size: a title of 20 may go
   * down to 15. With 2, the default, the size stays fixed.
   */
  titleNumberOfLines?: number;
};

export function SuiteScreenHeader({
  title,
  subtitle,
  onBack,
  backLabel,
  backVariant = "plain",
  backShape = "circle",
  backDisabled,
  trailing,
  titleTone,
  titleNumberOfLines = 2,
}: SuiteScreenHeaderProps) {
  const { control, space, type } = useSuiteTheme();
  const strings = useSuiteStrings();
  useSuiteSpokenScreen(title);
  // A subtitle switches the title to the size and line height of "title". The variant stays
  // "heading", so the rest of the look still comes from there.
  const titleType = subtitle ? type.title : type.heading;
  // Both ends are equally wide, whether filled or not, so that the title stays in the middle.
  const end = { width: control.iconButton, flexShrink: 0 };
  return (
    <View
      style={{
        flexDirection: "row",
        alignItems: "center",
        minHeight: control.header,
        gap: space[12],
        paddingVertical: space[8],
      }}
    >
      <View style={end}>
        {onBack && (
          <SuiteIconButton
            accessibilityLabel={backLabel ?? strings.back}
            onPress={onBack}
            variant={backVariant}
            shape={backShape}
            elevated={backVariant === "white"}
            disabled={backDisabled}
          />
        )}
      </View>
      <View style={{ flex: 1, minWidth: 0, alignItems: "center" }}>
        <SuiteText
          {...headingLevel(1)}
          variant="heading"
          tone={titleTone}
          numberOfLines={titleNumberOfLines}
          adjustsFontSizeToFit={titleNumberOfLines === 1}
          minimumFontScale={0.75}
          style={{ textAlign: "center", fontSize: titleType.size, lineHeight: titleType.line }}
        >
          {title}
        </SuiteText>
        {!!subtitle && (
          <SuiteText
            variant="caption"
            tone="inkSubtle"
            numberOfLines={2}
            style={{ textAlign: "center" }}
          >
            {subtitle}
          </SuiteText>
        )}
      </View>
      <View style={[end, { alignItems: "flex-end" }]}>{trailing}</View>
    </View>
  );
}
