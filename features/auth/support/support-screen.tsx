/*
 * Shows one of two forms of the same support page, depending on whether there is a session.
 * Without one it reads the support number and offers a call; with one it offers the live chat and
 * reads no number. Both go through SupportInfo, which fixes the texts and the way back and takes
 * the actions from its caller.
 */
import { useSuiteToast } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { Linking } from "react-native";
import { InfoScreen, type InfoScreenProps } from "@/kit/info-screen";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { useSessionStore } from "@/lib/account/session";
import { useTranslation } from "@/lib/i18n";
import { backOrReplace, routes } from "@/navigation/routes";
import { useSupportNumber } from "./use-support-number";

/** Partner support: by phone before sign-in, in the live chat after it. */
export function SupportScreen() {
  // The session is subscribed to, so signing in while this screen is open swaps the forms and
  // unmounts the one for the phone.
  const isSignedIn = useSessionStore((store) => store.session !== null);
  return isSignedIn ? <SupportByChat /> : <SupportByPhone />;
}

function SupportByPhone() {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const router = useRouter();
  const { number, retry } = useSupportNumber();
  const { isBusy, run } = useOneAtATime();
  // Null while loading, retrying or failed, and also after a good read that found no number. In
  // all these cases no call action is passed on.
  const dialLink = number.kind === "read" ? number.dialLink : null;

  // The catch turns a refusal into a toast, so the promise that run waits for still resolves and
  // the button can be pressed again.
  const call = (link: string) =>
    // Not asked beforehand: Android tells no app which others could open an address.
    Linking.openURL(link).catch(() =>
      toast.show({ tone: "warning", title: t("suite.restaurant.staffAuth.supportCallFailed") }),
    );

  return (
    <SupportInfo
      homeHref={routes.login}
      loading={number.kind === "loading"}
      error={
        number.kind === "failed" ? t("suite.restaurant.staffAuth.supportLoadError") : undefined
      }
      retryLabel={t("common.retry")}
      onRetry={retry}
      actionLabel={t("suite.restaurant.staffAuth.supportCall")}
      onAction={dialLink ? () => run(() => call(dialLink)) : undefined}
      actionLoading={isBusy}
      secondaryLabel={t("suite.restaurant.staffAuth.backToSignIn")}
      onSecondary={() => router.dismissTo(routes.login)}
    />
  );
}

/**
 * The chat replaces this screen in the history, so going back from it doesn't lead here again.
 */
function SupportByChat() {
  const { t } = useTranslation();
  const router = useRouter();
  return (
    <SupportInfo
      homeHref={routes.help}
      actionLabel={t("suite.restaurant.help.liveChat")}
      onAction={() => router.replace(routes.helpChat)}
    />
  );
}

/**
 * Leaves out what SupportInfo sets itself, so that a caller can't pass a title or a way back of
 * its own. The icon isn't left out: the spread comes last, and a caller's icon would win.
 */
type SupportInfoProps = { homeHref: string } & Omit<
  InfoScreenProps,
  "title" | "body" | "backLabel" | "onBack"
>;

function SupportInfo({ homeHref, ...offer }: SupportInfoProps) {
  const { t } = useTranslation();
  const router = useRouter();
  return (
    <InfoScreen
      icon="phone"
      title={t("suite.restaurant.staffAuth.supportTitle")}
      body={t("suite.restaurant.staffAuth.supportBody")}
      backLabel={t("common.back")}
      onBack={() => backOrReplace(router, homeHref)}
      {...offer}
    />
  );
}
