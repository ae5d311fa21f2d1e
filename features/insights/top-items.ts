/*
 * Lists the first products of a dashboard by name and number sold. Nothing is sorted here, so the
 * order is the one the dashboard came with.
 */
import type { SellerDashboard } from "@tamzo/api-client";
import { currencyCode } from "@/lib/sales/metrics";

/** `sold` counts portions. */
export type TopItem = { name: string; sold: number };

const SHOWN = 3;

/**
 * Without a currency no product is filtered out. The cut to three comes before the nameless are
 * dropped, so fewer may remain. A blank name falls back on the `sku`.
 */
export function pickTopItems(dashboard?: SellerDashboard, currency?: string): TopItem[] {
  const code = currencyCode(currency);
  return (dashboard?.topProducts ?? [])
    .filter((product) => !code || currencyCode(product.currency) === code)
    .slice(0, SHOWN)
    .map(({ productName, sku, orderCount }) => ({
      name: productName?.trim() || (sku?.trim() ?? ""),
      sold: Number(orderCount ?? 0),
    }))
    .filter(({ name }) => name !== "");
}
