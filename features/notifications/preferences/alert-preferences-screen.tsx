/*
 * Draws the alert switches from the state and the actions of useAlertPreferences. Placeholders
 * stand in until there are preferences or an error, and pulling down or the retry button reads
 * them again. While a change is being saved, Back and the switches are disabled, because the hook
 * saves one change at a time and may still have to put the old value back.
 */
import { SuiteCard, SuiteSkeleton, SuiteSwitch, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { View } from "react-native";
import { ReadFailure } from "@/kit/load-error";
import { LoadingGroup } from "@/kit/loading-group";
import { ScrollingPage } from "@/kit/scrolling-page";
import { SettingsBackHeader } from "@/kit/settings";
import { messageFromApiError } from "@/lib/api";
import { type MessageKey, useTranslation } from "@/lib/i18n";
import { popTo, routes } from "@/navigation/routes";
import { DeviceAlertsBanner } from "./device-alerts-banner";
import { type AlertKey, useAlertPreferences } from "./use-alert-preferences";

/**
 * The rows in the order they are drawn; from the second on, a row has a border above it. The key
 * picks the value out of the preferences and is also the field that gets sent, while the label is
 * translated at drawing time.
 */
const SWITCHES: [AlertKey, label: MessageKey][] = [
  ["orders", "suite.restaurant.settings.notifyOrders"],
  ["payouts", "suite.restaurant.settings.notifyPayouts"],
];

export function NotificationsPrefsScreen() {
  const { t } = useTranslation();
  const { colors, radius, space } = useSuiteTheme();
  const router = useRouter();
  // The rest gathers what is left of the hook's result, here the error and the pulling state.
  // saving names one switch: that one shows the spinner, but any value at all disables both.
  const { preferences, saving, load, change, ...read } = useAlertPreferences();
  // An error doesn't rule out preferences. With both at hand the failure is drawn above the
  // switches, and hasContent tells it so.
  const error = read.error ? messageFromApiError(read.error, t) : undefined;
  return (
    <ScrollingPage
      contentMaxWidth={560}
      refreshing={read.isRefreshing}
      onRefresh={() => void load("pulling")}
    >
      <SettingsBackHeader
        title={t("suite.restaurant.settings.notifyTitle")}
        backLabel={t("suite.restaurant.menu.back")}
        backDisabled={saving !== undefined}
        onBack={() => popTo(router, routes.settings)}
      />
      <DeviceAlertsBanner />
      {!preferences && !error && (
        <LoadingGroup style={{ gap: space[12] }}>
          <SuiteSkeleton tone="strong" height={76} radius={radius.card} />
          <SuiteSkeleton tone="strong" height={76} radius={radius.card} />
        </LoadingGroup>
      )}
      {error && (
        <ReadFailure
          hasContent={preferences !== undefined}
          title={error}
          retryLabel={t("common.retry")}
          onRetry={() => void load("retrying")}
        />
      )}
      {preferences && (
        <SuiteCard padded={false}>
          {SWITCHES.map(([key, label], place) => (
            <View
              key={key}
              style={{
                flexDirection: "row",
                alignItems: "center",
                gap: space[12],
                paddingHorizontal: space[16],
                paddingVertical: space[8],
                borderTopWidth: place > 0 ? 1 : 0,
                borderTopColor: colors.border,
              }}
            >
              <SuiteText variant="bodyLg" numberOfLines={2} style={{ flex: 1 }}>
                {t(label)}
              </SuiteText>
              <SuiteSwitch
                value={preferences[key]}
                accessibilityLabel={t(label)}
                loading={saving === key}
                disabled={saving !== undefined}
                onValueChange={(isOn) => change(key, isOn)}
              />
            </View>
          ))}
        </SuiteCard>
      )}
    </ScrollingPage>
  );
}
