/*
 * Stacks the warnings that belong above the day's figures: late or saved data first, then ready
 * orders without a courier, then reads that failed. Everything is derived from the kitchen state
 * on each render, so a banner goes away once its cause does. The retry of any failure refreshes
 * the whole kitchen.
 */
import { SuiteBanner, useSuiteTheme } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { View } from "react-native";
import { LateNewsBanner, showsSavedQueue } from "@/kit/late-news-banner";
import { ReadFailure } from "@/kit/load-error";
import { useDelayedUpdates } from "@/kit/use-delayed-updates";
import { useTranslation } from "@/lib/i18n";
import type { KitchenState } from "@/lib/kitchen";
import { courierUnavailable } from "@/lib/order-model";
import { ordersHref } from "./queue-href";

/** What staff must know or do before they trust the figures below. */
export function HomeBanners({ kitchen }: { kitchen: KitchenState }) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const router = useRouter();
  // Only orders that are ready count, and the banner's action leads to that same part of the
  // queue.
  const withoutCourier = kitchen.ready.filter(courierUnavailable).length;
  const isDelayed = useDelayedUpdates(kitchen);
  const failures = loadFailures(kitchen);
  const isLate = showsSavedQueue(kitchen) || isDelayed;
  // Returning nothing, not an empty box, matters to the screen around it: an empty box would still
  // take up a gap between its neighbours.
  if (!isLate && withoutCourier === 0 && failures.length === 0) return null;
  return (
    <View style={{ gap: space[8] }}>
      <LateNewsBanner kitchen={kitchen} isDelayed={isDelayed} />
      {withoutCourier > 0 && (
        <SuiteBanner
          compact
          tone="danger"
          title={t("suite.restaurant.ops.noCourierAlertTitle")}
          body={t("suite.restaurant.ops.noCourierAlertBody", { count: withoutCourier })}
          actionLabel={t("suite.restaurant.ops.offerAgain")}
          onAction={() => router.navigate(ordersHref("ready"))}
        />
      )}
      {failures.map((failure) => (
        <ReadFailure
          key={failure}
          title={failure}
          hasContent={kitchen.orders.length > 0 || !!kitchen.dashboard || !!kitchen.profile}
          retryLabel={t("suite.restaurant.ops.retry")}
          onRetry={() => void kitchen.refresh()}
        />
      ))}
    </View>
  );
}

function loadFailures({ errors }: KitchenState): string[] {
  // This order is the order of the banners.
  const texts = [errors.hours, errors.dashboard, errors.orders, errors.profile, errors.dispatch];
  // Reads often fail for the same reason, so equal texts are shown once: "Offline" for hours and
  // "Offline " for orders become one banner. It also keeps the texts unique, as they serve as keys
  // in the list.
  return [...new Set(texts.map((text) => text?.trim() ?? ""))].filter(Boolean);
}
