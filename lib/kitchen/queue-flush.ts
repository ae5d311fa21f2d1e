import { useSessionStore } from "@/lib/account/session";
import { i18n } from "@/lib/i18n";
import { useNetworkStore } from "@/lib/network";
import { giveBack, type KitchenCore } from "./kitchen-core";
import type { QueueLoader } from "./queue-loader";

/** Tells staff what became of the actions that waited for the connection, until stopped. */
export function followQueueFlushes(core: KitchenCore, loader: QueueLoader) {
  const { heldStatuses } = core;

  function tellLast() {
    const { lastQueueFlush, clearLastQueueFlush } = useNetworkStore.getState();
    if (!lastQueueFlush) return;
    clearLastQueueFlush();
    const { flushed, failed, tenantId } = lastQueueFlush;
    // Another restaurant's staff may have signed in since.
    const { session } = useSessionStore.getState();
    const isOwn = tenantId === undefined || tenantId === session?.tenantId;
    const showToast = isOwn ? core.showToast : () => {};
    if (flushed > 0) {
      showToast({
        tone: "success",
        title: i18n.t("suite.restaurant.ops.queueSynced", { count: flushed }),
      });
    }
    if (failed.length > 0) {
      showToast({
        tone: "danger",
        title: i18n.t("suite.restaurant.ops.queueSyncFailed", { count: failed.length }),
        // They may have left the queue by now, while their food is being cooked.
        body: [...new Set(failed.map(({ orderNumber }) => `#${orderNumber}`))].join(", "),
      });
    }
    // What was refused never happened: the order gets its buttons back.
    for (const { orderNumber } of failed) heldStatuses.delete(orderNumber);
    const answers = failed.filter(({ type }) => type === "accept" || type === "reject");
    giveBack(
      core,
      answers.map(({ orderNumber }) => orderNumber),
    );
    void loader.loadKitchenQueue({ silent: true, force: true });
  }

  tellLast();
  return useNetworkStore.subscribe(tellLast);
}
