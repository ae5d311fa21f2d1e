/*
 * Explains what disconnecting means, asks once more in a dialog and then has the platform drop the
 * payout account. `isAsking` opens the dialog, and `isBusy` covers the request that follows: the
 * back button is disabled, the leave guard is told and the page's button shows the loading state.
 * The toast and the move to the setup screen come only after the request has succeeded.
 */
import {
  SuiteButton,
  SuiteCard,
  SuiteDialog,
  SuiteIconTile,
  SuiteScreenHeader,
  SuiteText,
  useSuiteLineLimit,
  useSuiteTheme,
  useSuiteToast,
} from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { useState } from "react";
import { ScrollingPage } from "@/kit/scrolling-page";
import { useLeaveGuard } from "@/kit/use-leave-guard";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { api } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { backOrReplace, routes } from "@/navigation/routes";
import { BrokenLinkIcon } from "./broken-link-icon";

/** Takes the payout account from the restaurant, once staff have confirmed it. */
export function DisconnectScreen() {
  const { t } = useTranslation();
  const { colors, radius, space } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  const router = useRouter();
  const toast = useSuiteToast();
  const { isBusy, run } = useOneAtATime();
  // The move after success is made inside `run`, so it goes through the guard's own `leave` and
  // not straight to the router.
  const { leave } = useLeaveGuard({ isBusy });
  const [isAsking, setAsking] = useState(false);
  // One text for the header, the page's button and the dialog's confirming button, so the three
  // can't drift apart.
  const action = t("suite.restaurant.earnings.disconnectAction");
  // Staff read the same consequences on the page and again in the dialog.
  const consequences = t("suite.restaurant.earnings.disconnectBody");

  const disconnect = () => {
    // The dialog closes before the request starts; progress then shows on the page's button.
    setAsking(false);
    run(async () => {
      // If this rejects, the steps below are skipped: no success is announced and staff stay on
      // this screen. The rejection is left to `run`.
      await api.disconnectStripeConnect();
      toast.show({ tone: "success", title: t("suite.restaurant.earnings.disconnected") });
      // A new one: what the old one shows belongs to the account that is gone.
      leave(() => router.replace(routes.earningsSetup));
    });
  };

  return (
    <ScrollingPage contentMaxWidth={560}>
      <SuiteScreenHeader
        title={action}
        backLabel={t("common.back")}
        backVariant="white"
        backDisabled={isBusy}
        onBack={() => backOrReplace(router, routes.earningsSetup)}
      />
      <SuiteCard style={{ alignItems: "center", gap: space[12], paddingVertical: space[24] }}>
        <SuiteIconTile side={56} radius={radius.lg} color={colors.dangerSurface}>
          <BrokenLinkIcon size={28} color={colors.danger} />
        </SuiteIconTile>
        <SuiteText numberOfLines={lineLimit(5)} style={{ textAlign: "center" }}>
          {consequences}
        </SuiteText>
      </SuiteCard>
      <SuiteButton
        fullWidth
        variant="destructive"
        label={action}
        loading={isBusy}
        onPress={() => setAsking(true)}
      />
      <SuiteDialog
        visible={isAsking}
        onClose={() => setAsking(false)}
        title={t("suite.restaurant.earnings.disconnectTitle")}
        body={consequences}
        secondaryAction={{
          label: t("suite.restaurant.earnings.keepConnected"),
          // Nothing has been sent at this point, so closing the dialog is all it takes to keep the
          // account.
          onPress: () => setAsking(false),
        }}
        primaryAction={{
          label: action,
          variant: "destructive",
          loading: isBusy,
          onPress: disconnect,
        }}
      />
    </ScrollingPage>
  );
}
