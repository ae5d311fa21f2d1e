/*
 * Shows the balance that is open now and, after a dialog, requests its payout. The read gives an
 * amount and currency, and without both the button stays disabled. When the request ends, the
 * outcome decides: sent leads to the earnings, nothing open stays here with a warning, and
 * anything else leads to the account setup.
 */
import {
  SuiteButton,
  SuiteCard,
  SuiteDialog,
  SuiteIconTile,
  SuiteScreenHeader,
  SuiteSkeleton,
  SuiteText,
  useSuiteTheme,
  useSuiteToast,
} from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { useState } from "react";
import { SettingsIcon } from "@/kit/icons/settings-icon";
import { ScrollingPage } from "@/kit/scrolling-page";
import { useLeaveGuard } from "@/kit/use-leave-guard";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { useScreenRead } from "@/kit/use-screen-read";
import { useTranslation } from "@/lib/i18n";
import { popTo, routes } from "@/navigation/routes";
import { usePayoutRequests, useRequestPayout } from "../request-payout";
import { useMoney } from "../use-money";
import { type OpenPayout, readOpenPayout } from "./open-payout";

/** Has what waits in open statements paid out now, beside the weekly payout. */
export function InstantPayoutScreen() {
  const { t } = useTranslation();
  const { colors, radius, space } = useSuiteTheme();
  const router = useRouter();
  const toast = useSuiteToast();
  const money = useMoney();
  const requestPayout = useRequestPayout();
  const requests = usePayoutRequests();
  // Tied to the payouts that have ended, since each can change what is open.
  const { data, running, error } = useScreenRead<OpenPayout>(readOpenPayout, {
    about: requests.ended,
  });
  const [isAsking, setAsking] = useState(false);
  // Covers only the payout started here, and locks the way back while it runs. The requests above
  // also count one started on another screen, which blocks the button but not leaving.
  const own = useOneAtATime();
  const { leave } = useLeaveGuard({ isBusy: own.isBusy });

  // Before the first answer there is neither data nor error, which counts as loading too. During a
  // later read the old amount is hidden and can't be paid out.
  const isLoading = running !== undefined || (!data && !error);
  // After an error, data from an earlier read is set aside. The empty object keeps the
  // destructuring from throwing while data is undefined.
  const { amount, currency } = (!error && data) || {};
  const amountText = money(amount, currency);
  // Rules out 0 when nothing is open, a missing amount when currencies are mixed, and a negative
  // sum, such as 1000 - 1500 = -500.
  const isPayable = !isLoading && !!amount && amount > 0 && !!currency;
  const isBusy = own.isBusy || requests.isRunning;
  // A button that is busy keeps its full color, though it may not be payable at that moment.
  const isDimmed = !isPayable && !isBusy;

  const confirm = () => {
    setAsking(false);
    own.run(async () => {
      const outcome = await requestPayout();
      if (outcome === "nothingOpen") {
        toast.show({ tone: "warning", title: t("suite.restaurant.earnings.payoutEmpty") });
      } else {
        // This still runs inside the guarded task, so the screen counts as busy. The move
        // therefore goes through leave and not straight to the router.
        leave(() => popTo(router, outcome === "sent" ? routes.earnings : routes.earningsSetup));
      }
    });
  };

  return (
    <ScrollingPage contentMaxWidth={520}>
      <SuiteScreenHeader
        title={t("suite.restaurant.earnings.instantTitle")}
        backLabel={t("common.back")}
        backVariant="white"
        backDisabled={own.isBusy}
        onBack={() => popTo(router, routes.earnings)}
      />
      <SuiteCard
        variant="tinted"
        accessible
        accessibilityRole="summary"
        style={{ alignItems: "center", gap: space[8], paddingVertical: space[24] }}
      >
        <SuiteIconTile side={48} radius={radius.lg} color={colors.card}>
          <SettingsIcon name="creditCard" size={24} color={colors.primary} />
        </SuiteIconTile>
        <SuiteText variant="label" tone="inkMuted">
          {t("suite.restaurant.earnings.available")}
        </SuiteText>
        {isLoading ? (
          <SuiteSkeleton width={140} height={34} tone="tint" />
        ) : (
          <SuiteText
            variant="displayLg"
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.6}
          >
            {amountText}
          </SuiteText>
        )}
      </SuiteCard>
      <SuiteButton
        fullWidth
        label={t("suite.restaurant.earnings.instantAction")}
        variant={isDimmed ? "secondary" : "primary"}
        loading={isBusy}
        disabled={!isPayable}
        onPress={() => setAsking(true)}
        style={isDimmed && { opacity: 0.82 }}
      />
      <SuiteDialog
        visible={isAsking}
        onClose={() => setAsking(false)}
        title={t("suite.restaurant.earnings.instantConfirmTitle")}
        body={t("suite.restaurant.earnings.confirmPayoutBody", { amount: amountText })}
        secondaryAction={{ label: t("common.cancel"), onPress: () => setAsking(false) }}
        primaryAction={{
          label: t("suite.restaurant.earnings.instantAction"),
          loading: isBusy,
          disabled: !isPayable,
          onPress: confirm,
        }}
      />
    </ScrollingPage>
  );
}
