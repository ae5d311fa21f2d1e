/*
 * Turns the kitchen's state into the props of PausedStatus and its two actions back into calls on
 * the kitchen. The remaining minutes follow the clock, while the counts follow the orders.
 */
import type { ReactNode } from "react";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useTranslation } from "@/lib/i18n";
import { type KitchenState, type PauseKind, remainingPauseMinutes } from "@/lib/kitchen";
import { activeKitchenCount } from "@/lib/order-model/kitchen-buckets";
import { PausedStatus } from "./paused-status";

export function PausedView({ kitchen, header }: { kitchen: KitchenState; header: ReactNode }) {
  const { t } = useTranslation();
  const { pauseRecord, orders, loading, errors, persistOpen, extendPause } = kitchen;
  const resumeMinutes = useByTheClock(
    (now) => remainingPauseMinutes(pauseRecord?.resumeAt, now) ?? undefined,
  );
  // Orders still loading or not read give undefined, not 0, so that an unknown queue doesn't look
  // like an empty one.
  const queueCount = loading || errors.orders ? undefined : activeKitchenCount(orders);
  // The count saved with the pause wins over the present one: paused at 12 with 7 left, the reason
  // still says 12.
  const pausedAtCount = pauseRecord?.queueCount ?? queueCount;
  const reasons: Record<PauseKind, string> = {
    manual: t("suite.restaurant.edge.reasonManual"),
    capacity:
      pausedAtCount === undefined
        ? t("common.loading")
        : t("suite.restaurant.edge.reasonCapacity", { count: pausedAtCount }),
  };
  return (
    <PausedStatus
      header={header}
      reason={reasons[pauseRecord?.kind ?? "manual"]}
      resumeMinutes={resumeMinutes}
      queueCount={queueCount}
      avgPrepMinutes={kitchen.avgPrepMinutes}
      busy={kitchen.openBusy}
      onResume={() => void persistOpen(true)}
      onExtend={(minutes) => void extendPause(minutes)}
    />
  );
}
