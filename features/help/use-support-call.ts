import { useSuiteToast } from "@tamzo/suite-ui";
import { useEffect, useState } from "react";
import { Linking } from "react-native";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { api } from "@/lib/api";
import { supportContactFromBranding, telHref } from "@/lib/branch/market";
import { type MessageKey, useTranslation } from "@/lib/i18n";

/** Calls support, or opens the chat where that can't be done. */
export function useSupportCall(openChat: () => Promise<void>) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const { isBusy, run } = useOneAtATime();
  const [phone, setPhone] = useState<string | null>(null);

  useEffect(() => {
    let isOpen = true;
    api.getPlatformPublicConfig().then(
      ({ branding }) => {
        if (isOpen) setPhone(supportContactFromBranding(branding).phone);
      },
      // Then there is no number, and a call opens the chat.
      () => {},
    );
    return () => {
      isOpen = false;
    };
  }, []);

  const chatInstead = (reason: MessageKey) => {
    toast.show({ tone: "warning", title: t(reason) });
    return openChat();
  };

  return {
    isCalling: isBusy,
    call: () =>
      run(async () => {
        const address = telHref(phone);
        if (!address) return chatInstead("suite.restaurant.help.phoneMissing");
        // Not asked beforehand: Android tells no app which others could open an address.
        await Linking.openURL(address).catch(() => chatInstead("suite.restaurant.help.callFailed"));
      }),
  };
}
