import type { RestaurantOrder } from "@tamzo/api-client";
import { useState } from "react";
import { RejectSheet } from "@/kit/reject-sheet";
import { type KitchenState, useOptionalKitchen } from "@/lib/kitchen";
import { useSessionStore } from "@/lib/session";
import { NewOrderAlert } from "./new-order-alert";
import { useIncomingAlert } from "./use-incoming-alert";

export function NewOrderAlertHost() {
  const kitchen = useOptionalKitchen();
  const tenantId = useSessionStore((store) => store.session?.tenantId.trim() ?? "");
  // Another tenant starts anew: no order of the last one stays on screen, and an action that ends
  // late finds nothing to change.
  return kitchen && <AlertRuntime key={tenantId} tenantId={tenantId} kitchen={kitchen} />;
}

function AlertRuntime({ tenantId, kitchen }: { tenantId: string; kitchen: KitchenState }) {
  const { alertOrder, dismiss } = useIncomingAlert(tenantId, kitchen.incoming);
  const [declined, setDeclined] = useState<RestaurantOrder | null>(null);
  const shown = alertOrder ?? declined;

  const answer = async (order: RestaurantOrder, action: Promise<boolean>) => {
    if (!(await action)) return;
    dismiss(order.orderNumber);
    setDeclined(null);
  };

  return (
    <>
      <NewOrderAlert
        order={shown}
        busy={shown !== null && kitchen.busyOrder === shown.orderNumber}
        defaultPrepMinutes={kitchen.avgPrepMinutes}
        onAccept={(minutes) => {
          if (shown) void answer(shown, kitchen.acceptOrder(shown.orderNumber, minutes));
        }}
        onDecline={() => setDeclined(shown)}
      />
      <RejectSheet
        visible={declined !== null}
        busy={declined !== null && kitchen.busyOrder === declined.orderNumber}
        onClose={() => setDeclined(null)}
        onConfirm={(reason) => {
          if (declined) void answer(declined, kitchen.rejectOrder(declined.orderNumber, reason));
        }}
      />
    </>
  );
}
