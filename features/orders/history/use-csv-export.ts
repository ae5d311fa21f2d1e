import { useSuiteToast } from "@tamzo/suite-ui";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { ensureFreshAccessToken } from "@/lib/account/ensure-fresh-token";
import { useSessionStore } from "@/lib/account/session";
import { api, messageFromApiError } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { type HistoryPeriod, periodRange } from "./periods";
import { shareCsv } from "./share-csv";

/** Hands on the server's own list of a period, however many of its orders are on the screen. */
export function useCsvExport(tenantId: string, period: HistoryPeriod) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const { isBusy, run } = useOneAtATime();

  async function shareReport() {
    // A download that meets a token out of date fails; other calls would renew it.
    await ensureFreshAccessToken(api, useSessionStore);
    const csv = await api.exportSellerReportCsv(tenantId, periodRange(period));
    const name = t("suite.restaurant.ops.exportCsvFilename", { period });
    if (await shareCsv(name, csv)) {
      toast.show({ tone: "success", title: t("suite.restaurant.ops.exportDone") });
    } else {
      toast.show({ tone: "warning", title: t("suite.restaurant.ops.exportUnavailable") });
    }
  }

  const exportCsv = () =>
    run(() =>
      shareReport().catch((error: unknown) =>
        toast.show({ tone: "danger", title: messageFromApiError(error, t) }),
      ),
    );

  return { isExporting: isBusy, exportCsv };
}
