/*
 * Runs uploads and downloads through an example client whose handler plays the server and whose
 * `sent` list keeps the requests. The uploads cover session recovery, outage reports, the time-out
 * and the form's file part; the download covers exact text and refusals.
 */
import { exampleClient, exampleSession, json } from "../../test/example-client";

afterEach(() => {
  // Undoes the fake clock and the spies on `FormData.prototype`, which would otherwise reach into
  // later tests.
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const PHOTO = new Blob(["dish"], { type: "image/png" });
const UPLOAD = "/api/v1/media/upload";
const REFRESH = "/api/v1/iam/token/refresh";

describe("an upload", () => {
  test("is sent again with the new session after a refused one", async () => {
    // Only the new token is accepted: the first upload gets 401, the refresh hands out
    // "new-access", and the second upload succeeds.
    const { client, sent } = exampleClient(({ path, headers }) => {
      if (path === REFRESH) return json({ ...exampleSession(), accessToken: "new-access" });
      const isFresh = headers.Authorization === "Bearer new-access";
      return isFresh ? json({ url: "https://media.example/1" }) : json({}, 401);
    });
    const stored = await client.uploadFile(PHOTO, "kitchen-2", "soup.png");
    expect(stored.url).toBe("https://media.example/1");

    const uploads = sent.filter(({ path }) => path === UPLOAD);
    expect(uploads).toHaveLength(2);
    // Both tries must carry the whole file, so the form has to survive being sent once.
    for (const { body, headers } of uploads) {
      const file = (body as FormData).get("file") as File;
      expect([file.name, await file.text()]).toEqual(["soup.png", "dish"]);
      expect(headers).toMatchObject({ "X-Tenant-Id": "kitchen-2" });
      // The HTTP client writes its own type, with the boundary between the parts.
      expect(headers).not.toHaveProperty("Content-Type");
    }
  });

  test.each([
    { status: 500, reports: 0 },
    { status: 503, reports: 1 },
  ])("answered $status is reported as an outage $reports times", async ({ status, reports }) => {
    const { client, host } = exampleClient(() => json({ message: "Too big" }, status));
    // The server's words end up in `message`; `serverMessage` stays unset for uploads.
    const failure = { message: "Too big", status, serverMessage: undefined };
    await expect(client.uploadFile(PHOTO)).rejects.toMatchObject(failure);
    expect(host.onTransportFailure).toHaveBeenCalledTimes(reports);
  });

  test("fails after two minutes without an answer", async () => {
    // The time-out's timer is faked, while the listed functions stay real so that pending
    // asynchronous work can still move on.
    jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] });
    // This server never answers; its promise only rejects once the request is aborted.
    const { client, host } = exampleClient(
      ({ signal }) => new Promise((_, reject) => signal.addEventListener("abort", reject)),
    );
    const upload = client.uploadFile(PHOTO);
    // The expectation is attached before the clock moves, or the rejection would arrive with
    // nobody handling it.
    const failure = expect(upload).rejects.toMatchObject({ status: 408 });
    await jest.advanceTimersByTimeAsync(120_000);
    await failure;
    expect(host.onTransportFailure).toHaveBeenCalledTimes(1);
  });

  test("of a picked photo bears the photo's name, not that of its copy", async () => {
    // The real `append` is replaced, so the test sees the very object that was handed over.
    const append = jest.spyOn(FormData.prototype, "append").mockReturnValue();
    // `name` is a getter without a setter, so plain assignment would throw; the new name has to be
    // defined on the object itself.
    class CachedFile extends Blob {
      get name() {
        return "3f2c.png";
      }
    }
    const { client } = exampleClient(() => json({}), {
      nativeFileFromUri: () => new CachedFile(["dish"]),
    });
    await client.uploadNativeFile({ uri: "file:///3f2c.png", name: "soup.png" });
    expect(append.mock.calls[0]?.[1]).toHaveProperty("name", "soup.png");
  });

  test("of a file on the phone hands the form what it needs to read it", async () => {
    const append = jest.spyOn(FormData.prototype, "append");
    const { client } = exampleClient(() => json({}));
    await client.uploadNativeFile({ uri: "file:///photo" });
    expect(append).toHaveBeenCalledWith("file", {
      uri: "file:///photo",
      name: expect.stringMatching(/^upload-\d+\.jpg$/),
      type: "image/jpeg",
    });
  });
});

describe("a download", () => {
  test("of the sales report gives its text to the byte, or the server's words", async () => {
    // Taken in order: the first call gets the report, the second the refusal.
    const answers = [new Response("\uFEFFday,total"), json({ error: "Not yours" }, 403)];
    const { client, sent } = exampleClient(() => answers.shift() as Response);
    // The empty `calendar` and the missing `to` must both be absent from the address.
    expect(await client.exportSellerReportCsv("t", { from: "2026-12-01", calendar: "" })).toBe(
      "\uFEFFday,total",
    );
    expect(sent[0]?.path).toBe("/api/v1/analytics/seller/export?format=csv&from=2026-12-01");
    await expect(client.exportSellerReportCsv("t")).rejects.toMatchObject({
      message: '{"error":"Not yours"}',
      status: 403,
    });
  });
});
