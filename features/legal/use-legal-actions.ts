/*
 * Opens legal documents in a browser and records that staff have accepted the terms. Both actions
 * go through the same run, and each notes in last what it is about before it waits. So running can
 * tell the screen which of its controls is at work.
 */
import { useSuiteToast } from "@tamzo/suite-ui";
import { useNavigation, useRouter } from "expo-router";
import { openBrowserAsync } from "expo-web-browser";
import { useState } from "react";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { usePrefsStore } from "@/lib/account/prefs";
import { api } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { isLiveStaffSession } from "@/lib/live";
import { popTo, routes } from "@/navigation/routes";
import { type LegalDocument, legalUrl } from "./legal-documents";

/** Staff read a document or accept the terms, one thing at a time. */
export function useLegalActions() {
  const { t, i18n } = useTranslation();
  const toast = useSuiteToast();
  const router = useRouter();
  const navigation = useNavigation();
  const { isBusy, run } = useOneAtATime();
  const [last, setLast] = useState<LegalDocument | "accepting">();

  const open = (document: LegalDocument) =>
    run(async () => {
      setLast(document);
      try {
        await openBrowserAsync(legalUrl(i18n.language, document));
      } catch {
        toast.show({ tone: "danger", title: t("suite.legalLinks.openFailed") });
      }
    });

  const accept = () =>
    run(async () => {
      setLast("accepting");
      // The platform hears of it first: if that call throws, the mark below isn't set and nobody
      // is led away. Without a live staff session only the mark is made.
      if (isLiveStaffSession()) await api.patchRestaurantBrandOps({ contractAccepted: true });
      await usePrefsStore.getState().markContractReviewed();
      // Whoever has left the screen meanwhile does something else.
      if (navigation.isFocused()) popTo(router, routes.settings);
    });

  // last isn't cleared after a run, so it counts only while isBusy.
  return { running: isBusy ? last : undefined, open, accept };
}
