/*
 * Holds the text of a report and sends it as a support ticket, then hands over to onSent.
 */
import { useSuiteToast } from "@tamzo/suite-ui";
import { useState } from "react";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { api } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";

export type Report = ReturnType<typeof useReport>;

/** What staff report to support; opened for an order, it begins with that order's words. */
export function useReport(orderNumber: string, onSent: () => Promise<void>) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const { isBusy, run } = useOneAtATime();
  // The order is read here on the first render only, as for both texts below. When it is cleared
  // later, the sheet and the text stay as they are.
  const [isOpen, setOpen] = useState(orderNumber !== "");
  const [subject, setSubject] = useState(
    orderNumber && t("suite.restaurant.ops.issueSubject", { number: orderNumber }),
  );
  const [details, setDetails] = useState(
    orderNumber && t("suite.restaurant.ops.issueBody", { number: orderNumber }),
  );
  const isComplete = subject.trim() !== "" && details.trim() !== "";

  return {
    isOpen,
    subject,
    details,
    isBusy,
    isComplete,
    hasText: subject.trim() !== "" || details.trim() !== "",
    setSubject,
    setDetails,
    open: () => setOpen(true),
    /** The text stays for the next time. */
    close: () => setOpen(false),
    submit: () => {
      if (!isComplete) return;
      // A refused ticket skips all that follows, so the sheet stays open with its text for another
      // try. The order sets the kind: "TZ-7" gives ORDER and HIGH, none gives OTHER and NORMAL.
      run(async () => {
        await api.createSupportTicket({
          subject: subject.trim(),
          category: orderNumber ? "ORDER" : "OTHER",
          body: details.trim(),
          orderNumber: orderNumber || undefined,
          priority: orderNumber ? "HIGH" : "NORMAL",
        });
        setOpen(false);
        setSubject("");
        setDetails("");
        toast.show({ tone: "success", title: t("suite.restaurant.help.reportSent") });
        // Awaited within the run, so the report counts as busy until the chat has opened or failed
        // to.
        await onSent();
      });
    },
  };
}
