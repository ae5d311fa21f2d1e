/*
 * Draws a full-page message as one scrolling column: back button, icon tile, title and body, then
 * whichever optional parts the props call for. It keeps no state of its own: loading, errors and
 * the state of the buttons come from the caller, and presses go straight back through the
 * callbacks. The tone chooses the colours of the tile and its icon, while the height of the window
 * chooses the sizes and gaps.
 */
import {
  SuiteBanner,
  SuiteButton,
  type SuiteColorName,
  SuiteIconButton,
  SuiteScreen,
  SuiteSkeleton,
  SuiteText,
  useSuiteLayout,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { View } from "react-native";
import { SettingsIcon, type SettingsIconName } from "./icons/settings-icon";

/**
 * Each tone is used twice: as the name of the icon's own colour and as the key to the surface
 * behind it in TILES. A new tone must therefore exist as a theme colour too.
 */
type InfoTone = "primary" | "warning" | "danger";

export type InfoScreenProps = {
  title: string;
  body: string;
  backLabel: string;
  onBack: () => void;
  icon?: SettingsIconName;
  /** What a screen reader calls the icon; the title when left out. */
  iconLabel?: string;
  tone?: InfoTone;
  /**
   * Adds two placeholder bars under the body and takes nothing away: the text and the buttons
   * stay. The main button shows progress by actionLoading alone.
   */
  loading?: boolean;
  /**
   * An empty string counts as no error. The banner comes in addition to the body, and only with it
   * do retryLabel and onRetry have an effect.
   */
  error?: string;
  retryLabel?: string;
  onRetry?: () => void;
  hint?: string;
  /** Each button is drawn only with both a label and a handler. */
  actionLabel?: string;
  onAction?: () => void;
  actionLoading?: boolean;
  actionDisabled?: boolean;
  secondaryLabel?: string;
  onSecondary?: () => void;
};

/** Says one thing, and offers what can be done about it. */
export function InfoScreen({
  title,
  body,
  backLabel,
  onBack,
  icon = "authLock",
  iconLabel = title,
  tone = "primary",
  loading = false,
  error,
  retryLabel,
  onRetry,
  hint,
  actionLabel,
  onAction,
  actionLoading,
  actionDisabled,
  secondaryLabel,
  onSecondary,
}: InfoScreenProps) {
  const { colors, radius, space } = useSuiteTheme();
  // The limit itself counts as tall: a height of 599 gives a tile of 60 and the 12 gap, 600 gives
  // 72 and the 16 gap.
  const isShort = useSuiteLayout().height < 600;
  const tileSide = isShort ? 60 : 72;
  const gap = space[isShort ? 12 : 16];
  return (
    <SuiteScreen
      scroll
      edges={["top", "left", "right", "bottom"]}
      contentMaxWidth={640}
      // The back button stands where a screen header has it.
      contentStyle={{ flexGrow: 1, gap, paddingTop: space[8] }}
    >
      <SuiteIconButton
        shape="circle"
        elevated={false}
        accessibilityLabel={backLabel}
        onPress={onBack}
      >
        <SettingsIcon name="chevronLeft" size={18} color={colors.ink} />
      </SuiteIconButton>
      <View style={{ alignItems: "center", gap, paddingTop: space[isShort ? 8 : 24] }}>
        <View
          accessible
          accessibilityRole="image"
          accessibilityLabel={iconLabel}
          style={{
            width: tileSide,
            height: tileSide,
            alignItems: "center",
            justifyContent: "center",
            borderRadius: radius.xxl,
            backgroundColor: colors[TILES[tone]],
          }}
        >
          <SettingsIcon name={icon} size={28} color={colors[tone]} />
        </View>
        <SuiteText
          variant="displayLg"
          numberOfLines={3}
          accessibilityRole="header"
          aria-level={1}
          style={{ textAlign: "center" }}
        >
          {title}
        </SuiteText>
        <SuiteText tone="inkSecondary" style={{ textAlign: "center" }}>
          {body}
        </SuiteText>
        {loading && (
          <View
            accessible
            accessibilityRole="progressbar"
            accessibilityLabel={title}
            style={{ alignSelf: "stretch", alignItems: "center", gap: space[8] }}
          >
            <SuiteSkeleton tone="strong" height={12} />
            <SuiteSkeleton tone="strong" height={12} width="60%" />
          </View>
        )}
      </View>
      {!!error && (
        <SuiteBanner
          compact
          tone="warning"
          title={error}
          actionLabel={retryLabel}
          onAction={onRetry}
        />
      )}
      {!!hint && (
        <SuiteText
          variant="caption"
          tone="inkSubtle"
          numberOfLines={3}
          style={{ textAlign: "center" }}
        >
          {hint}
        </SuiteText>
      )}
      <View style={{ gap: space[8], marginTop: "auto" }}>
        {!!actionLabel && onAction && (
          <SuiteButton
            fullWidth
            label={actionLabel}
            loading={actionLoading}
            disabled={actionDisabled}
            onPress={onAction}
          />
        )}
        {!!secondaryLabel && onSecondary && (
          <SuiteButton fullWidth variant="ghost" label={secondaryLabel} onPress={onSecondary} />
        )}
      </View>
    </SuiteScreen>
  );
}

/**
 * Standing below the component is fine, because it is read only when the component renders, after
 * the module has loaded. The Record type makes the compiler ask for a surface for every tone.
 */
const TILES: Record<InfoTone, SuiteColorName> = {
  primary: "primarySurface",
  warning: "warningSurface",
  danger: "dangerSurface",
};
