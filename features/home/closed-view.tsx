/*
 * Gathers what the closed home screen shows and hands it to ClosedHours as finished texts. One
 * coarse clock value feeds the day's figures, the check for a planned opening and the search for
 * it, so they all speak of the same moment.
 */
import { useRouter } from "expo-router";
import type { ReactNode } from "react";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useMarketSnapshot } from "@/lib/branch/market";
import { takesOrders } from "@/lib/branch/takes-orders";
import { useTranslation } from "@/lib/i18n";
import { type KitchenState, remainingPauseMinutes } from "@/lib/kitchen";
import { activeKitchenCount } from "@/lib/order-model/kitchen-buckets";
import { routes } from "@/navigation/routes";
import { closedFigures, nextOpeningLabel } from "./closed-figures";
import { ClosedHours } from "./closed-hours";
import { queueHref } from "./queue-href";

type ClosedViewProps = { kitchen: KitchenState; header: ReactNode; rating: number | undefined };

/** Looking for the next opening takes a phone long enough not to do it each second. */
const CLOCK_MS = 15_000;

export function ClosedView({ kitchen, header, rating }: ClosedViewProps) {
  const { t } = useTranslation();
  const router = useRouter();
  const market = useMarketSnapshot();
  // Rounds down to a multiple of 15 seconds, so 37,000 becomes 30,000 and the value stays the same
  // until 45,000.
  const now = useByTheClock((time) => Math.floor(time / CLOCK_MS) * CLOCK_MS);
  // A planned opening is promised only if orders will then be taken without staff doing anything:
  // either nothing is switched off, or a pause with minutes left will end. A pause without an end
  // gets no label, even when the hours name an opening.
  const opensByItself =
    takesOrders(kitchen.profile, kitchen.branch, now) ||
    !!remainingPauseMinutes(kitchen.pauseRecord?.resumeAt, now);
  // One decimal at all times, so a rating of 4 reads "4.0" in a locale that writes a point. A
  // missing rating stays undefined.
  const tenths = { minimumFractionDigits: 1, maximumFractionDigits: 1 };
  return (
    <ClosedHours
      {...closedFigures(kitchen, market, t, now)}
      header={header}
      nextLabel={opensByItself ? nextOpeningLabel(kitchen.hours, market, t, now) : undefined}
      rating={rating?.toLocaleString(market.locale, tenths)}
      openOrders={activeKitchenCount(kitchen.orders)}
      onEditHours={() => router.navigate(routes.hours)}
      onViewOrders={() => router.navigate(queueHref(kitchen))}
    />
  );
}
