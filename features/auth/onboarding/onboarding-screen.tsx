/*
 * Shows how far a restaurant has come with its set-up and leads to the single steps. useChecklist
 * supplies the steps and the error; this screen derives the current step from them and renders
 * placeholders, an error banner, the list, or a banner above a list read earlier. Leaving by a row
 * or by the final button goes through open, which records that onboarding was seen and navigates
 * as part of that same change.
 */
import {
  SuiteBanner,
  SuiteButton,
  SuiteCard,
  SuiteEnter,
  SuiteSkeleton,
  SuiteText,
  useSuiteNavigationInset,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { OpsSectionTitle } from "@/kit/ops-section-title";
import { ScrollingPage } from "@/kit/scrolling-page";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { usePrefsStore } from "@/lib/account/prefs";
import { useTranslation } from "@/lib/i18n";
import { ChecklistRow } from "./checklist-row";
import { ProgressCard } from "./progress-card";
import { useChecklist } from "./use-checklist";

/** What a restaurant still has to set up; shown until its first step, or its home, is opened. */
export function OnboardingScreen() {
  const { t } = useTranslation();
  const { radius, space } = useSuiteTheme();
  const router = useRouter();
  const navigationInset = useSuiteNavigationInset();
  const { steps, error, load, showError } = useChecklist();
  const { isBusy, run } = useOneAtATime();
  // A successful load returns every step, so an empty list can only mean that none has succeeded
  // yet. An error then shows as danger, and with older steps still on screen as a warning.
  const isLoaded = steps.length > 0;
  // The first undone step, or undefined when all are done, which brings up the final button. With
  // done, undone, done, undone, the second is current, the third stays done and the fourth is
  // locked.
  const current = steps.find(({ done }) => !done);

  // Subscribes before marking, because the navigation has to happen inside the store's change and
  // not after the promise settles. run wraps the whole action, and isBusy disables the rows
  // meanwhile.
  const open = (href: string) =>
    run(async () => {
      // In the very moment in which the checklist is over: the launch gate would else lead home.
      const stop = usePrefsStore.subscribe((prefs) => {
        // The listener hears every change of the preferences, so it checks the flag first. replace
        // takes the checklist out of the history, so going back does not return to it.
        if (prefs.onboardingSeen) router.replace(href);
      });
      // A failure to record goes to the same banner as a failed load. finally removes the listener
      // in either case; a leftover one would navigate again on later preference changes.
      await usePrefsStore.getState().markOnboardingSeen().catch(showError).finally(stop);
    });

  return (
    <ScrollingPage
      contentMaxWidth={920}
      contentStyle={{
        paddingTop: space[8],
        paddingBottom: space[32] + Math.max(navigationInset, space[12]),
      }}
    >
      <SuiteEnter>
        <SuiteText
          variant="displaySm"
          numberOfLines={2}
          accessibilityRole="header"
          aria-level={1}
          style={{ textAlign: "center" }}
        >
          {t("suite.restaurant.onboarding.welcome")}
        </SuiteText>
      </SuiteEnter>
      {!isLoaded && !error && (
        <>
          <SuiteSkeleton tone="strong" height={88} radius={radius.card} />
          <SuiteSkeleton tone="strong" height={300} radius={radius.card} />
        </>
      )}
      {!!error && (
        <SuiteBanner
          compact
          tone={isLoaded ? "warning" : "danger"}
          iconName="wifiOff"
          title={error}
          actionLabel={t("suite.restaurant.onboarding.retry")}
          onAction={load}
        />
      )}
      {isLoaded && (
        <>
          <ProgressCard done={steps.filter(({ done }) => done).length} total={steps.length} />
          <OpsSectionTitle>{t("suite.restaurant.onboarding.checklist")}</OpsSectionTitle>
          <SuiteCard padded={false}>
            {steps.map((step, index) => (
              <ChecklistRow
                key={step.id}
                step={step}
                state={step.done ? "done" : step === current ? "current" : "locked"}
                number={index + 1}
                disabled={isBusy}
                onPress={() => open(step.href)}
              />
            ))}
          </SuiteCard>
        </>
      )}
      {isLoaded && !current && (
        <SuiteButton
          fullWidth
          label={t("suite.restaurant.onboarding.continue")}
          loading={isBusy}
          onPress={() => open("/")}
        />
      )}
    </ScrollingPage>
  );
}
