import { useNavigation, useRouter } from "expo-router";
import { useState } from "react";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { routes } from "@/navigation/routes";
import { useRequestPayout } from "../request-payout";
import { useOnboarding } from "../use-onboarding";

/** What the balance's button does: set the payout account up, or ask once more and pay out. */
export function useBalancePayout(needsAccount: boolean) {
  const router = useRouter();
  const navigation = useNavigation();
  const requestPayout = useRequestPayout();
  const openOnboarding = useOnboarding(routes.earnings);
  const { isBusy, run } = useOneAtATime();
  const [isAsking, setAsking] = useState(false);

  const openUnlessLeft = (address: string) => {
    if (navigation.isFocused()) router.navigate(address);
  };

  return {
    isBusy,
    isAsking,
    press: () => {
      if (!needsAccount) setAsking(true);
      // The setup screen says what is missing, and offers the same way again.
      else run(() => openOnboarding().catch(() => openUnlessLeft(routes.earningsSetup)));
    },
    cancel: () => setAsking(false),
    confirm: () => {
      setAsking(false);
      run(async () => {
        const outcome = await requestPayout();
        if (outcome === "needsAccount") openUnlessLeft(routes.earningsSetup);
        if (outcome === "nothingOpen") openUnlessLeft(routes.earningsInstant);
      });
    },
  };
}
