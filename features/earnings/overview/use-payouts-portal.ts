import { useSuiteToast } from "@tamzo/suite-ui";
import { openBrowserAsync } from "expo-web-browser";
import { useState } from "react";
import { Linking, Platform } from "react-native";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { i18n, useTranslation } from "@/lib/i18n";
import { webSitePage } from "@/lib/web-site-page";

/** The page of the web site that has the documents. */
export const payoutsPortalUrl = (language: string) => webSitePage(language, "/seller/payouts");

/** A phone opens links to the site's seller pages with this app, unless the browser itself is asked. */
const openPage = (address: string) =>
  Platform.OS === "web" ? Linking.openURL(address) : openBrowserAsync(address);

/** Opens the web page of all payouts. The app downloads no documents itself. */
export function usePayoutsPortal() {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const { isBusy, run } = useOneAtATime();
  const [pressed, setPressed] = useState("");

  /** The key tells which button spins. */
  const open = (key: string, hint?: string) =>
    run(async () => {
      setPressed(key);
      await openPage(payoutsPortalUrl(i18n.language));
      if (hint) toast.show({ title: hint });
    });

  return {
    opening: isBusy ? pressed : undefined,
    openPortal: () => open("portal"),
    openForStatement: (statementRef: string) =>
      open(statementRef, t("suite.restaurant.earnings.openPortalHint")),
  };
}
