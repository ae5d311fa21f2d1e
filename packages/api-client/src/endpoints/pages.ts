import { type ApiPath, type QueryValues, withQuery } from "../http/api-path";
import type { StoreHttp, StoreRequestOptions } from "../http/store-http";
import { asJsonObject, type JsonObject, type JsonValue } from "../json";
import { asNumber } from "../records/values";
import { asSent, itemsOf } from "./answers";

/** One page of a list. Pages count from 0. */
export type PageResult<Item> = {
  items: Item[];
  /** How many the server has in all. */
  total: number;
  page: number;
  size: number;
};

export type Paging = { page?: number; size?: number };

/** What is asked for when the caller leaves it open. */
export function pagingOf(paging: Paging | undefined, size: number) {
  return { page: paging?.page ?? 0, size: paging?.size ?? size };
}

/** A limit as a query has it; anything but a number is no limit. */
export function wholeNumber(limit: number | undefined): number | undefined {
  return Number.isFinite(limit) ? Math.trunc(limit as number) : undefined;
}

export async function getPage<Item = JsonObject>(
  http: StoreHttp,
  path: ApiPath,
  query: QueryValues & Paging,
  options?: StoreRequestOptions,
  read?: (row: JsonObject) => Item,
): Promise<PageResult<Item>> {
  return readPage(await http.get(withQuery(path, query), options), query, read);
}

/** A bare list is the whole of it, so the server's answer need not be a page. */
export function readPage<Item = JsonObject>(
  answer: JsonValue,
  asked: Paging,
  read: (row: JsonObject) => Item = asSent,
): PageResult<Item> {
  const items = itemsOf(read)(answer);
  const page = asJsonObject(answer);
  return {
    items,
    total: asNumber(page?.total) ?? items.length,
    page: asNumber(page?.page) ?? asked.page ?? 0,
    size: asNumber(page?.size) ?? asked.size ?? items.length,
  };
}

/** For lists that come as a page or not at all: a bare list of theirs has no rows. */
export function readPlainPage(answer: JsonValue, asked: Paging = {}): PageResult<JsonObject> {
  const page = asJsonObject(answer);
  return readPage({ ...page, items: page?.items ?? [] }, asked);
}

/** How many rows have each status: the server's own count, or one over the rows of a bare list. */
export function countsByStatus(answer: JsonValue, rows: { status?: unknown }[]) {
  const counts: Record<string, number> = {};
  const page = asJsonObject(answer);
  if (page) {
    for (const [status, count] of Object.entries(asJsonObject(page.countsByStatus) ?? {})) {
      counts[status] = Number(count);
    }
    return counts;
  }
  for (const row of rows) {
    const status = String(row.status ?? "").toUpperCase();
    if (status) counts[status] = (counts[status] ?? 0) + 1;
  }
  return counts;
}

/** The same call for those who want its items alone. */
export function itemsOfPage<Args extends unknown[], Item>(
  listPage: (...args: Args) => Promise<PageResult<Item>>,
) {
  return (...args: Args): Promise<Item[]> => listPage(...args).then((page) => page.items);
}
