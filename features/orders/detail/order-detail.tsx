import { useRouter } from "expo-router";
import { popTo, routes } from "@/navigation/routes";
import { DetailFrame } from "./detail-frame";
import type { OpenOrder } from "./open-order";
import { OrderHeader } from "./order-header";
import { OrderPage } from "./order-page";
import { NoOrder, OrderSkeleton } from "./order-unavailable";
import { useOrderCopy } from "./use-order-copy";

type OrderDetailProps = Omit<OpenOrder, "order" | "copy"> & {
  orderNumber: string;
  isEmbedded: boolean;
  hideBack?: boolean;
  onClose?: () => void;
};

/** One order of one account, or what stands in its place while there is none to show. */
export function OrderDetail(props: OrderDetailProps) {
  const { orderNumber, isEmbedded, hideBack = false, onClose, ...work } = props;
  const router = useRouter();
  const copy = useOrderCopy(orderNumber, work.tenantId);
  // Back to the very queue that staff left, where it was scrolled to.
  const leave = onClose ?? (() => popTo(router, routes.orders));
  const onBack = hideBack ? undefined : leave;

  if (copy.order) {
    return (
      <OrderPage {...work} order={copy.order} copy={copy} isEmbedded={isEmbedded} onBack={onBack} />
    );
  }
  return (
    <DetailFrame isEmbedded={isEmbedded}>
      {/* With a way back also out of an order that is slow to come. */}
      {!!orderNumber && <OrderHeader orderNumber={orderNumber} onBack={onBack} />}
      {copy.isLoading ? (
        <OrderSkeleton />
      ) : (
        <NoOrder error={copy.error} onRetry={copy.retry} onBack={leave} />
      )}
    </DetailFrame>
  );
}
