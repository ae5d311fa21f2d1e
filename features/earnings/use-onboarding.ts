import { useSuiteToast } from "@tamzo/suite-ui";
import { createURL } from "expo-linking";
import { useNavigation } from "expo-router";
import { Linking } from "react-native";
import { api } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";

/** Leads staff to the payment provider's own pages, which lead back to `address`. */
export function useOnboarding(address: string) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const navigation = useNavigation();
  return async () => {
    const { url } = await api.createStripeConnectOnboardingLink({ returnUrl: createURL(address) });
    if (!url) throw new Error(t("portal.saveError"));
    // Whoever has left the screen meanwhile does something else.
    if (!navigation.isFocused()) return;
    await Linking.openURL(url);
    toast.show({ tone: "success", title: t("suite.restaurant.earnings.onboardingOpened") });
  };
}
