/*
 * Draws the full-page notice of a connectivity state: a pill with the status, an illustration,
 * title and body, and up to two buttons. It keeps no state, so its owner changes it by passing
 * another state and other words. That state picks the colours through suiteConnectivityPalette and
 * goes on to the illustration, while the window's size decides how tightly things are set. The
 * blocks enter in the order of their index, and the last is left out when it would hold no button.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { SuiteButton } from "../buttons/suite-button";
import { headingLevel } from "../headers/heading-level";
import { useSuiteLayout } from "../layout/use-suite-layout";
import { SuiteBreathe } from "../motion/suite-breathe";
import { SuiteEnter } from "../motion/suite-enter";
import { SuiteScreen } from "../screen/suite-screen";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";
import { suiteColorAlpha } from "../theme/tokens";
import { ConnectivityIllustration } from "./connectivity-illustration";
import { type SuiteConnectivityState, suiteConnectivityPalette } from "./connectivity-look";

export type SuiteConnectivityScreenProps = {
  state: SuiteConnectivityState;
  statusLabel: string;
  title: string;
  body: string;
  illustrationLabel?: string;
  /** The button is drawn only with both a label and an action. */
  primaryActionLabel?: string;
  onPrimaryAction?: () => void;
  /**
   * Reaches the primary button alone; the secondary one stays pressable meanwhile.
   */
  primaryLoading?: boolean;
  /**
   * Spread onto its button before fullWidth and variant are set, so those two hold whatever the
   * object carries.
   */
  secondaryAction?: { label: string; onPress: () => void; trailing?: ReactNode };
  testID?: string;
};

export function SuiteConnectivityScreen({
  state,
  statusLabel,
  title,
  body,
  illustrationLabel,
  primaryActionLabel,
  onPrimaryAction,
  primaryLoading = false,
  secondaryAction,
  testID,
}: SuiteConnectivityScreenProps) {
  const { colors, radius, space } = useSuiteTheme();
  const { width, height } = useSuiteLayout();
  // Either measure is enough: 390 by 680 is tight for its height, 340 by 800 for its width, and
  // 360 by 700 is not tight. Tight means less padding above and below and narrower text.
  const tight = height < 700 || width < 360;
  const { accent, textAccent, surface } = suiteConnectivityPalette(colors, state);
  // An empty label counts as none. Made a boolean because the value of a failed && becomes a child
  // of the View below, where an empty string has no place.
  const hasPrimary = !!primaryActionLabel && !!onPrimaryAction;
  // Stands in one of two places: inside SuiteBreathe while reconnecting, bare otherwise. Going
  // from one to the other changes the element there, so React mounts the illustration anew.
  const illustration = (
    <ConnectivityIllustration
      state={state}
      label={illustrationLabel}
      accent={accent}
      tight={tight}
    />
  );

  // With flexGrow the content fills at least the window, which centres short content and still
  // lets long content scroll.
  return (
    <SuiteScreen
      scroll
      edges={["top", "left", "right", "bottom"]}
      contentMaxWidth={520}
      testID={testID}
      contentStyle={{
        flexGrow: 1,
        alignItems: "center",
        justifyContent: "center",
        gap: space[16],
        paddingVertical: space[tight ? 16 : 24],
      }}
    >
      <SuiteEnter variant="hero" index={0} style={[styles.centred, { gap: space[12] }]}>
        <View
          style={{
            flexDirection: "row",
            alignItems: "center",
            gap: space[8],
            minHeight: 26,
            paddingHorizontal: space[8],
            paddingVertical: space[4],
            borderRadius: radius.pill,
            borderWidth: 1,
            borderColor: suiteColorAlpha(accent, 0.16),
            backgroundColor: surface,
          }}
        >
          <View style={[styles.dot, { backgroundColor: accent }]} />
          <SuiteText variant="label" numberOfLines={1} style={{ flexShrink: 1, color: textAccent }}>
            {statusLabel}
          </SuiteText>
        </View>
        {state === "reconnecting" ? <SuiteBreathe>{illustration}</SuiteBreathe> : illustration}
      </SuiteEnter>
      <SuiteEnter index={1} style={[styles.centred, { gap: space[8] }]}>
        <SuiteText
          {...headingLevel(1)}
          variant="headingLg"
          accessibilityLiveRegion="polite"
          numberOfLines={3}
          style={[styles.text, { maxWidth: tight ? 320 : 360 }]}
        >
          {title}
        </SuiteText>
        <SuiteText
          tone="inkSecondary"
          accessibilityLiveRegion="polite"
          style={[styles.text, { maxWidth: tight ? 320 : 380 }]}
        >
          {body}
        </SuiteText>
      </SuiteEnter>
      {(hasPrimary || secondaryAction) && (
        <SuiteEnter index={2} style={styles.centred}>
          <View style={[styles.actions, { gap: space[8], marginTop: space[4] }]}>
            {hasPrimary && (
              <SuiteButton
                fullWidth
                label={primaryActionLabel}
                loading={primaryLoading}
                onPress={onPrimaryAction}
              />
            )}
            {secondaryAction && <SuiteButton {...secondaryAction} fullWidth variant="secondary" />}
          </View>
        </SuiteEnter>
      )}
    </SuiteScreen>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: "center" },
  dot: { width: 7, height: 7, borderRadius: 3.5 },
  text: { textAlign: "center" },
  actions: { width: "100%", maxWidth: 340 },
});
