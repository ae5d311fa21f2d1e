/*
 * Draws a pressable entry with an optional icon tile, a title, a body, a time and a chevron.
 * `unread` changes several things together: border, background, the title's weight, the body's
 * opacity and a dot beside the title. The layout follows the window too: larger letters raise the
 * line limits and the height kept for the dot, and a narrow window moves `meta` from beside the
 * title to below the body.
 */
import type { ReactNode } from "react";
import { useWindowDimensions, View } from "react-native";
import { useSuiteLayout } from "../layout/use-suite-layout";
import { SuitePressable, type SuitePressableProps } from "../pressable/suite-pressable";
import { SuiteGlyph } from "../text/suite-glyph";
import { SuiteIconTile } from "../text/suite-icon-tile";
import { SuiteText } from "../text/suite-text";
import { useSuiteLineLimit } from "../text/use-suite-line-limit";
import { useSuiteTheme } from "../theme/theme-context";
import { suiteColorAlpha } from "../theme/tokens";

/**
 * `accessibilityRole` isn't taken over, so the entry keeps the pressable's own default, a button.
 */
export type SuiteNoticeRowProps = Pick<
  SuitePressableProps,
  "accessibilityHint" | "accessibilityLabel" | "onPress"
> & {
  title: string;
  body?: string;
  /** Such as how long ago it came. */
  meta?: string;
  /**
   * Stands in a tile with a side of 36 or 40, depending on the density; without it there is no
   * tile and the texts begin at the edge.
   */
  leading?: ReactNode;
  /**
   * Colours the tile around `leading`, so it does nothing without one. The theme's pale primary
   * surface is used when it is missing.
   */
  leadingBackgroundColor?: string;
  unread?: boolean;
  /**
   * Goes by this flag alone; a missing `onPress` doesn't take the chevron away.
   */
  showChevron?: boolean;
};

/** One entry of an inbox. */
export function SuiteNoticeRow({
  title,
  body,
  meta,
  leading,
  leadingBackgroundColor,
  unread = false,
  showChevron = true,
  accessibilityLabel,
  accessibilityHint,
  onPress,
}: SuiteNoticeRowProps) {
  const { colors, density, fonts, radius, shadow, space, type } = useSuiteTheme();
  // Makes the box with the dot grow along with the letters. It is as high as one line of the
  // title, so the dot stays level with the first line when the title takes two.
  const { fontScale } = useWindowDimensions();
  // Takes a limit meant for normal letters and gives the one for the current size; at a font scale
  // of 2, 2 lines become 4. Only the title and the body go through it, `meta` has fixed limits.
  const lineLimit = useSuiteLineLimit();
  // At 360 `meta` still stands beside the title, sharing at most 38% of that line with the dot. At
  // 359 it gets a single line of its own at the bottom, while the dot stays where it was.
  const isNarrow = useSuiteLayout().width < 360;
  // Given to the pressable and to the bordered view inside it, so that the tinted layer covers the
  // solid one fully even when there is little text. The two share their corner radius for the same
  // reason.
  const minHeight = density.compact ? 60 : 68;
  // Missing and empty parts are dropped before joining: "New review" without a body but with "5
  // min ago" is spoken as "New review. 5 min ago". The time comes last in speech, wherever it is
  // drawn.
  return (
    <SuitePressable
      accessibilityLabel={accessibilityLabel ?? [title, body, meta].filter(Boolean).join(". ")}
      accessibilityHint={accessibilityHint}
      haptic="selection"
      onPress={onPress}
      // Without a solid layer beneath, the phone's shadow would show through the unread tint.
      style={[
        { minHeight, borderRadius: radius.card, backgroundColor: colors.canvas },
        shadow.card,
      ]}
    >
      <View
        style={{
          flexDirection: "row",
          alignItems: "center",
          gap: space[12],
          minHeight,
          padding: space[12],
          borderWidth: 1,
          borderRadius: radius.card,
          borderColor: unread ? suiteColorAlpha(colors.primary, 0.72) : colors.border,
          backgroundColor: unread ? suiteColorAlpha(colors.primary, 0.045) : colors.card,
        }}
      >
        {!!leading && (
          <SuiteIconTile
            side={density.compact ? 36 : 40}
            radius={radius.lg}
            color={leadingBackgroundColor ?? colors.primarySurface}
          >
            {leading}
          </SuiteIconTile>
        )}
        <View style={{ flex: 1, gap: space[4] }}>
          <View style={{ flexDirection: "row", alignItems: "flex-start", gap: space[8] }}>
            <SuiteText
              numberOfLines={lineLimit(2)}
              style={{ flex: 1, minWidth: 0, fontFamily: unread ? fonts.bodyBold : fonts.bodySemi }}
            >
              {title}
            </SuiteText>
            <View
              style={{
                flexDirection: "row",
                alignItems: "center",
                gap: space[8],
                maxWidth: "38%",
                // As high as the title's first line.
                minHeight: type.body.line * fontScale,
              }}
            >
              {unread && (
                <View
                  style={{
                    width: 7,
                    height: 7,
                    borderRadius: radius.pill,
                    backgroundColor: colors.primary,
                  }}
                />
              )}
              {!!meta && !isNarrow && (
                <SuiteText
                  variant="caption"
                  tone="inkSubtle"
                  numberOfLines={2}
                  style={{ flexShrink: 1, textAlign: "right" }}
                >
                  {meta}
                </SuiteText>
              )}
            </View>
          </View>
          {!!body && (
            <SuiteText
              variant="caption"
              tone="inkMuted"
              numberOfLines={lineLimit(3)}
              style={{ opacity: unread ? 1 : 0.82 }}
            >
              {body}
            </SuiteText>
          )}
          {!!meta && isNarrow && (
            <SuiteText variant="caption" tone="inkSubtle" numberOfLines={1}>
              {meta}
            </SuiteText>
          )}
        </View>
        {showChevron && (
          <SuiteGlyph name="chevronRight" size={16} color={colors.inkSubtle} strokeWidth={1.9} />
        )}
      </View>
    </SuitePressable>
  );
}
