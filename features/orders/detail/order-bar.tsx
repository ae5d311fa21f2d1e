import { SuiteButton, SuiteStickyBar, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { useState } from "react";
import { View, type ViewStyle } from "react-native";
import { nextStep } from "@/features/orders/next-step";
import { useHasJustChanged, useIsSeen } from "@/kit/use-is-seen";
import { fitsTwoColumns } from "@/kit/window-size";
import { useTranslation } from "@/lib/i18n";
import { orderStatus } from "@/lib/order-model";
import { type Answer, AnswerSheets } from "./answer-sheets";
import type { OpenOrder } from "./open-order";
import type { KitchenSteps } from "./use-kitchen-steps";
import { useTicketPrint } from "./use-ticket-print";

type OrderBarProps = Pick<OpenOrder, "order" | "tasks" | "cameUpByItself"> & {
  steps: KitchenSteps;
  isEmbedded: boolean;
};

/** The order's next step, always in reach. */
export function OrderBar({ order, tasks, cameUpByItself, steps, isEmbedded }: OrderBarProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const layout = useSuiteLayout();
  const printTicket = useTicketPrint({ order, tasks });
  const [sheet, setSheet] = useState<Answer | null>(null);

  const { orderNumber } = order;
  const isNew = orderStatus(order) === "PLACED";
  const isDeciding = isNew && steps.isDeciding;
  const isDisabled = tasks.running !== null || isDeciding;
  const next = nextStep(order);
  // A colleague's step puts the next one under a finger that is on its way; so does an order that
  // leaves, with the one that comes up in its place.
  const hasJustChanged = useHasJustChanged(next?.step);
  const isSeen = useIsSeen(cameUpByItself ? orderNumber : undefined);
  const isWaiting = hasJustChanged || (cameUpByItself && !isSeen);
  const start = {
    accept: () => setSheet("accept"),
    startPreparing: steps.startPreparing,
    markReady: steps.markReady,
  };

  const isRow = fitsTwoColumns(layout);
  const share: ViewStyle = { flexGrow: 1, flexShrink: 1, flexBasis: 0, alignSelf: "stretch" };
  return (
    <>
      <SuiteStickyBar
        contentMaxWidth={
          isEmbedded ? layout.width : Math.max(0, layout.overlayMaxWidth - 2 * layout.pageGutter)
        }
        style={
          isEmbedded && {
            // The pane has its own edges: the buttons stand in line with the cards above.
            paddingLeft: 0,
            paddingRight: 0,
            backgroundColor: "transparent",
            // A tab bar below already keeps clear of the system's own.
            ...(layout.tabBarPosition === "bottom" && { paddingBottom: space[12] }),
          }
        }
      >
        <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[12] }}>
          {next && (
            <SuiteButton
              label={t(next.label)}
              loading={isDeciding || tasks.isRunning("step", orderNumber)}
              disabled={isDisabled}
              waiting={isWaiting}
              onPress={start[next.step]}
              style={isRow ? share : { ...share, flexBasis: "100%" }}
            />
          )}
          {isNew && (
            <SuiteButton
              label={t("suite.restaurant.ops.decline")}
              variant="destructive"
              disabled={isDisabled}
              waiting={isWaiting}
              onPress={() => setSheet("reject")}
              style={share}
            />
          )}
          <SuiteButton
            label={t("suite.restaurant.ops.printTicket")}
            variant="secondary"
            loading={tasks.running?.task === "print"}
            disabled={isDisabled}
            waiting={isWaiting}
            onPress={printTicket}
            style={share}
          />
        </View>
      </SuiteStickyBar>
      <AnswerSheets
        // A colleague may have decided while the sheet was open.
        open={isNew ? sheet : null}
        isBusy={tasks.running !== null}
        steps={steps}
        onClose={() => setSheet(null)}
      />
    </>
  );
}
