/*
 * Tests the platform's HTTP server over real connections. One server on a free port, with a tiny
 * built app in a temporary folder, serves the whole file, so the tests share its platform and
 * whoever takes the service down has to bring it up again. The last test runs a server in a child
 * process instead, because what it checks is whether a process can end.
 */
import { execFile } from "node:child_process";
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { request } from "node:http";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { promisify } from "node:util";
import { createPlatform } from "./platform.ts";
import { SAMPLE_PASSWORD, sampleAccounts } from "./sample/accounts.ts";
import { startPlatformServer } from "./server.ts";
import { listen } from "./test-kit.ts";

const folder = mkdtempSync(join(tmpdir(), "platform-"));
const webRoot = join(folder, "web");
const platform = createPlatform();
let server: Awaited<ReturnType<typeof startPlatformServer>>;

beforeAll(async () => {
  mkdirSync(webRoot);
  // Lies beside the web root and not in it, so that the paths leading upwards have a real file to
  // miss.
  writeFileSync(join(folder, "secret.js"), "secret");
  writeFileSync(join(webRoot, "index.html"), "<title>Tamzo</title>");
  writeFileSync(join(webRoot, "app.js"), 'const base = "http://tamzo-platform.invalid";');
  server = await startPlatformServer({ platform, port: 0, webRoot });
});

afterAll(async () => {
  await server.close();
  rmSync(folder, { recursive: true });
});

/** Sends the path as it stands; fetch would tidy it up first. */
const raw = (path: string) =>
  new Promise<{ status?: number; type?: string; text: string }>((resolve, reject) => {
    request({ port: server.port, host: "127.0.0.1", path }, async (response) => {
      let text = "";
      for await (const chunk of response) text += chunk;
      resolve({ status: response.statusCode, type: response.headers["content-type"], text });
    })
      .on("error", reject)
      .end();
  });

test("the built app is served with the platform's own address in it", async () => {
  const page = { status: 200, type: "text/html; charset=utf-8", text: "<title>Tamzo</title>" };
  expect(await raw("/")).toEqual(page);
  // A path without a file ending gets index.html, and the query is cut off before the ending is
  // looked for.
  expect(await raw("/order/TZ-1042?from=queue")).toEqual(page);
  expect(await raw("/app.js")).toEqual({
    status: 200,
    type: "text/javascript; charset=utf-8",
    text: `const base = "${server.url}";`,
  });
});

// The first has no file. The next two resolve to the file beside the web root, the second of them
// only after %2f is decoded, and fail the check on the root. The last cannot be decoded, which
// throws and counts as no file.
test.each(["/missing.js", "/../secret.js", "/..%2fsecret.js", "/%zz.js"])(
  "%s leads to no file",
  async (path) => {
    expect(await raw(path)).toMatchObject({ status: 404 });
  },
);

test("a person with curl and an app see the same platform", async () => {
  const post = (path: string, body: object) =>
    fetch(`${server.url}${path}`, { method: "POST", body: JSON.stringify(body) });
  const { accessToken } = await post("/api/v1/iam/login", {
    identifier: sampleAccounts.owner.phone,
    password: SAMPLE_PASSWORD,
  }).then((response) => response.json());
  // The listener asks for the test kit's made-up address, so that part is swapped for the real
  // one.
  const toServer: typeof fetch = (input, init) =>
    fetch(String(input).replace("http://platform.test", server.url), init);
  const heard = await listen(toServer, "/api/v1/commerce/streams/seller-orders", accessToken);

  const placed = await post("/__control/orders", { ageSeconds: 290, fulfillmentMode: "PICKUP" });
  const { orderNumber } = await placed.json();
  await post(`/__control/orders/${orderNumber}/accept`, { detail: 35 });
  // Repeated on purpose: the refusal must come back as status and plain text, and the 35 minutes
  // of the first call must stand.
  const again = await post(`/__control/orders/${orderNumber}/accept`, {});
  expect(again.status).toBe(409);
  expect(await again.text()).toBe(`Order ${orderNumber} is already accepted.\n`);
  const headers = { authorization: `Bearer ${accessToken}` };
  const read = await fetch(`${server.url}/api/v1/commerce/orders/${orderNumber}`, { headers });
  expect(await read.json()).toMatchObject({ status: "ACCEPTED", prepMinutes: 35 });

  // The control paths do not pass through the service that is taken down, so the call that brings
  // it back still gets through. The open stream is cut by this as well, hence "broken" below.
  await post("/__control/service", { up: false });
  await expect(fetch(`${server.url}/api/v1/iam/health`)).rejects.toThrow();
  await post("/__control/service", { up: true });
  await heard.settled();
  expect(heard.text).toContain(`"orderNumber":"${orderNumber}"`);
  expect(heard.end).toBe("broken");
});

test("a busy port is named", async () => {
  await expect(startPlatformServer({ platform, port: server.port })).rejects.toThrow(
    `Port ${server.port} is in use.`,
  );
});

test("a program that closes its server ends, though an answer is still due", async () => {
  const program = `
    import { createPlatform } from "./dev/platform/platform.ts";
    import { startPlatformServer } from "./dev/platform/server.ts";
    const platform = createPlatform();
    platform.control.fail({ path: "/api/", delayMs: 120_000 });
    const server = await startPlatformServer({ platform, port: 0 });
    const signal = AbortSignal.timeout(500);
    await fetch(server.url + "/api/v1/iam/health", { signal }).catch(({ name }) => console.log(name));
    await server.close();`;
  const options = ["--input-type=module", "--eval", program];
  // The answer is due after 120 seconds and the child is killed after 30, so getting its output at
  // all means that the pending wait did not keep the process alive.
  const { stdout } = await promisify(execFile)(process.execPath, options, { timeout: 30_000 });
  expect(stdout).toBe("TimeoutError\n");
});
