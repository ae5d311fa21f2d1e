import { useSuiteToast } from "@tamzo/suite-ui";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { ensureFreshAccessToken } from "@/lib/account/ensure-fresh-token";
import { useSessionStore } from "@/lib/account/session";
import { untilSessionEnds } from "@/lib/account/session-end";
import { api } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { shareFile } from "./share-file";

/** Hands on the server's own list of a time's orders, however many of them are on the screen. */
export function useCsvExport(tenantId: string) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const { isBusy, run } = useOneAtATime();

  const exportCsv = (range: { from: string; to: string; calendar?: string }, name: string) =>
    run(async () => {
      // A download that meets a token out of date fails; other calls would renew it.
      await untilSessionEnds(ensureFreshAccessToken(api, useSessionStore));
      const text = await api.exportSellerReportCsv(tenantId, range);
      if (await shareFile({ name, text, type: "text/csv" })) {
        toast.show({ tone: "success", title: t("suite.restaurant.ops.exportDone") });
      } else {
        toast.show({ tone: "warning", title: t("suite.restaurant.ops.exportUnavailable") });
      }
    });

  return { isExporting: isBusy, exportCsv };
}
