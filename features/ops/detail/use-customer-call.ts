import { useSuiteToast } from "@tamzo/suite-ui";
import { useRef, useState } from "react";
import { Linking } from "react-native";
import { useTranslation } from "@/lib/i18n";

/** Hands a customer's number to the phone app. */
export function useCustomerCall() {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const isTaken = useRef(false);
  const [isCalling, setCalling] = useState(false);

  const call = (phone: string) => {
    if (isTaken.current) return;
    isTaken.current = true;
    setCalling(true);
    void openPhoneApp(phone)
      .catch(() =>
        toast.show({ tone: "warning", title: t("suite.restaurant.ops.callUnavailable") }),
      )
      .finally(() => {
        isTaken.current = false;
        setCalling(false);
      });
  };

  return { call, isCalling };
}

async function openPhoneApp(phone: string) {
  const number = phone.replace(/[^+0-9]/g, "");
  if (!number) throw new Error("No number");
  // Not asked beforehand: Android tells no app which others could open an address.
  await Linking.openURL(`tel:${number}`);
}
