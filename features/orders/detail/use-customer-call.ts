import { useSuiteToast } from "@tamzo/suite-ui";
import { Linking } from "react-native";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { useTranslation } from "@/lib/i18n";

/** Hands a customer's number to the phone app. */
export function useCustomerCall() {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const { isBusy, run } = useOneAtATime();

  const call = (phone: string) =>
    run(() =>
      openPhoneApp(phone).catch(() =>
        toast.show({ tone: "warning", title: t("suite.restaurant.ops.callUnavailable") }),
      ),
    );

  return { call, isCalling: isBusy };
}

async function openPhoneApp(phone: string) {
  const number = phone.replace(/[^+0-9]/g, "");
  if (!number) throw new Error("No number");
  // Not asked beforehand: Android tells no app which others could open an address.
  await Linking.openURL(`tel:${number}`);
}
