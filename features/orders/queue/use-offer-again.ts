/*
 * Finds the dispatch job in an order's delivery tracking and offers it again through the API.
 * `run` holds the busy state, and `offered` remembers which job it is about, so that a card can
 * tell its own progress from another's.
 */
import { asJsonObject, type RestaurantOrder } from "@tamzo/api-client";
import { useSuiteToast } from "@tamzo/suite-ui";
import { useState } from "react";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { api } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { readText } from "@/lib/json";
import type { KitchenState } from "@/lib/kitchen";

/** Offers a delivery that no courier took to them again, one at a time. */
export function useOfferAgain({ session, refresh }: Pick<KitchenState, "session" | "refresh">) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const tenantId = session?.tenantId;
  const { isBusy, run } = useOneAtATime();
  const [offered, setOffered] = useState("");

  // The toast and the refresh come after the request, so a refused offer reaches neither and its
  // error goes on to `run`.
  async function offer(jobNumber: string) {
    setOffered(jobNumber);
    await api.reofferDispatchJob(jobNumber, tenantId);
    toast.show({ tone: "success", title: t("suite.restaurant.ops.offerAgainDone") });
    await refresh();
  }

  return {
    offerAgain(order: RestaurantOrder) {
      const jobNumber = jobNumberOf(order);
      if (jobNumber) run(() => offer(jobNumber));
    },
    /** While it is true, no other delivery can be offered. */
    isBusy,
    // `offered` keeps its job number after the run, so it means something just while `isBusy` is
    // true.
    isOffering: (order: RestaurantOrder) => isBusy && jobNumberOf(order) === offered,
  };
}

const jobNumberOf = (order: RestaurantOrder) =>
  readText(asJsonObject(order.deliveryTracking)?.jobNumber);
