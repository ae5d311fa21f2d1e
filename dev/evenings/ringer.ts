import type { KitchenData } from "@/lib/kitchen/state";
import type { AlertState } from "@/shell/new-order-alert/alert-choice";

/** The new-order alert without its screen. To be made right after its app, whose clock it shares. */
export function createRinger(seen: ReadonlySet<string>) {
  const { chooseAlert } =
    require("@/shell/new-order-alert/alert-choice") as typeof import("@/shell/new-order-alert/alert-choice");
  const { acceptDeadline, remainingMs } =
    require("@/lib/order-model") as typeof import("@/lib/order-model");
  let alert: AlertState = { seen, order: null, givenBack: [] };
  /** When the timer of the order that rings runs out. */
  let endsAt = 0;

  function dismiss(orderNumber: string) {
    alert = { ...alert, seen: new Set([...alert.seen, orderNumber]) };
  }

  return {
    dismiss,
    seen: () => alert.seen,
    choose(kitchen: KitchenData) {
      if (alert.order && performance.now() >= endsAt) dismiss(alert.order.orderNumber);
      const last = alert.order;
      alert = chooseAlert(alert, kitchen);
      if (alert.order && alert.order !== last) {
        endsAt = performance.now() + remainingMs(acceptDeadline(alert.order));
      }
      return alert.order;
    },
  };
}
