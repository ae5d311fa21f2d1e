/*
 * Works out which set-up steps a restaurant has finished and reports to the platform when none is
 * left. loadOnboardingSteps gathers six independent reads and the stored preferences, turns them
 * into one flag per step, and lets resolveOnboardingCompletion override these with the platform's
 * own verdict. maybeCompleteOnboarding builds on the same result, so the checklist and the report
 * follow the same rules.
 */
import { isConnectComplete } from "@/features/earnings/model";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import { answerOf } from "@/lib/api/settled-read";
import { branchAddress } from "@/lib/branch/branch-record";
import { mapHourRows } from "@/lib/branch/opening-hours";
import { readSelectedBranch } from "@/lib/branch/selected-branch";
import { routes } from "@/navigation/routes";

/** What a restaurant sets up before it can sell, in the order of the checklist. */
const STEP_SCREENS = {
  details: routes.settings,
  menu: routes.menu,
  payouts: routes.earningsSetup,
  hours: routes.hours,
  contract: routes.legal,
};

/**
 * Taken from the keys above, so adding a step there makes the compiler ask for its flag in the
 * functions below.
 */
type StepId = keyof typeof STEP_SCREENS;
export type OnboardingStep = { id: StepId; done: boolean; href: string };

export async function loadOnboardingSteps(): Promise<OnboardingStep[]> {
  const tenantId = useSessionStore.getState().session?.tenantId;
  const { contractReviewed } = usePrefsStore.getState();
  // allSettled waits for every read and never rejects, so one failing endpoint cannot hide the
  // rest. The results are unpacked by position below, so both lists must keep the same order.
  const reads = await Promise.allSettled([
    api.getMerchantProfile(tenantId),
    api.listStoreHours(tenantId),
    api.listMenuItems(tenantId),
    api.getStripeConnectStatus(),
    readSelectedBranch(),
    api.getRestaurantBrand(),
  ]);
  const [profileRead, hoursRead, menuRead, payoutRead, branchRead, brandRead] = reads;
  // Throws only when all six reads failed. A partial failure yields a list in which the unanswered
  // steps count as undone. The first condition also narrows the type, which makes reason
  // available.
  if (profileRead.status === "rejected" && reads.every(({ status }) => status === "rejected")) {
    throw profileRead.reason;
  }
  const brand = answerOf(brandRead);
  const done = resolveOnboardingCompletion({
    serverCompleted: Boolean(brand?.onboardingCompletedAt),
    details: Boolean(
      answerOf(profileRead)?.businessName?.trim() && branchAddress(answerOf(branchRead)),
    ),
    menu: (answerOf(menuRead) ?? []).length > 0,
    payouts: isConnectComplete(answerOf(payoutRead)),
    hours: mapHourRows(answerOf(hoursRead)).some(({ closed }) => !closed),
    contract: contractReviewed || Boolean(brand?.contractAcceptedAt),
  });
  // String keys keep their insertion order, so the list comes out as details, menu, payouts,
  // hours, contract. The screen's numbering and its choice of the current step rest on this.
  return (Object.keys(STEP_SCREENS) as StepId[]).map((id) => ({
    id,
    done: done[id],
    href: STEP_SCREENS[id],
  }));
}

/** What the platform calls completed stays so, whatever has become of a single step. */
export function resolveOnboardingCompletion({
  serverCompleted,
  ...steps
}: Record<StepId | "serverCompleted", boolean>): Record<StepId, boolean> {
  // steps is what remains after serverCompleted is taken out, so it holds exactly the five step
  // flags.
  if (!serverCompleted) return steps;
  return { details: true, menu: true, payouts: true, hours: true, contract: true };
}

/** Tells the platform once every step is done. Never fails, so that no sign-in depends on it. */
export async function maybeCompleteOnboarding(): Promise<void> {
  try {
    const steps = await loadOnboardingSteps();
    if (!steps.every(({ done }) => done)) return;
    // The platform is told before the local flag is set. If this call fails, the flag stays as it
    // was and the attempt can be repeated.
    await api.patchRestaurantBrandOps({ onboardingCompleted: true });
    await usePrefsStore.getState().markOnboardingSeen();
  } catch {
    // Asked again after the next sign-in.
  }
}
