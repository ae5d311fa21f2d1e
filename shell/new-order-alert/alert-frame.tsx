/*
 * Draws the two strips that frame an alert: a coral dot with the title above, and a speaker with
 * the note that it is ringing below. Both take their words from the translations and their
 * measures from the theme, and hold no state.
 */
import { SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { OpsIcon } from "@/kit/icons/ops-icon";
import { useTranslation } from "@/lib/i18n";

export function AlertHeader() {
  const { t } = useTranslation();
  const theme = useSuiteTheme();
  // The title stays on one line: a long translation shrinks, down to 0.8 of its size, before it is
  // cut off.
  return (
    <View
      style={{
        flexDirection: "row",
        alignItems: "center",
        justifyContent: "center",
        gap: theme.space[8],
        paddingBottom: theme.space[12],
      }}
    >
      <View
        style={{
          width: theme.space[8],
          height: theme.space[8],
          borderRadius: theme.radius.pill,
          backgroundColor: theme.colors.coral,
        }}
      />
      <SuiteText
        variant="title"
        tone="coral"
        accessibilityRole="header"
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.8}
      >
        {t("suite.restaurant.ops.criticalDispatch")}
      </SuiteText>
    </View>
  );
}

export function AlertFooter() {
  const { t } = useTranslation();
  const theme = useSuiteTheme();
  // The note may shrink in width, so a long one wraps beside the icon instead of running out of
  // the row.
  return (
    <View
      style={{
        flexDirection: "row",
        alignItems: "center",
        justifyContent: "center",
        gap: theme.space[8],
        paddingTop: theme.space[16],
      }}
    >
      <OpsIcon name="volume2" size={16} />
      <SuiteText variant="caption" tone="inkMuted" style={{ flexShrink: 1 }}>
        {t("suite.restaurant.ops.ringingAlert")}
      </SuiteText>
    </View>
  );
}
