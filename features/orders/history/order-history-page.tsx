/*
 * Puts the history screen together. useOrderHistory supplies the page and the period,
 * useHistoryChoice narrows its orders and holds the chosen one, and the list shows the result with
 * controls, notices and figures above it and the export below. The window decides between a list
 * with the order beside it, a grid of two columns and a plain list, and with that what a tap does.
 */
import {
  SuiteButton,
  SuiteEmptyState,
  SuiteScreen,
  SuiteScreenHeader,
  SuiteSplitPane,
  useSuiteLayout,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useLocalSearchParams, useRouter } from "expo-router";
import { OrderDetailView } from "@/features/orders/detail/order-detail-view";
import { OpsIcon } from "@/kit/icons/ops-icon";
import { useCsvExport } from "@/kit/use-csv-export";
import { fitsTwoColumns } from "@/kit/window-size";
import { useTranslation } from "@/lib/i18n";
import { firstParam } from "@/navigation/first-param";
import { orderHref, popTo, routes } from "@/navigation/routes";
import { HistoryControls } from "./history-controls";
import { HistoryFigures } from "./history-figures";
import { HistoryList } from "./history-list";
import { HistoryNotices, HistoryRest } from "./history-notices";
import { HistoryPlaceholder } from "./history-placeholder";
import { isHistoryPeriod, periodRange } from "./periods";
import { useHistoryChoice } from "./use-history-choice";
import { useOrderHistory } from "./use-order-history";

/** The closed orders of one restaurant; on tablets with the chosen one beside them. */
export function OrderHistoryPage({ tenantId }: { tenantId: string }) {
  const { t } = useTranslation();
  const { colors } = useSuiteTheme();
  const router = useRouter();
  const layout = useSuiteLayout();
  // Wide windows split, as do tablets on their side. The grid needs the full width, so it is ruled
  // out while the screen is split.
  const isSplit = layout.isWide || (layout.isTablet && layout.isLandscape);
  const isGrid = !isSplit && fitsTwoColumns(layout);
  const asked = firstParam(useLocalSearchParams<{ period?: string | string[] }>().period);
  // The route may name the period, as period=30d does; a value that is not a key of the periods
  // falls back to seven days.
  const history = useOrderHistory(tenantId, isHistoryPeriod(asked) ? asked : "7d");
  const { period, page } = history;
  const choice = useHistoryChoice(page?.orders ?? []);
  const { selected, select } = choice;
  // The range to export is worked out at the press, so it ends on the day of the press and not on
  // that of the last render.
  const { isExporting, exportCsv } = useCsvExport(tenantId);

  // While split, a tap selects the order in place; otherwise it goes to the order's own route, and
  // the choice stays as it was.
  const list = (
    <HistoryList
      orders={choice.orders}
      columns={isGrid ? 2 : 1}
      selected={selected}
      onOpen={(orderNumber) =>
        isSplit ? select(orderNumber) : router.navigate(orderHref(orderNumber))
      }
      refreshing={history.isRefreshing}
      onRefresh={history.refresh}
      header={
        <>
          <HistoryControls
            period={period}
            choice={choice}
            isLoading={history.isLoading}
            isWide={isGrid}
            onPeriod={(chosen) => {
              history.choosePeriod(chosen);
              // The chosen order may not be of the new period, and its details would otherwise
              // stay open beside a list without it.
              select(null);
            }}
          />
          <HistoryNotices history={history} />
          {page && history.hasPeriod && <HistoryFigures page={page} />}
          <HistoryRest history={history} />
        </>
      }
      placeholder={<HistoryPlaceholder history={history} isSearching={!!choice.search.trim()} />}
      footer={
        <SuiteButton
          label={t("suite.restaurant.ops.exportCsv")}
          variant="secondary"
          fullWidth
          leading={<OpsIcon name="download" size={16} />}
          disabled={isExporting}
          onPress={() =>
            exportCsv(periodRange(period), t("suite.restaurant.ops.exportCsvFilename", { period }))
          }
        />
      }
    />
  );

  return (
    <SuiteScreen fullBleed={isSplit}>
      <SuiteScreenHeader
        title={t("suite.restaurant.ops.orderHistory")}
        backLabel={t("common.back")}
        backVariant="white"
        onBack={() => popTo(router, routes.orders)}
      />
      <SuiteSplitPane
        split={isSplit}
        master={list}
        // On a tablet turned upright the order stands below the list, which ends at a line.
        style={!isSplit && { gap: 0 }}
        detailStyle={!isSplit && { borderTopWidth: 1, borderColor: colors.border }}
        detail={
          selected && (
            <OrderDetailView embeddedOrderNumber={selected} onClose={() => select(null)} />
          )
        }
        emptyDetail={
          <SuiteEmptyState
            iconName="list"
            title={t("suite.restaurant.ops.pickOrderTitle")}
            body={t("suite.restaurant.ops.pickOrderBody")}
          />
        }
      />
    </SuiteScreen>
  );
}
