/*
 * Shows how far the payout account has come and lets staff set it up, update it or go on to
 * disconnect it. One read brings the account and the recent statements, each with its own error,
 * so one can fail while the other is still drawn. The account's phase decides the body: `complete`
 * gets the account's details and the two buttons at the end, other phases get the unfinished card.
 * Opening the onboarding sets one busy flag, which the header's back button and those actions
 * share.
 */
import {
  SuiteButton,
  SuiteScreenHeader,
  SuiteSkeleton,
  useSuiteLayout,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { View } from "react-native";
import { ReadFailure } from "@/kit/load-error";
import { LoadingGroup } from "@/kit/loading-group";
import { ScrollingPage } from "@/kit/scrolling-page";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { useScreenRead } from "@/kit/use-screen-read";
import { fitsTwoColumns } from "@/kit/window-size";
import { messageFromApiError } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { popTo, routes } from "@/navigation/routes";
import { connectPhase } from "../model";
import { useOnboarding } from "../use-onboarding";
import { ConnectedAccount } from "./connected-account";
import { ProviderCard } from "./provider-card";
import { type PayoutSetup, readPayoutSetup } from "./read-payout-setup";
import { RecentPayouts } from "./recent-payouts";
import { UnfinishedAccount } from "./unfinished-account";

/** The restaurant's account at the payment provider: set up there, shown and left from here. */
export function ConnectSetupScreen() {
  const { t } = useTranslation();
  const { radius, space } = useSuiteTheme();
  const isWide = fitsTwoColumns(useSuiteLayout());
  const router = useRouter();
  // `readPayoutSetup` resolves to a function of what was held: a part that fails keeps its held
  // value and gains an error. That is why an account and its read failure can be on the screen
  // together.
  const { data, running, load } = useScreenRead<PayoutSetup>(readPayoutSetup, {
    alsoFromOutside: true,
  });
  const openOnboarding = useOnboarding(routes.earningsSetup);
  const { isBusy, run } = useOneAtATime();
  // The balance's button comes to this screen when the onboarding won't open. Staff are already
  // here, so nothing is caught and a rejection is left to `run`.
  const openConnect = () => run(openOnboarding);
  // The header's back button and the unfinished card's `onLater` share this, so both lead to the
  // earnings screen.
  const leave = () => popTo(router, routes.earnings);

  const account = data?.account;
  // The phase is worked out even while there is no account, so the sections that draw the account
  // test for it as well as for the phase.
  const phase = connectPhase(account);
  // A new attempt may do better than the failure that is known.
  const { accountError, statementsError } = running ? {} : (data ?? {});
  // One retry reads both parts again, whichever of the two failures it was pressed on.
  const retry = () => void load("retrying");

  // Without an account the skeletons stand while a read runs, and also before the first one has
  // brought any data. Once a read has ended in failure, `running` is undefined and the failure
  // takes their place. The pull spinner needs an account, as the skeletons already show that
  // something loads.
  return (
    <ScrollingPage
      contentMaxWidth={isWide ? 760 : 640}
      refreshing={running === "pulling" && !!account}
      onRefresh={() => void load("pulling")}
    >
      <SuiteScreenHeader
        title={t("suite.restaurant.earnings.setupTitle")}
        backLabel={t("common.back")}
        backVariant="white"
        backDisabled={isBusy}
        onBack={leave}
      />
      {!account && (running || !data) && (
        <LoadingGroup style={{ gap: space[16] }}>
          <SuiteSkeleton tone="strong" height={80} radius={radius.card} />
          <SuiteSkeleton tone="strong" height={80} radius={radius.card} />
          <SuiteSkeleton tone="strong" height={48} radius={radius.button} />
        </LoadingGroup>
      )}
      {!!accountError && (
        <ReadFailure
          title={messageFromApiError(accountError, t)}
          hasContent
          retryLabel={t("suite.restaurant.earnings.retry")}
          onRetry={retry}
        />
      )}
      {account && <ProviderCard phase={phase} />}
      {account && phase !== "complete" && (
        <UnfinishedAccount phase={phase} isBusy={isBusy} onOpen={openConnect} onLater={leave} />
      )}
      {account && phase === "complete" && <ConnectedAccount account={account} />}
      <RecentPayouts
        statements={data?.statements}
        error={statementsError}
        isAlone={!account && !data?.statements?.items.length}
        onRetry={retry}
      />
      {phase === "complete" && (
        <View style={{ gap: space[8] }}>
          <SuiteButton
            fullWidth
            variant="secondary"
            label={t("suite.restaurant.earnings.updateBank")}
            loading={isBusy}
            onPress={openConnect}
          />
          <SuiteButton
            fullWidth
            variant="ghost"
            label={t("suite.restaurant.earnings.disconnectAction")}
            disabled={isBusy}
            onPress={() => router.navigate(routes.earningsDisconnect)}
          />
        </View>
      )}
    </ScrollingPage>
  );
}
