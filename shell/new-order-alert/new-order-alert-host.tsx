import { RESTAURANT_ORDER_STATUS, type RestaurantOrder } from "@tamzo/api-client";
import { useState } from "react";
import { RejectSheet } from "@/kit/orders/reject-sheet";
import { useCloseWhenDecided } from "@/kit/orders/use-close-when-decided";
import { useSessionStore } from "@/lib/account/session";
import { type KitchenState, useOptionalKitchen } from "@/lib/kitchen";
import { acceptDeadline, remainingMs } from "@/lib/order-model";
import { queueKeyFor } from "@/lib/order-model/kitchen-buckets";
import { JustUncovered } from "./just-uncovered";
import { NewOrderAlert } from "./new-order-alert";
import { useIncomingAlert } from "./use-incoming-alert";
import { useOrderNews } from "./use-order-news";

export function NewOrderAlertHost() {
  const kitchen = useOptionalKitchen();
  const tenantId = useSessionStore((store) => store.session?.tenantId.trim());
  if (!kitchen || tenantId === undefined) return null;
  // Another tenant starts anew: no order of the last one stays on screen, and an action that ends
  // late finds nothing to change.
  return <AlertRuntime key={tenantId} tenantId={tenantId} kitchen={kitchen} />;
}

function AlertRuntime({ tenantId, kitchen }: { tenantId: string; kitchen: KitchenState }) {
  const { alertOrder, dismiss } = useIncomingAlert(tenantId, kitchen);
  const [declined, setDeclined] = useState<RestaurantOrder | null>(null);
  // An order whose time runs out while its reason is chosen stays until that is done.
  const shown = alertOrder ?? declined;
  useOrderNews(kitchen.newestAutoAccepted, shown !== null);
  const [hasRung, setRung] = useState(false);
  if (shown && !hasRung) setRung(true);
  const isBusy = (order: RestaurantOrder | null) =>
    order !== null && order.orderNumber === kitchen.busyOrder;
  useCloseWhenDecided({
    orderNumber: declined?.orderNumber,
    isDecided: declined !== null && isAnswered(kitchen.orders, declined),
    isSending: isBusy(declined),
    onClose: () => setDeclined(null),
  });

  async function answer({ orderNumber }: RestaurantOrder, send: () => Promise<boolean>) {
    if (!(await send())) return;
    dismiss(orderNumber);
    // Staff may be declining the next order already.
    setDeclined((target) => (target?.orderNumber === orderNumber ? null : target));
  }

  return (
    <>
      {hasRung && !shown && <JustUncovered />}
      <NewOrderAlert
        order={shown}
        busy={isBusy(shown)}
        waiting={kitchen.busyOrder !== null}
        defaultPrepMinutes={kitchen.avgPrepMinutes}
        onAccept={(minutes) => {
          if (shown) void answer(shown, () => kitchen.acceptOrder(shown.orderNumber, minutes));
        }}
        onDecline={() => setDeclined(shown)}
      />
      <RejectSheet
        visible={declined !== null}
        busy={isBusy(declined)}
        waiting={kitchen.busyOrder !== null}
        onClose={() => setDeclined(null)}
        onConfirm={(reason) => {
          if (declined)
            void answer(declined, () => kitchen.rejectOrder(declined.orderNumber, reason));
        }}
      />
    </>
  );
}

/**
 * Whether a colleague was quicker, or the customer called the order off. One that ran out of time
 * is cancelled too, and has no answer.
 */
function isAnswered(orders: RestaurantOrder[], asked: RestaurantOrder): boolean {
  const order = orders.find(({ orderNumber }) => orderNumber === asked.orderNumber);
  if (order === undefined || queueKeyFor(order) === "new") return false;
  const isCancelled = order.status === RESTAURANT_ORDER_STATUS.CANCELLED;
  return !isCancelled || remainingMs(acceptDeadline(asked)) > 0;
}
