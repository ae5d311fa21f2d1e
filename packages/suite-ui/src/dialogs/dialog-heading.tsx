/*
 * Draws a dialog's title, with an icon tile beside it where one is due, and its body below. The
 * tone picks a set of theme colour names, which are looked up in the current theme as it draws.
 */
import { View } from "react-native";
import { headingLevel } from "../headers/heading-level";
import { SuiteGlyph } from "../text/suite-glyph";
import { SuiteIconTile } from "../text/suite-icon-tile";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";
import type { SuiteColorName } from "../theme/tokens";
import type { SuiteDialogProps, SuiteDialogTone } from "./dialog-props";

type Look = Record<"fill" | "border" | "glyph" | "title", SuiteColorName>;

/**
 * Typed by tone, so a new tone does not compile until it has a look here.
 */
const LOOKS: Record<SuiteDialogTone, Look> = {
  danger: { fill: "dangerSurface", border: "danger", glyph: "danger", title: "danger" },
  warning: {
    fill: "warningSurface",
    border: "warningText",
    glyph: "warningText",
    title: "gold",
  },
  neutral: { fill: "primarySurface", border: "border", glyph: "primary", title: "ink" },
};

export function DialogHeading({ title, body, tone, iconName, primaryAction }: SuiteDialogProps) {
  const { colors, radius, space } = useSuiteTheme();
  // A tone that is given wins, even over a destructive primary action; without one, such an action
  // makes the heading a danger.
  const mood = tone ?? (primaryAction?.variant === "destructive" ? "danger" : "neutral");
  // A neutral heading has a tile only when an icon is named; the other tones always have one, with
  // "alert" when none is named.
  const look = LOOKS[mood];
  return (
    <>
      <View style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}>
        {(mood !== "neutral" || iconName) && (
          <SuiteIconTile
            side={28}
            radius={radius.md}
            color={colors[look.fill]}
            borderColor={colors[look.border]}
          >
            <SuiteGlyph name={iconName ?? "alert"} size={15} color={colors[look.glyph]} />
          </SuiteIconTile>
        )}
        <SuiteText variant="heading" tone={look.title} {...headingLevel(2)} style={{ flex: 1 }}>
          {title}
        </SuiteText>
      </View>
      {!!body && <SuiteText tone="inkMuted">{body}</SuiteText>}
    </>
  );
}
