import type { StoreApiClient } from "../src";
import { exampleClient, exampleSession, json } from "./example-client";

export type Call = (api: StoreApiClient) => Promise<unknown>;

/** The tenant is the session's unless a call names another. */
export type Sent = { body?: unknown; tenant?: string; answer?: unknown };

export const SIGNED_IN_TENANT = "kitchen-1";
export const former = { sessionOverride: exampleSession({ tenantId: "former" }) };

export async function sendCall(call: Call, answer: unknown = {}) {
  const { client, sent } = exampleClient(() => json(answer));
  await call(client);
  expect(sent).toHaveLength(1);
  const [{ method, path, headers, body, next }] = sent as [(typeof sent)[number]];
  return { line: `${method} ${path}`, headers, body, next };
}

/** One test for each call: the request it sends as whoever is signed in. */
export function testSignedInCalls(calls: [line: string, call: Call, sent?: Sent][]) {
  test.each(calls)("%s", async (line, call, { body, tenant = SIGNED_IN_TENANT, answer } = {}) => {
    const request = await sendCall(call, answer);
    expect(request).toMatchObject({ line, headers: { "X-Tenant-Id": tenant } });
    expect(request.body).toEqual(body);
  });
}

/** The same for calls that carry no session, whoever is signed in. */
export function testAnonymousCalls(calls: [string, Call, Pick<Sent, "body" | "answer">?][]) {
  test.each(calls)("%s", async (line, call, { body, answer } = {}) => {
    const request = await sendCall(call, answer);
    expect(request.line).toBe(line);
    expect(request.body).toEqual(body);
    expect(request.headers).not.toHaveProperty("X-Tenant-Id");
    expect(request.headers).not.toHaveProperty("Authorization");
  });
}
