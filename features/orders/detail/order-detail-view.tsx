import { useLocalSearchParams } from "expo-router";
import { useSessionStore } from "@/lib/account/session";
import { firstParam } from "@/navigation/first-param";
import type { OrderChangedHandler } from "./open-order";
import { OrderDetail } from "./order-detail";
import { useOneTask } from "./use-one-task";

export type OrderDetailViewProps = {
  /** The order to show beside a list. Without it the view is a screen, whose address names it. */
  embeddedOrderNumber?: string;
  /** That order took the place of another one, and nobody has chosen it. */
  cameUpByItself?: boolean;
  /** Takes the place of the way back to the queue. */
  onClose?: () => void;
  hideBack?: boolean;
  /** Hears of each step that the view itself has sent. */
  onOrderChanged?: OrderChangedHandler;
};

/** One order, and everything that staff can do with it. */
export function OrderDetailView({ embeddedOrderNumber, ...props }: OrderDetailViewProps) {
  const { orderNumber: address } = useLocalSearchParams<{ orderNumber?: string | string[] }>();
  const orderNumber = embeddedOrderNumber ?? firstParam(address);
  const tenantId = useSessionStore(({ hydrated, session }) =>
    hydrated ? session?.tenantId : undefined,
  );
  const tasks = useOneTask();
  return (
    <OrderDetail
      // Another order, or another account, begins afresh: nothing of the last one may show in it.
      key={`${tenantId}/${orderNumber}`}
      {...props}
      orderNumber={orderNumber}
      tenantId={tenantId}
      tasks={tasks}
      isEmbedded={embeddedOrderNumber !== undefined}
    />
  );
}
