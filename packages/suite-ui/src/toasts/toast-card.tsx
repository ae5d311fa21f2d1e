/*
 * Draws one toast: an icon tile, the words, a close button and, where there is something to do, an
 * action. The tone picks a set of colour names, which the theme turns into colours. On its first
 * appearance the card rises and is announced, then marks the toast in the shared stage state, so
 * that a card made for it in another window appears quietly. Both buttons end it through the
 * stage's `dismiss`.
 */
import { useContext, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { FadeInDown, FadeOutDown } from "react-native-reanimated";
import { useSuiteLayout } from "../layout/use-suite-layout";
import { SuitePressable } from "../pressable/suite-pressable";
import { useNewsRegion } from "../signals/news-region";
import { useSuiteReduceMotion } from "../signals/reduce-motion";
import type { SuiteGlyphName } from "../text/glyph-paths";
import { SuiteGlyph } from "../text/suite-glyph";
import { SuiteIconTile } from "../text/suite-icon-tile";
import { SuiteText } from "../text/suite-text";
import { useSuiteLineLimit } from "../text/use-suite-line-limit";
import { useSuiteTheme } from "../theme/theme-context";
import type { SuiteColorName } from "../theme/tokens";
import type { ShownToast, SuiteToastTone } from "./toast";
import { ToastCloseButton } from "./toast-close-button";
import { ToastStageContext } from "./toast-context";

/**
 * Colours are kept as names, not values, so that the same look works in the light and the dark
 * theme; the card looks them up in `colors` as it renders.
 */
type Look = {
  border: SuiteColorName;
  surface: SuiteColorName;
  icon: SuiteColorName;
  glyph: SuiteGlyphName;
  action: SuiteColorName;
};

/**
 * The record is keyed by tone, so a new `SuiteToastTone` doesn't compile until it has a look here.
 */
const looks: Record<SuiteToastTone, Look> = {
  default: {
    border: "border",
    surface: "primarySurface",
    icon: "primary",
    glyph: "info",
    action: "primary",
  },
  success: {
    border: "primary",
    surface: "successSurface",
    icon: "success",
    glyph: "checkCircle",
    action: "primary",
  },
  warning: {
    border: "warningText",
    surface: "warningSurface",
    icon: "warningText",
    glyph: "alert",
    action: "gold",
  },
  danger: {
    border: "danger",
    surface: "dangerSurface",
    icon: "danger",
    glyph: "alert",
    action: "danger",
  },
};

export function ToastCard({ toast }: { toast: ShownToast }) {
  const { dismiss, markAnnounced } = useContext(ToastStageContext);
  const { colors, control, fonts, radius, shadow, space } = useSuiteTheme();
  const { isTablet } = useSuiteLayout();
  const isStill = useSuiteReduceMotion();
  const lineLimit = useSuiteLineLimit();
  // A toast without a tone gets the default look here, though its `tone` stays undefined in the
  // list.
  const look = looks[toast.tone ?? "default"];
  const { id, title, body, actionLabel, onAction } = toast;

  // It comes in and is read out only where it is first seen, not where it moves to.
  const [isNews] = useState(!toast.isAnnounced);
  // Marking changes the toast in the list and renders this card again with `isAnnounced` true.
  // `isNews` keeps its first value as state, so the alert role and the live region survive that
  // render; read from the toast directly, they would be gone at once.
  useEffect(() => markAnnounced(id), [markAnnounced, id]);
  const newsRegion = useNewsRegion();

  return (
    <Animated.View
      entering={isStill || !isNews ? undefined : rise}
      exiting={isStill ? undefined : sink}
      style={[
        shadow.float,
        {
          width: "100%",
          maxWidth: isTablet ? 460 : 390,
          gap: space[8],
          paddingHorizontal: space[12],
          paddingVertical: space[8],
          backgroundColor: colors.card,
          borderColor: colors[look.border],
          borderWidth: 1,
          borderRadius: radius.xl,
        },
      ]}
    >
      <View style={[styles.row, { gap: space[8] }]}>
        <SuiteIconTile side={28} radius={radius.lg} color={colors[look.surface]}>
          <SuiteGlyph name={look.glyph} size={15} strokeWidth={1.9} color={colors[look.icon]} />
        </SuiteIconTile>
        <View
          accessible
          accessibilityRole={isNews ? "alert" : undefined}
          accessibilityLiveRegion={isNews ? newsRegion : "none"}
          accessibilityLabel={body ? `${title}. ${body}` : title}
          style={styles.words}
        >
          <SuiteText
            style={{ fontFamily: fonts.bodySemi }}
            // A refusal comes as one text, and its end may say what to do.
            numberOfLines={lineLimit(body ? 2 : 5)}
          >
            {title}
          </SuiteText>
          {!!body && (
            <SuiteText variant="caption" tone="inkMuted" numberOfLines={lineLimit(3)}>
              {body}
            </SuiteText>
          )}
        </View>
        <ToastCloseButton label={toast.dismissLabel} onPress={() => dismiss(id)} />
      </View>
      {!!actionLabel && onAction && (
        <SuitePressable
          haptic="selection"
          accessibilityLabel={actionLabel}
          accessibilityHint={toast.actionAccessibilityHint}
          onPress={() => {
            // The action runs before the toast goes. If it shows another toast, that one stays,
            // since `dismiss` takes away only this `id`; if it throws, this toast stays as well.
            onAction();
            dismiss(id);
          }}
          style={[styles.action, { minHeight: control.touch }]}
        >
          <SuiteText variant="button" tone={look.action} style={{ fontFamily: fonts.bodyBold }}>
            {actionLabel}
          </SuiteText>
        </SuitePressable>
      )}
    </Animated.View>
  );
}

/**
 * The animations are built once for all cards rather than on each render. The card leaves them out
 * when motion is reduced, and leaves out `rise` also for a toast that was announced before.
 */
const rise = FadeInDown.springify().damping(18).stiffness(240);
const sink = FadeOutDown.duration(140);

/**
 * The action's left margin of 36 is the tile's side of 28 plus a gap of 8, which lines it up with
 * the words. A change to the tile or to the row's gap has to be made here too.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  words: { flex: 1, gap: 2 },
  action: { alignSelf: "flex-start", justifyContent: "center", marginLeft: 36 },
});
