/*
 * Lays out an order that has been loaded: its cards scroll inside the frame, and the bar with the
 * next step is the frame's footer. The parts share the order, its copy and the task state that
 * come in as props, so work begun in one of them can hold back the others.
 */
import { SuiteButton, SuiteEnter, useSuiteTheme } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { OpsIcon } from "@/kit/icons/ops-icon";
import { useTranslation } from "@/lib/i18n";
import { helpHref } from "@/navigation/routes";
import { CourierSection } from "./courier-section";
import { CustomerCard } from "./customer-card";
import { DetailFrame } from "./detail-frame";
import type { OpenOrder } from "./open-order";
import { OrderBanners } from "./order-banners";
import { OrderBar } from "./order-bar";
import { OrderHeader } from "./order-header";
import { OrderProgress } from "./order-progress";
import { OrderSummaryCard } from "./order-summary-card";
import { PickupCodeCard } from "./pickup-code-card";
import { useKitchenSteps } from "./use-kitchen-steps";

type OrderPageProps = OpenOrder & { isEmbedded: boolean; onBack?: () => void };

export function OrderPage({ isEmbedded, onBack, ...open }: OrderPageProps) {
  const { order, copy, tasks } = open;
  const { t } = useTranslation();
  const { colors, space } = useSuiteTheme();
  const router = useRouter();
  // Made once for the page, so that the bar and the pickup code card act through the same steps.
  const steps = useKitchenSteps({ ...open, isEmbedded });
  // Any running task counts, a ticket print included, and blocks the way back and the help button.
  // The customer card goes by tasks.isSending instead, and the pickup card gets the tasks whole to
  // judge for itself.
  const isBusy = tasks.running !== null;
  return (
    <DetailFrame
      isEmbedded={isEmbedded}
      footer={<OrderBar {...open} steps={steps} isEmbedded={isEmbedded} />}
    >
      <OrderHeader orderNumber={order.orderNumber} backDisabled={isBusy} onBack={onBack} />
      <SuiteEnter variant="hero" style={{ gap: space[16] }}>
        <OrderProgress order={order} />
        <OrderBanners copy={copy} />
        <CourierSection {...open} />
        <CustomerCard order={order} isBusy={tasks.isSending} />
        <PickupCodeCard order={order} tasks={tasks} onVerify={steps.verifyPickup} />
        <OrderSummaryCard order={order} />
        <SuiteButton
          label={t("suite.restaurant.ops.reportIssue")}
          variant="destructive"
          size="sm"
          leading={<OpsIcon name="alertTriangle" size={14} color={colors.danger} />}
          disabled={isBusy}
          onPress={() => router.navigate(helpHref(order.orderNumber))}
        />
      </SuiteEnter>
    </DetailFrame>
  );
}
