import { useSuiteToast } from "@tamzo/suite-ui";
import { useState } from "react";
import { Linking } from "react-native";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { i18n, useTranslation } from "@/lib/i18n";
import { webSitePage } from "@/lib/web-site-page";

/** The page of the web site that has the documents. */
export const payoutsPortalUrl = (language: string) => webSitePage(language, "/seller/payouts");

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
      await Linking.openURL(payoutsPortalUrl(i18n.language));
      if (hint) toast.show({ title: hint });
    });

  return {
    opening: isBusy ? pressed : undefined,
    openPortal: () => open("portal"),
    openForStatement: (statementRef: string) =>
      open(statementRef, t("suite.restaurant.earnings.openPortalHint")),
  };
}
