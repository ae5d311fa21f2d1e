/*
 * Shows the open balance of one currency and leads either to a payout or to connecting an account.
 * The balance is added up from the statements in the snapshot, and the same formatted amount
 * stands in the card and in the question that confirms the payout. Pressing the button goes to
 * useBalancePayout, whose isAsking opens the dialog; only the dialog's main button calls confirm.
 * The width decides where the badge and the link to the account stand.
 */
import {
  SuiteBadge,
  SuiteButton,
  SuiteCard,
  SuiteDialog,
  SuiteGlyph,
  type SuiteLayout,
  SuiteText,
  useSuiteLayout,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useWindowDimensions, View } from "react-native";
import { useTranslation } from "@/lib/i18n";
import { isConnectComplete } from "../model";
import { openBalance } from "../model/open-balance";
import { useMoney } from "../use-money";
import type { EarningsSnapshot } from "./earnings-snapshot";
import { ManagePayouts } from "./manage-payouts";
import { useBalancePayout } from "./use-balance-payout";
import type { Earnings } from "./use-earnings";

type BalanceCardProps = { data: EarningsSnapshot; currency?: string; earnings: Earnings };

/** Whether the balance leaves no room for a link and a badge beside it. */
export const hasNarrowBalance = ({ width }: SuiteLayout) => width < 440;

/** What is ready to be paid out, and the button that does it. */
export function BalanceCard({ data, currency, earnings }: BalanceCardProps) {
  const { t } = useTranslation();
  const { colors, space } = useSuiteTheme();
  const isNarrow = hasNarrowBalance(useSuiteLayout());
  const { fontScale } = useWindowDimensions();
  const money = useMoney();
  const { value: account, error } = data.account;
  // An account that hasn't been read yet counts as not needing anything, so the card starts with
  // the payout label.
  const needsAccount = account?.onboardingRequired === true;
  const payout = useBalancePayout(needsAccount);
  // A payout can be under way in this card's own hook or in the page's earnings state; either one
  // blocks the button.
  const isBusy = payout.isBusy || earnings.isPayingOut;

  // Withheld while the balance is unknown, so that neither an outdated amount nor the "nothing to
  // pay out" line appears.
  const statements = earnings.isBalanceUnknown ? undefined : data.statements.value?.items;
  // The 0 also stands for "can't tell", without a currency or statements, and keeps isPayable
  // false.
  const balance = currency && statements ? openBalance(statements, currency) : 0;
  const amount = money(statements && balance, currency);
  // An amount that is written as a dash can't be confirmed by the person who reads it, so it isn't
  // payable even above zero.
  const isPayable = balance > 0 && amount !== t("suite.restaurant.analytics.dash");
  // A balance of 0 doesn't disable the button while an account is needed, since it then serves to
  // connect one. An error of the account disables it in both cases.
  const isDisabled = isBusy || !!error || (!needsAccount && !isPayable);

  const badge = isConnectComplete(account) && (
    <SuiteBadge tone="success" label={t("suite.restaurant.earnings.phaseBadge.complete")} />
  );
  // The dialog checks isPayable again because isDisabled lets a zero balance through while an
  // account is needed. The width of the amount's column grows with the letters: at a font scale of
  // 2 it asks for 220 instead of 110, and the row wraps sooner.
  return (
    <SuiteCard variant="tinted" style={{ gap: space[12] }}>
      <View
        style={{ flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: space[12] }}
      >
        {!isNarrow && <SuiteGlyph name="wallet" size={28} />}
        {/* With much enlarged letters the buttons go below, and the amount stays whole. */}
        <View style={{ flex: 1, minWidth: 110 * fontScale, gap: space[4] }}>
          <View style={{ flexDirection: "row", alignItems: "center", gap: space[8] }}>
            {isNarrow && <SuiteGlyph name="wallet" size={16} />}
            <SuiteText variant="label" tone="inkMuted">
              {t("suite.restaurant.earnings.availableCompact")}
            </SuiteText>
            {!isNarrow && badge}
          </View>
          <SuiteText
            variant="displayLg"
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.6}
          >
            {amount}
          </SuiteText>
          {isNarrow && badge}
          {!needsAccount && !isNarrow && <ManagePayouts />}
        </View>
        <SuiteButton
          variant="ghost"
          shape="pill"
          label={t(
            needsAccount
              ? "suite.restaurant.earnings.connectCtaCompact"
              : "suite.restaurant.earnings.requestPayoutCompact",
          )}
          accessibilityLabel={t(
            needsAccount
              ? "suite.restaurant.earnings.connectCta"
              : "suite.restaurant.earnings.requestPayout",
          )}
          trailing={!isNarrow && <SuiteGlyph name="chevronRight" size={18} />}
          loading={isBusy}
          disabled={isDisabled}
          onPress={payout.press}
          style={{ alignSelf: "center", backgroundColor: colors.card }}
        />
        {!needsAccount && isNarrow && <ManagePayouts isNarrow />}
      </View>
      {!needsAccount && statements && balance <= 0 && (
        <SuiteText variant="caption" tone="inkMuted" style={{ textAlign: "center" }}>
          {t("suite.restaurant.earnings.noAvailablePayout")}
        </SuiteText>
      )}
      <SuiteDialog
        visible={payout.isAsking}
        onClose={payout.cancel}
        title={t("suite.restaurant.earnings.confirmPayoutTitle")}
        body={t("suite.restaurant.earnings.confirmPayoutBody", { amount })}
        secondaryAction={{ label: t("common.cancel"), onPress: payout.cancel }}
        primaryAction={{
          label: t("suite.restaurant.earnings.confirmPayoutAction"),
          disabled: isDisabled || !isPayable,
          onPress: payout.confirm,
        }}
      />
    </SuiteCard>
  );
}
