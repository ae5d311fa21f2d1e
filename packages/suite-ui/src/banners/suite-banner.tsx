/*
 * Draws a notice card with an icon tile, a title, an optional body and an optional action. The
 * tone picks a row from the table at the end, and that row's theme colour names and glyph dress
 * the whole card. Warnings and dangers are also marked as alerts for screen readers. The action's
 * props are gathered once and handed either to a small link or to a full-width button, depending
 * on the layout.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { SuiteButton } from "../buttons/suite-button";
import { useNewsRegion } from "../signals/news-region";
import type { SuiteGlyphName } from "../text/glyph-paths";
import { SuiteGlyph } from "../text/suite-glyph";
import { SuiteIconTile } from "../text/suite-icon-tile";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";
import { type SuiteColorName, suiteColorAlpha } from "../theme/tokens";
import { BannerLink } from "./banner-link";

export type SuiteBannerTone = "info" | "success" | "warning" | "danger";

export type SuiteBannerProps = {
  title: string;
  body?: string;
  tone?: SuiteBannerTone;
  /** The action is drawn only with both a label and a handler. */
  actionLabel?: string;
  /**
   * Called on press, but not while the action is loading or disabled in the compact layout, where
   * the link blocks it.
   */
  onAction?: () => void;
  actionLoading?: boolean;
  actionDisabled?: boolean;
  actionAccessibilityLabel?: string;
  actionAccessibilityHint?: string;
  /**
   * Compact gives a small pill at the left; full gives a wide button, destructive for danger and
   * secondary for the other tones.
   */
  actionLayout?: "compact" | "full";
  /** Takes the place of the glyph in the tile. */
  icon?: ReactNode;
  /**
   * Replaces the tone's own glyph, and counts only if no icon is given.
   */
  iconName?: SuiteGlyphName;
  showIcon?: boolean;
  compact?: boolean;
};

export function SuiteBanner({
  title,
  body,
  tone = "info",
  actionLabel,
  onAction,
  actionLoading = false,
  actionDisabled = false,
  actionAccessibilityLabel = actionLabel,
  actionAccessibilityHint,
  actionLayout = "compact",
  icon,
  iconName,
  showIcon = true,
  compact = false,
}: SuiteBannerProps) {
  const { colors, control, fonts, radius, shadow, space, type } = useSuiteTheme();
  const newsRegion = useNewsRegion();
  // The fallback catches a tone outside the type that arrives at run time, which would otherwise
  // fail on the next line.
  const look = TONES[tone] ?? TONES.info;
  const accent = colors[look.accent];
  // Decides both the alert role and the live region. Info and success get neither, so they don't
  // interrupt the reader.
  const isUrgent = tone === "warning" || tone === "danger";
  // Gathers the props that both kinds of button take under the same names, so that the two layouts
  // can't drift apart.
  const action = actionLabel &&
    onAction && {
      label: actionLabel,
      onPress: onAction,
      loading: actionLoading,
      disabled: actionDisabled,
      accessibilityLabel: actionAccessibilityLabel,
      accessibilityHint: actionAccessibilityHint,
    };

  // Title and body form one accessible element with a joined name. The action stands outside it,
  // because a control inside would be swallowed by the group and couldn't be reached by itself.
  // Without a body, the card takes a button's minimum height and centres its single line.
  return (
    <View
      style={[
        {
          justifyContent: "center",
          gap: space[8],
          minHeight: body ? undefined : control.buttonLg,
          padding: space[compact ? 8 : 12],
          backgroundColor: colors.card,
          borderColor: suiteColorAlpha(accent, 0.28),
          borderWidth: 1,
          borderRadius: radius.xl,
        },
        shadow.card,
      ]}
    >
      <View
        accessible
        accessibilityLabel={body ? `${title}. ${body}` : title}
        accessibilityRole={isUrgent ? "alert" : undefined}
        accessibilityLiveRegion={isUrgent ? newsRegion : undefined}
        style={{ gap: 2, paddingTop: 1 }}
      >
        <View style={{ flexDirection: "row", alignItems: "center", gap: space[8] }}>
          {showIcon && (
            <SuiteIconTile side={compact ? 20 : 22} radius={7} color={colors[look.tile]}>
              {icon ?? (
                <SuiteGlyph
                  name={iconName ?? look.glyph}
                  size={compact ? 14 : 15}
                  color={accent}
                  strokeWidth={2}
                />
              )}
            </SuiteIconTile>
          )}
          <SuiteText
            tone={look.text}
            style={{
              flex: 1,
              fontFamily: fonts.bodySemi,
              lineHeight: body ? type.body.line : 20,
            }}
          >
            {title}
          </SuiteText>
        </View>
        {!!body && (
          <SuiteText variant="caption" tone="inkMuted">
            {body}
          </SuiteText>
        )}
      </View>
      {action && actionLayout === "compact" && (
        <BannerLink {...action} accent={accent} tone={look.text} />
      )}
      {action && actionLayout === "full" && (
        <SuiteButton
          {...action}
          fullWidth
          size="sm"
          variant={tone === "danger" ? "destructive" : "secondary"}
        />
      )}
    </View>
  );
}

type Look = {
  tile: SuiteColorName;
  /** Glyph, border and action. */
  accent: SuiteColorName;
  /**
   * Title and the compact link's label. It is separate from the accent because they can differ: a
   * warning has gold words beside a warningText glyph and border.
   */
  text: SuiteColorName;
  glyph: SuiteGlyphName;
};

/**
 * Stands below the component that uses it, which works because it is read while rendering, after
 * the module has loaded. The Record type demands a row for every tone, so a new tone without a
 * look doesn't compile.
 */
const TONES: Record<SuiteBannerTone, Look> = {
  info: { tile: "primarySurface", accent: "primary", text: "primary", glyph: "info" },
  success: { tile: "successSurface", accent: "success", text: "success", glyph: "checkCircle" },
  warning: { tile: "warningSurface", accent: "warningText", text: "gold", glyph: "alert" },
  danger: { tile: "dangerSurface", accent: "danger", text: "danger", glyph: "alert" },
};
