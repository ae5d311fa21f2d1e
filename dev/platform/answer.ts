/*
 * Turns one request into one plain answer of status, headers and body. `answer` has `run` find the
 * route and call its handler, and `wrap` gives the result its form. Public routes are tried first
 * and need no sign-in; the others get their account and restaurant from `authorise`. Any step
 * refuses by throwing a `Refusal`, which becomes an error answer, while unexpected errors go on to
 * the caller.
 */
import { signInRoutes } from "./areas/accounts.ts";
import { guestRoutes } from "./areas/guests.ts";
import { mapRoutes } from "./areas/maps.ts";
import { mediaRoutes } from "./areas/media.ts";
import { menuRoutes } from "./areas/menu.ts";
import { noticeRoutes } from "./areas/notices.ts";
import { openRoutes } from "./areas/open-house.ts";
import { orderRoutes } from "./areas/orders.ts";
import { payoutPages, payoutRoutes } from "./areas/payouts.ts";
import { reportRoutes } from "./areas/reports.ts";
import { restaurantRoutes } from "./areas/restaurant.ts";
import { staffRoutes } from "./areas/staff.ts";
import { supportRoutes } from "./areas/support.ts";
import { asObject, asRows } from "./json.ts";
import { createRouter, type PlatformRequest, RawAnswer, Redirect, Refusal } from "./routes.ts";
import type { World } from "./world.ts";

export type PlainAnswer = {
  status: number;
  headers: Record<string, string>;
  body: string | Uint8Array;
};

const findPublic = createRouter({ ...signInRoutes, ...openRoutes, ...mapRoutes, ...payoutPages });

/**
 * If two of these groups had the same key, the later one would replace the earlier.
 */
const findPrivate = createRouter({
  ...orderRoutes,
  ...restaurantRoutes,
  ...menuRoutes,
  ...staffRoutes,
  ...payoutRoutes,
  ...reportRoutes,
  ...guestRoutes,
  ...noticeRoutes,
  ...supportRoutes,
  ...mediaRoutes,
});

export function answer(world: World, request: PlatformRequest): PlainAnswer {
  try {
    // Nothing is awaited here, so a handler has to return its result itself: a promise would be
    // sent as an empty object.
    return wrap(run(world, request));
  } catch (error) {
    if (error instanceof Refusal) return refusal(error.status, error.message);
    // Decoding a broken escape such as "%zz" throws this error, so the request is to blame and
    // gets a 400.
    if (error instanceof URIError) return refusal(400, "This address can't be read.");
    throw error;
  }
}

function run(world: World, request: PlatformRequest) {
  const [path = "", search = ""] = request.path.split("?");
  const open = findPublic(request.method, path);
  const closed = open ? undefined : findPrivate(request.method, path);
  const params = (open ?? closed)?.params;
  if (!params) {
    world.log(`There is no such address: ${request.method} ${request.path}`);
    throw new Refusal(404, `There is no such address: ${path}`);
  }
  // Read only once a route is found: an unknown address gives 404 even if its body is broken.
  const json = readJson(request);
  const call = {
    world,
    request,
    params,
    query: new URLSearchParams(search),
    body: asObject(json),
    list: asRows(json),
  };
  return open ? open.handler(call) : closed?.handler({ ...call, ...authorise(world, request) });
}

/** Who calls, and the restaurant that they work for. */
export function authorise(world: World, { headers }: PlatformRequest) {
  // Without the header there is no token, and so no account: that ends in the same 401 as an
  // account that isn't active.
  const token = /^Bearer (.+)$/.exec(headers.authorization ?? "")?.[1];
  const accountId = token && world.tokens.readAccess(token);
  const account = world.accounts.find(({ id }) => id === accountId);
  if (account?.status !== "ACTIVE") throw new Refusal(401, "Please sign in again.");
  const tenantId = headers["x-tenant-id"];
  const restaurant = world.restaurants.get(account.tenantId);
  // The tenant header may be left out, but if it is sent it has to name the account's own tenant.
  if (!restaurant || (tenantId && tenantId !== account.tenantId)) {
    throw new Refusal(403, "Your account has no access to this restaurant.");
  }
  return { account, restaurant };
}

function readJson({ headers, body }: PlatformRequest): unknown {
  // An upload in parts isn't JSON; its handler finds the body in `request`.
  if (!body?.length || headers["content-type"]?.startsWith("multipart/")) return undefined;
  try {
    return JSON.parse(typeof body === "string" ? body : Buffer.from(body).toString());
  } catch {
    throw new Refusal(400, "The request holds no valid JSON.");
  }
}

function wrap(result: unknown): PlainAnswer {
  // Only undefined means "no content": a null goes on to the last line and is sent as JSON with
  // status 200.
  if (result === undefined) return { status: 204, headers: {}, body: "" };
  if (result instanceof Redirect) {
    return { status: 302, headers: { location: result.location }, body: "" };
  }
  if (result instanceof RawAnswer) {
    // The result's own headers come last, so they can replace the content type.
    const headers = { "content-type": result.type, ...result.headers };
    return { status: 200, headers, body: result.content };
  }
  return json(200, result);
}

/** What has no value is sent as null. */
const json = (status: number, value: unknown): PlainAnswer => ({
  status,
  headers: { "content-type": "application/json" },
  body: JSON.stringify(value, (_field, given) => given ?? null),
});

export const refusal = (status: number, message: string) => json(status, { status, message });
