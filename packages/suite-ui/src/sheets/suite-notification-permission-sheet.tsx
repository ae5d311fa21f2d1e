/*
 * Fills a `SuiteSheet` with a heading, a list of features and two answers, and reports the answer
 * through `onEnable` or `onLater`. Closing the sheet takes the same path as the later button, so
 * its owner handles one refusal only. The sheet keeps no state: `visible` and `loading` come from
 * the owner, who has to clear `visible` after an answer. One flag for short landscape windows
 * switches the layout and the sizes throughout.
 */
import { View } from "react-native";
import { SuiteButton } from "../buttons/suite-button";
import { headingLevel } from "../headers/heading-level";
import { useSuiteLayout } from "../layout/use-suite-layout";
import { SuitePressable } from "../pressable/suite-pressable";
import type { SuiteGlyphName } from "../text/glyph-paths";
import { SuiteGlyph } from "../text/suite-glyph";
import { SuiteIconTile } from "../text/suite-icon-tile";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";
import { SuiteSheet } from "./suite-sheet";

/**
 * Icon and title together make the key in the list, so the same pair must not occur twice in one
 * sheet. Two features may share an icon.
 */
export type SuitePermissionFeature = { icon: SuiteGlyphName; title: string };

export type SuiteNotificationPermissionSheetProps = {
  visible: boolean;
  title: string;
  /** What the notifications are good for. */
  features: SuitePermissionFeature[];
  enableLabel: string;
  laterLabel: string;
  /**
   * While true, both answers are blocked, and through `dismissDisabled` so is every other way of
   * closing. The owner must set it back if the request fails, or the sheet stays stuck.
   */
  loading?: boolean;
  onEnable: () => void;
  /** Later was chosen, or the sheet was closed. */
  onLater: () => void;
};

/** Tells why before the system asks; the asking is up to its owner. */
export function SuiteNotificationPermissionSheet({
  visible,
  title,
  features,
  enableLabel,
  laterLabel,
  loading = false,
  onEnable,
  onLater,
}: SuiteNotificationPermissionSheetProps) {
  // The title goes to the sheet as its `accessibilityLabel`, not as `title`: with `showClose` off
  // as well, the panel then leaves out its own header, and the heading drawn here beside the bell
  // isn't doubled.
  const { colors, control, fonts, radius, shadow, space } = useSuiteTheme();
  const { isLandscape, height } = useSuiteLayout();
  // Both conditions count: a phone on its side, 844 by 390, is short, while a tablet on its side,
  // 1024 by 768, isn't. An upright window keeps the tall layout however low it is.
  const isShort = isLandscape && height < 500;
  // Shared by the buttons and the features. In a row the buttons split the width 2 to 1, so 300
  // left after the gap become 200 and 100; in a column each takes the full width.
  const direction = isShort ? "row" : "column";

  return (
    <SuiteSheet
      visible={visible}
      accessibilityLabel={title}
      onClose={onLater}
      dismissDisabled={loading}
      showClose={false}
      footer={
        <View style={{ flexDirection: direction, alignItems: "center", gap: space[8] }}>
          <View style={isShort ? { flex: 2 } : { width: "100%" }}>
            <SuiteButton
              fullWidth
              label={enableLabel}
              loading={loading}
              onPress={onEnable}
              style={shadow.float}
            />
          </View>
          <SuitePressable
            accessibilityLabel={laterLabel}
            disabled={loading}
            onPress={onLater}
            style={{
              ...(isShort ? { flex: 1 } : { width: "100%" }),
              minHeight: control.touch,
              alignItems: "center",
              justifyContent: "center",
              ...(loading && { opacity: 0.52 }),
            }}
          >
            <SuiteText
              tone="primary"
              numberOfLines={1}
              adjustsFontSizeToFit
              minimumFontScale={0.82}
              style={{ fontFamily: fonts.bodySemi, textDecorationLine: "underline" }}
            >
              {laterLabel}
            </SuiteText>
          </SuitePressable>
        </View>
      }
    >
      <View style={{ gap: space[isShort ? 12 : 16] }}>
        <View
          style={{
            flexDirection: "row",
            alignItems: "center",
            justifyContent: "center",
            gap: space[12],
            paddingHorizontal: space[8],
          }}
        >
          <SuiteIconTile
            side={isShort ? 38 : 44}
            radius={radius.avatar}
            color={colors.primarySurface}
            borderColor={colors.primaryTint}
          >
            <SuiteGlyph name="bell" size={isShort ? 20 : 22} />
          </SuiteIconTile>
          <SuiteText
            {...headingLevel(2)}
            variant={isShort ? "heading" : "headingLg"}
            tone="primary"
            numberOfLines={2}
            style={{ flexShrink: 1 }}
          >
            {title}
          </SuiteText>
        </View>
        <View style={{ flexDirection: direction, gap: space[8] }}>
          {features.map((feature) => (
            <FeatureLine
              key={`${feature.icon} ${feature.title}`}
              feature={feature}
              sharesRow={isShort}
            />
          ))}
        </View>
      </View>
    </SuiteSheet>
  );
}

type FeatureLineProps = { feature: SuitePermissionFeature; sharesRow: boolean };

/**
 * In a row `flex: 1` gives all features equal widths, whatever their titles. In a column it must
 * stay unset, so that a line takes its height from its content, with the touch size as the
 * minimum.
 */
function FeatureLine({ feature, sharesRow }: FeatureLineProps) {
  const { colors, control, radius, space } = useSuiteTheme();
  return (
    <View
      style={{
        flex: sharesRow ? 1 : undefined,
        flexDirection: "row",
        alignItems: "center",
        gap: space[12],
        minHeight: control.touch,
        paddingHorizontal: space[12],
        paddingVertical: space[8],
        borderRadius: radius.lg,
        borderWidth: 1,
        borderColor: colors.border,
        backgroundColor: colors.canvas,
      }}
    >
      <SuiteIconTile side={32} radius={radius.avatar} color={colors.primarySurface}>
        <SuiteGlyph name={feature.icon} size={17} />
      </SuiteIconTile>
      <SuiteText variant="label" tone="primary" numberOfLines={2} style={{ flex: 1 }}>
        {feature.title}
      </SuiteText>
    </View>
  );
}
