/*
 * Draws a payout account whose setup is complete: a card that says so, then one with the bank
 * account, the schedule and a row that opens the instant payout screen. Only the bank's last
 * digits are taken from `account`; the rest is translated wording. The two rows that just inform
 * share `DetailRow`, while the pressable one is laid out in place. `ConnectSetupScreen` draws this
 * only with an account in the `complete` phase, so neither is checked again here.
 */
import type { PayoutAccountStatus } from "@tamzo/api-client";
import {
  SuiteCard,
  SuiteDivider,
  SuiteGlyph,
  SuiteIconTile,
  SuitePressable,
  SuiteText,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { View } from "react-native";
import { SettingsIcon } from "@/kit/icons/settings-icon";
import { spokenDetails } from "@/kit/spoken-details";
import { useTranslation } from "@/lib/i18n";
import { routes } from "@/navigation/routes";
import { connectText } from "../model";

/** Where payouts go, when, and the way to one in between. */
export function ConnectedAccount({ account }: { account: PayoutAccountStatus }) {
  const { t } = useTranslation();
  const { colors, control, fonts, radius, space } = useSuiteTheme();
  const router = useRouter();
  // `bankLast4` is asked only when `payoutLast4` gives null or undefined. With no `payoutLast4`
  // and a `bankLast4` of "1234", the row shows 1234 in the masked text; with no digits at all it
  // says that the bank is unknown.
  const last4 = connectText(account, "payoutLast4") ?? connectText(account, "bankLast4");
  // The second card gives up its own padding and sets only the sides. Each row brings its vertical
  // padding instead, so the dividers sit evenly between rows and the pressable one reacts over its
  // full height, which is at least `control.touch`. Its accessibility label stands in for the
  // texts inside it, so the hint is handed to `spokenDetails` separately.
  return (
    <>
      <SuiteCard
        variant="tinted"
        style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}
      >
        <SuiteIconTile side={24} radius={radius.pill} color={colors.success}>
          <SettingsIcon name="check" size={14} color={colors.onPrimary} />
        </SuiteIconTile>
        <SuiteText variant="title" tone="successText" style={{ flex: 1 }}>
          {t("suite.restaurant.earnings.stateCompleteTitle")}
        </SuiteText>
      </SuiteCard>
      <SuiteCard padded={false} style={{ paddingHorizontal: space[16] }}>
        <DetailRow
          label={t("suite.restaurant.earnings.bank")}
          value={
            last4
              ? t("suite.restaurant.earnings.bankMasked", { last4 })
              : t("suite.restaurant.earnings.bankUnknown")
          }
          icon="creditCard"
        />
        <SuiteDivider />
        <DetailRow
          label={t("suite.restaurant.earnings.schedule")}
          value={t("suite.restaurant.earnings.weeklyDetail")}
          icon="calendar"
        />
        <SuiteDivider />
        <SuitePressable
          accessibilityLabel={t("suite.restaurant.earnings.instantSwitchA11y")}
          {...spokenDetails(t("suite.restaurant.earnings.instantPrefHint"))}
          haptic="selection"
          onPress={() => router.navigate(routes.earningsInstant)}
          style={{
            flexDirection: "row",
            alignItems: "center",
            gap: space[12],
            minHeight: control.touch,
            paddingVertical: space[12],
          }}
        >
          <View style={{ flex: 1, gap: space[2] }}>
            <SuiteText variant="bodyLg" style={{ fontFamily: fonts.bodyBold }}>
              {t("suite.restaurant.earnings.instantPref")}
            </SuiteText>
            <SuiteText variant="caption" tone="inkMuted">
              {t("suite.restaurant.earnings.instantPrefHint")}
            </SuiteText>
          </View>
          <SuiteGlyph name="chevronRight" size={18} color={colors.inkSubtle} />
        </SuitePressable>
      </SuiteCard>
    </>
  );
}

/**
 * `icon` allows just the two names used above; a row with another icon needs its name added here.
 */
type DetailRowProps = { label: string; value: string; icon: "creditCard" | "calendar" };

function DetailRow({ label, value, icon }: DetailRowProps) {
  const { colors, fonts, radius, space } = useSuiteTheme();
  // The outer view is one accessible element, so a screen reader speaks label and value in one go
  // instead of stopping at each text. The icon is decoration and has no part in the spoken label.
  return (
    <View
      accessible
      accessibilityLabel={`${label}, ${value}`}
      style={{
        flexDirection: "row",
        alignItems: "center",
        gap: space[12],
        paddingVertical: space[12],
      }}
    >
      <View style={{ flex: 1, gap: space[2] }}>
        <SuiteText variant="caption" tone="inkMuted">
          {label}
        </SuiteText>
        <SuiteText variant="bodyLg" style={{ fontFamily: fonts.bodyBold }}>
          {value}
        </SuiteText>
      </View>
      <SuiteIconTile side={36} radius={radius.md} color={colors.canvas}>
        <SettingsIcon name={icon} size={20} color={colors.primary} />
      </SuiteIconTile>
    </View>
  );
}
