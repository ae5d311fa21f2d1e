/*
 * Picks which home screen the restaurant gets, placeholder, paused, closed or open, and keeps what
 * must outlive a switch between them. The kitchen context supplies the data, and the clock decides
 * the state anew as time passes, so the screen can change without a press. The views share one
 * header, whose switch opens the restaurant at once but asks before it pauses.
 */
import { SuiteDialog } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { useState } from "react";
import type { Decision } from "@/kit/orders/decision-sheets";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useMarketSnapshot } from "@/lib/branch/market";
import { takesOrders } from "@/lib/branch/takes-orders";
import { useTranslation } from "@/lib/i18n";
import { readText } from "@/lib/json";
import { type KitchenState, useKitchenContext } from "@/lib/kitchen";
import { openStateAt } from "@/lib/kitchen/open-state";
import { restaurantInitial } from "@/lib/order-model";
import { routes } from "@/navigation/routes";
import { ClosedView } from "./closed-view";
import { DashboardPlaceholder } from "./dashboard-placeholder";
import { OpenView } from "./open-view";
import { PausedView } from "./paused-view";
import { RestaurantHomeHeader } from "./restaurant-home-header";
import { useAverageRating } from "./use-average-rating";

/** The home screen of the signed-in restaurant. */
export function LiveDashboard() {
  const { t } = useTranslation();
  const router = useRouter();
  const kitchen = useKitchenContext();
  const { profile, branch, openBusy, persistOpen } = kitchen;
  const timeZone = useMarketSnapshot((market) => market.timezone);
  // The clock hook gets a function from time to state, so opening and closing times take effect
  // while the screen just stands there.
  const state = useByTheClock((now) => openStateAt(now, kitchen, timeZone));
  // Kept apart from the state because the switch in the header answers another question: whether
  // orders are being taken. Without a profile it is off, and the header is disabled as well.
  const isActive = useByTheClock((now) => !!profile && takesOrders(profile, branch, now));
  const rating = useAverageRating(kitchen);
  // Held here and not in OpenView, which is unmounted whenever another view takes its place.
  const [decision, setDecision] = useState<Decision | null>(null);
  const [asksToPause, setAsksToPause] = useState(false);
  // A colleague was quicker: the question must not come back with the next opening.
  if (asksToPause && state === "paused") setAsksToPause(false);
  // Must stay below the hooks: a return above them would change how many run once the first data
  // arrives.
  if (isUnread(kitchen)) return <DashboardPlaceholder />;

  // Name and logo each come from the first source that has text, the profile before the kitchen's
  // own brand fields, so the header can be drawn before the profile is there.
  const header = (
    <RestaurantHomeHeader
      initials={restaurantInitial(
        firstText(profile?.businessName, kitchen.brandName, kitchen.branchName),
      )}
      logoUri={firstText(profile?.logoUrl, kitchen.brandLogoUrl)}
      active={isActive}
      busy={openBusy}
      disabled={!profile}
      pauseLabel={t("suite.restaurant.ops.pause")}
      resumeLabel={t("suite.restaurant.ops.resume")}
      profileLabel={t("suite.restaurant.ops.profileA11y")}
      notificationsLabel={t("suite.restaurant.ops.notificationsA11y")}
      onChange={(open) => (open ? void persistOpen(true) : setAsksToPause(true))}
      onProfile={() => router.navigate(routes.account)}
      onNotifications={() => router.navigate(routes.notifications)}
    />
  );
  // Leaves before the dialog is drawn, as a paused restaurant has nothing left to confirm. The
  // open and closed views both keep it.
  if (state === "paused") return <PausedView kitchen={kitchen} header={header} />;
  return (
    <>
      {state === "closed" ? (
        <ClosedView kitchen={kitchen} header={header} rating={rating} />
      ) : (
        <OpenView kitchen={kitchen} header={header} decision={decision} onDecide={setDecision} />
      )}
      <SuiteDialog
        visible={asksToPause}
        onClose={() => setAsksToPause(false)}
        title={t("suite.restaurant.ops.pauseTitle")}
        body={t("suite.restaurant.ops.pauseBody")}
        secondaryAction={{ label: t("common.cancel"), onPress: () => setAsksToPause(false) }}
        primaryAction={{
          label: t("suite.restaurant.ops.pauseConfirm"),
          variant: "destructive",
          onPress: () => {
            // The dialog closes before the request starts and does not wait for its result;
            // progress shows in the header through openBusy.
            setAsksToPause(false);
            void persistOpen(false);
          },
        }}
      />
    </>
  );
}

/** Whether nothing at all is known yet. */
const isUnread = ({ loading, errors, hoursKnown, ...known }: KitchenState) =>
  loading &&
  !hoursKnown &&
  !known.dashboard &&
  !known.profile &&
  !firstText(known.branchName, known.brandName) &&
  Object.keys(errors).length === 0;

/**
 * Takes values of any type, reads each as text and returns the first that isn't empty. With none
 * it gives an empty string, so callers need no check for null, and isUnread can use it as a test
 * for a known name.
 */
const firstText = (...texts: unknown[]) => texts.map(readText).find(Boolean) ?? "";
