import type { JsonObject } from "@tamzo/api-client";
import type { Account, Restaurant, World } from "./world.ts";

export type PlatformRequest = {
  method: string;
  /** With its query, without the origin. */
  path: string;
  /** Names in lower case. */
  headers: Record<string, string>;
  body?: string | Uint8Array;
};

export type PublicCall = {
  world: World;
  request: PlatformRequest;
  params: Record<string, string>;
  query: URLSearchParams;
  /** The body's fields; none when it is a list or absent. */
  body: JsonObject;
  /** The body's rows, when it is a list. */
  list: JsonObject[];
};

export type Call = PublicCall & { account: Account; restaurant: Restaurant };

type Method = "GET" | "POST" | "PUT" | "PATCH" | "DELETE";
type Table<Handler> = Record<`${Method} /${string}`, Handler>;

/** What a handler gives is sent as JSON; nothing at all is sent as an empty 204. */
export type Routes = Table<(call: Call) => unknown>;
export type PublicRoutes = Table<(call: PublicCall) => unknown>;

/** The platform says no, with a sentence that staff may read. */
export class Refusal extends Error {
  status: number;

  constructor(status: number, message: string) {
    super(message);
    this.status = status;
  }
}

/** An answer that isn't JSON. */
export class RawAnswer {
  type: string;
  content: string | Uint8Array;
  headers: Record<string, string>;

  constructor(type: string, content: string | Uint8Array, headers = {}) {
    this.type = type;
    this.content = content;
    this.headers = headers;
  }
}

export class Redirect {
  location: string;

  constructor(location: string) {
    this.location = location;
  }
}

/** Finds the handler for a request in a table whose keys look like "GET /orders/{orderNumber}". */
export function createRouter<Handler>(table: Table<Handler>) {
  const routes = Object.entries(table).map(([key, handler]) => ({
    pattern: new RegExp(`^${key.replace(/\{(\w+)\}/g, "(?<$1>[^/]+)")}$`),
    handler,
  }));

  return (method: string, path: string) => {
    for (const { pattern, handler } of routes) {
      const match = pattern.exec(`${method} ${path}`);
      if (!match) continue;
      const params: Record<string, string> = {};
      for (const [name, value] of Object.entries(match.groups ?? {})) {
        params[name] = decodeURIComponent(value);
      }
      return { handler, params };
    }
    return undefined;
  };
}

/** A page of a list, by the query's page (from 0) and size. */
export function pageOf<Item>(items: Item[], query: URLSearchParams, usualSize = 50) {
  const page = Math.max(0, Number(query.get("page") ?? 0));
  const size = Math.max(1, Number(query.get("size") ?? usualSize));
  return {
    items: items.slice(page * size, (page + 1) * size),
    total: items.length,
    page,
    size,
  };
}
