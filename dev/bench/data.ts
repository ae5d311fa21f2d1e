/*
 * Measures what the client's data code costs: making records of orders, reading orders one by one,
 * and taking a whole reload into the kitchen's state. The orders come from a platform for tests
 * that busyKitchen fills. The first two figures run in this process, the other two in a browser
 * page that gets the data as text. The last one is a plain count, the others are ratios.
 */
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { createStoreApiClient } from "@tamzo/api-client";
import { mapOrder } from "../../packages/api-client/src/records/order.ts";
import { platformUnderTest } from "../platform/test-kit.ts";
import { inBrowser } from "./browser.ts";
import { builds } from "./builds.ts";
import { type Figure, medianRatio, millisecondsOf } from "./figure.ts";

const session = { accessToken: "token", tenantId: "kitchen", role: "RESTAURANT_ADMIN", userId: 7 };

/** The platform's answers to a kitchen with so many orders, a quarter of them at each stage. */
async function busyKitchen(size = 400) {
  const { platform, signIn } = platformUnderTest();
  for (let count = 0; count < size; count += 1) {
    const { orderNumber } = platform.control.placeOrder();
    // The steps build on each other: order 0 stays as placed, 1 is accepted, 2 is also in
    // preparation, 3 is also ready, and 4 starts over as placed.
    if (count % 4 > 0) platform.control.act(orderNumber, "accept");
    if (count % 4 > 1) platform.control.act(orderNumber, "preparing");
    if (count % 4 > 2) platform.control.act(orderNumber, "ready");
  }
  const { as } = await signIn();
  // Asks for a page as long as the whole kitchen, so that one answer can hold all orders.
  const orders = await as("GET", `/api/v1/commerce/orders?scope=seller&size=${size}`);
  const jobs = await as("GET", "/api/v1/dispatch/jobs?scope=seller");
  return { answer: JSON.stringify(orders.json), jobs: jobs.json.items };
}

/** A server that answers every read with the same order. */
async function startServer(order: string) {
  const server = createServer((_, response) => {
    response.writeHead(200, { "content-type": "application/json" }).end(order);
  });
  // Port 0 lets the system pick a free port, which is known only once the server listens.
  await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
  const { port } = server.address() as AddressInfo;
  return { base: `http://127.0.0.1:${port}`, close: () => server.close() };
}

async function inTurn(read: (orderNumber: string) => Promise<unknown>) {
  // Each read waits for the one before, so the time is that of 1,000 single requests and not of
  // many at once.
  for (let count = 0; count < 1000; count += 1) await read(`TZ-${count}`);
}

type Reload = Parameters<typeof globalThis.measureReload>[0];

/** Gives the kitchen's code, as it runs in a page, the orders to reload. */
const onReload = (size: number, measure: (reload: Reload) => Promise<number>) =>
  inBrowser(async ({ browser, serve }) => {
    const { answer, jobs } = await busyKitchen(size);
    // The records are made here, so the page's figure leaves out the cost of mapOrder. As text,
    // they can be parsed into fresh objects for each round.
    const records = JSON.stringify(JSON.parse(answer).items.map(mapOrder));
    const page = await browser.newPage();
    await page.goto(`${(await serve(builds.pages)).url}/reload`);
    await page.waitForFunction(() => globalThis.measureReload);
    // The function runs in the page, so it can use the page's globals but nothing from this
    // module.
    return page.evaluate(measure, { answer, records, jobs, session });
  });

export const dataFigures: Figure[] = [
  {
    what: "400 parsed orders into records",
    yardstick: "JSON.parse of their text",
    limit: { most: 2 },
    async measure() {
      const { answer } = await busyKitchen();
      return medianRatio(
        200,
        () => {
          // Parsed anew in each round but outside the timing: only the mapping counts.
          const { items } = JSON.parse(answer);
          return millisecondsOf(() => items.map(mapOrder));
        },
        () => millisecondsOf(() => JSON.parse(answer)),
      );
    },
  },
  {
    what: "1,000 reads through the client",
    yardstick: "bare fetch and response.json()",
    limit: { most: 1.5 },
    async measure() {
      const { answer } = await busyKitchen();
      const server = await startServer(JSON.stringify(JSON.parse(answer).items[0]));
      const client = createStoreApiClient({
        getApiBase: () => server.base,
        getDefaultTenantId: () => undefined,
        getSession: () => session,
        setSession: () => {},
        clearSession: async () => {},
        formatDualCurrency: () => "",
        isBrowser: () => true,
      });
      const headers = {
        Accept: "application/json",
        "Content-Type": "application/json",
        "X-Tenant-Id": session.tenantId,
        Authorization: `Bearer ${session.accessToken}`,
      };
      const ratio = await medianRatio(
        9,
        () => millisecondsOf(() => inTurn(client.getOrder)),
        () =>
          millisecondsOf(() =>
            inTurn(async (orderNumber) => {
              const address = `${server.base}/api/v1/commerce/orders/${orderNumber}`;
              return (await fetch(address, { headers })).json();
            }),
          ),
      );
      server.close();
      return ratio;
    },
  },
  {
    what: "Taking in a reload of 400 orders",
    yardstick: "JSON.parse of the answer",
    limit: { most: 2.1 },
    measure: () => onReload(400, (reload) => globalThis.measureReload(reload)),
  },
  {
    what: "Records renewed by a reload",
    yardstick: "200 orders, one changed",
    limit: { most: 1 },
    // Of 200 orders one has changed, so a count above 1 means that untouched orders got new
    // records too.
    measure: () => onReload(200, (reload) => globalThis.countNewRecords(reload)),
  },
];
