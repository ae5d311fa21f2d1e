import { type Browser, chromium } from "playwright-core";
import { createPlatform } from "../platform/platform.ts";
import { startPlatformServer } from "../platform/server.ts";
import { phone } from "../road/browser.ts";

export type Bench = {
  browser: Browser;
  /** Serves a built app, beside a platform whose kitchen is still empty; gives both. */
  serve: (webRoot: string) => Promise<{ url: string; platform: ReturnType<typeof createPlatform> }>;
};

export const device = { viewport: phone, locale: "en-GB", timezoneId: "Europe/London" };

/** Lends a browser and servers, and ends them when the work is done. */
export async function inBrowser<Result>(work: (bench: Bench) => Promise<Result>) {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const servers: { close: () => Promise<void> }[] = [];
  async function serve(webRoot: string) {
    const platform = createPlatform({ sampleOrders: false });
    const server = await startPlatformServer({ platform, port: 0, webRoot });
    servers.push(server);
    return { url: server.url, platform };
  }
  try {
    return await work({ browser, serve });
  } finally {
    await browser.close();
    await Promise.all(servers.map((server) => server.close()));
  }
}
