import { useSuiteToast } from "@tamzo/suite-ui";
import { create } from "zustand";
import { api } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { useMoney } from "./use-money";

/** What this device asked the platform to pay out. Every payout button waits for it. */
export const usePayoutRequests = create(() => ({
  isRunning: false,
  /** How many have ended, well or not: each may have changed the balance. */
  ended: 0,
}));

export type PayoutOutcome = "sent" | "nothingOpen" | "needsAccount";

/** Has the open statements paid out, and tells staff when money is on its way. */
export function useRequestPayout() {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const money = useMoney();
  return async (): Promise<PayoutOutcome> => {
    usePayoutRequests.setState({ isRunning: true });
    try {
      const { transferred, totalPence, currency, onboardingRequired } =
        await api.requestRestaurantPayout();
      if (!(Number(transferred) > 0)) {
        return onboardingRequired === true ? "needsAccount" : "nothingOpen";
      }
      const amount = money(Number(totalPence ?? 0), currency);
      const title = t("suite.restaurant.earnings.payoutSent", { amount });
      toast.show({ tone: "success", title });
      return "sent";
    } finally {
      usePayoutRequests.setState(({ ended }) => ({ isRunning: false, ended: ended + 1 }));
    }
  };
}
