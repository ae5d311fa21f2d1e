/*
 * Shows a centred message for a screen with nothing to list: an icon, an optional eyebrow, a
 * title, an optional body and up to two buttons. The tone picks a pair of theme colours that the
 * icon and the eyebrow share. Each part is wrapped in `SuiteEnter` with a rising index, which
 * shifts by one when there is an eyebrow. `Actions` gets all the props and decides for itself
 * whether there is anything to offer.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { SuiteButton, type SuiteButtonProps } from "../buttons/suite-button";
import { headingLevel } from "../headers/heading-level";
import { SuiteEnter } from "../motion/suite-enter";
import type { SuiteGlyphName } from "../text/glyph-paths";
import { SuiteGlyph } from "../text/suite-glyph";
import { SuiteIconTile } from "../text/suite-icon-tile";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";
import { type SuiteColorName, suiteColorAlpha } from "../theme/tokens";

export type SuiteEmptyStateTone = "primary" | "danger" | "warning" | "success" | "neutral";

export type SuiteEmptyStateProps = {
  title: string;
  body?: string;
  eyebrow?: string;
  /** Takes the place of the glyph. */
  icon?: ReactNode;
  /**
   * Used only when `icon` is null or undefined; defaults to `info`.
   */
  iconName?: SuiteGlyphName;
  tone?: SuiteEmptyStateTone;
  /**
   * Shrinks the icon tile from 58 to 44 and the glyph from 24 to 20, and tightens the gaps and
   * padding.
   */
  compact?: boolean;
  /** Takes the free height around it, unless it is compact. */
  fill?: boolean;
  /**
   * Without `onAction` this shows nothing, and the same goes the other way round.
   */
  actionLabel?: string;
  onAction?: () => void;
  /**
   * This and the next three reach only the main button; the secondary one has no loading or
   * disabled state.
   */
  actionLoading?: boolean;
  actionDisabled?: boolean;
  actionAccessibilityLabel?: string;
  actionAccessibilityHint?: string;
  secondaryActionLabel?: string;
  onSecondaryAction?: () => void;
  /**
   * Anything but `"full"`, including leaving it out, gives the small centred buttons.
   */
  actionLayout?: "compact" | "full";
};

/**
 * `ink` colours the glyph, the eyebrow's text and, at 0.16 alpha, the tile's border; `surface`
 * lies behind them.
 */
const LOOKS: Record<SuiteEmptyStateTone, { ink: SuiteColorName; surface: SuiteColorName }> = {
  primary: { ink: "primary", surface: "primarySurface" },
  danger: { ink: "danger", surface: "dangerSurface" },
  warning: { ink: "warningText", surface: "warningSurface" },
  success: { ink: "success", surface: "successSurface" },
  neutral: { ink: "inkMuted", surface: "actionSecondary" },
};

const centred = { alignItems: "center" } as const;

/** Says what is missing or went wrong, and offers the way on. */
export function SuiteEmptyState(props: SuiteEmptyStateProps) {
  const { title, body, eyebrow, icon, iconName = "info", tone = "primary" } = props;
  const { compact = false, fill = true } = props;
  const { colors, radius, space } = useSuiteTheme();
  // The type rules out other tones, but one that arrives at run time gets the primary look instead
  // of failing on `look.ink`.
  const look = LOOKS[tone] ?? LOOKS.primary;
  // With an eyebrow, the title, body and actions get the indexes 2, 3 and 4; without one, 1, 2 and
  // 3. A missing body doesn't move the actions forward.
  const afterEyebrow = eyebrow ? 1 : 0;

  // `fill` is on by default, but `compact` wins over it: with both set, `flex` stays undefined and
  // the block is only as high as its content.
  return (
    <View
      style={{
        flex: fill && !compact ? 1 : undefined,
        alignItems: "center",
        justifyContent: "center",
        gap: space[compact ? 8 : 12],
        padding: space[compact ? 8 : 16],
      }}
    >
      <SuiteEnter variant="hero" style={centred}>
        <SuiteIconTile
          side={compact ? 44 : 58}
          radius={radius.pill}
          color={colors[look.surface]}
          borderColor={suiteColorAlpha(colors[look.ink], 0.16)}
        >
          {icon ?? <SuiteGlyph name={iconName} size={compact ? 20 : 24} color={colors[look.ink]} />}
        </SuiteIconTile>
      </SuiteEnter>
      {!!eyebrow && (
        <SuiteEnter index={1} style={centred}>
          <View
            style={{
              paddingHorizontal: space[12],
              paddingVertical: space[4],
              borderRadius: radius.pill,
              backgroundColor: colors[look.surface],
            }}
          >
            <SuiteText variant="label" style={{ color: colors[look.ink] }}>
              {eyebrow}
            </SuiteText>
          </View>
        </SuiteEnter>
      )}
      <SuiteEnter index={1 + afterEyebrow} style={centred}>
        <SuiteText
          variant="heading"
          {...headingLevel(2)}
          style={{ textAlign: "center", maxWidth: 380 }}
        >
          {title}
        </SuiteText>
      </SuiteEnter>
      {!!body && (
        <SuiteEnter index={2 + afterEyebrow} style={centred}>
          <SuiteText tone="inkMuted" style={{ textAlign: "center", maxWidth: 390 }}>
            {body}
          </SuiteText>
        </SuiteEnter>
      )}
      <Actions {...props} index={3 + afterEyebrow} />
    </View>
  );
}

/**
 * Takes `index` out of the props, as it belongs to the entrance and not to the buttons.
 */
function Actions({ index, ...props }: SuiteEmptyStateProps & { index: number }) {
  const { space } = useSuiteTheme();
  const { actionLabel, onAction, secondaryActionLabel, onSecondaryAction } = props;
  // A button needs both its label and its handler, so none can appear that does nothing when
  // pressed. The `!!` makes these true booleans, so an empty label can't end up as stray text in
  // the view.
  const hasPrimary = !!actionLabel && !!onAction;
  const hasSecondary = !!secondaryActionLabel && !!onSecondaryAction;
  // Returning nothing here also avoids an empty wrapper, which would still take up a gap under the
  // text.
  if (!hasPrimary && !hasSecondary) return null;
  const isFull = props.actionLayout === "full";
  // Shared by both buttons so that they match in size. In the small layout each centres itself, as
  // a column would otherwise stretch it to the width of its neighbour.
  const shape: Partial<SuiteButtonProps> = isFull
    ? { size: "md", fullWidth: true }
    : { size: "sm", style: { alignSelf: "center" } };
  // The maximum of 300 holds in both layouts, so full buttons fill a narrow screen but don't
  // spread across a wide one.
  return (
    <SuiteEnter index={index} style={centred}>
      <View style={{ width: isFull ? "100%" : undefined, maxWidth: 300, gap: space[8] }}>
        {hasPrimary && (
          <SuiteButton
            {...shape}
            label={actionLabel}
            loading={props.actionLoading}
            disabled={props.actionDisabled}
            accessibilityLabel={props.actionAccessibilityLabel}
            accessibilityHint={props.actionAccessibilityHint}
            onPress={onAction}
          />
        )}
        {hasSecondary && (
          <SuiteButton
            {...shape}
            label={secondaryActionLabel}
            variant="secondary"
            onPress={onSecondaryAction}
          />
        )}
      </View>
    </SuiteEnter>
  );
}
