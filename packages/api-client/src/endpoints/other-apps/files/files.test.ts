/*
 * Checks presigned uploads and file downloads through a whole client. The callback given to
 * exampleClient plays the server, and sent records the requests in order, so the tests can assert
 * both the outcome and what went over the wire.
 */
import { exampleClient, exampleSession, json } from "../../../../test/example-client";

afterEach(() => jest.restoreAllMocks());

const PHOTO = new Blob(["dish"], { type: "image/png" });
const REFRESH = "/api/v1/iam/token/refresh";

describe("a presigned upload", () => {
  const presigned = { uploadUrl: "https://storage.example/put", assetId: "a", objectKey: "k" };

  test("puts the file to the signed address and confirms it", async () => {
    // The storage and the confirmation both get the stored answer; the result expected below is
    // the one that uploadFilePresigned returns from the confirmation.
    const { client, sent } = exampleClient(({ path }) =>
      json(path.endsWith("upload-url") ? presigned : { stored: true }),
    );
    expect(await client.uploadFilePresigned(PHOTO, { filename: "soup.png" })).toEqual({
      stored: true,
    });
    // No content type was passed, so image/png comes from the Blob itself.
    expect(sent[0]?.body).toEqual({ filename: "soup.png", contentType: "image/png" });
    expect(sent[1]).toMatchObject({ method: "PUT", path: presigned.uploadUrl, body: PHOTO });
    // The exact comparison also proves that no session header reaches the storage.
    expect(sent[1]?.headers).toEqual({ "Content-Type": "image/png" });
    expect(sent[2]?.body).toEqual({ assetId: "a", objectKey: "k", contentType: "image/png" });
  });

  test("puts nothing when the signed answer is incomplete", async () => {
    // A null objectKey is read as missing, so the upload stops after its first request.
    const { client, sent } = exampleClient(() => json({ ...presigned, objectKey: null }));
    await expect(client.uploadFilePresigned(PHOTO)).rejects.toMatchObject({ status: 502 });
    expect(sent).toHaveLength(1);
  });

  test("fails with the storage's own status, though it refuses in XML", async () => {
    // The body is no JSON, yet the caller must still see 403 and not a parsing error.
    const refusal = '<?xml version="1.0"?><Error><Code>AccessDenied</Code></Error>';
    const { client } = exampleClient(({ method }) =>
      method === "PUT" ? new Response(refusal, { status: 403 }) : json(presigned),
    );
    await expect(client.uploadFilePresigned(PHOTO)).rejects.toMatchObject({ status: 403 });
  });
});

describe("a download", () => {
  test("of an invoice renews a refused session", async () => {
    // Plays a server that refuses the old token with 401, hands out a new one at the refresh
    // address and then accepts only that.
    const { client, sent } = exampleClient(({ path, headers }) => {
      if (path === REFRESH) return json({ ...exampleSession(), accessToken: "new-access" });
      const isFresh = headers.Authorization === "Bearer new-access";
      return isFresh ? new Response("%PDF") : json({}, 401);
    });
    // The blank and the slash in the order number must both be escaped, or the slash would split
    // the path.
    const invoice = await client.downloadOrderInvoiceBytes("T 1/2");
    expect(Buffer.from(invoice).toString()).toBe("%PDF");
    expect(sent[0]?.path).toBe("/api/v1/commerce/orders/T%201%2F2/invoice");
  });

  test("keeps a statement's reference one part of the address", () => {
    const { client } = exampleClient(() => json({}));
    expect(client.payoutStatementPdfUrl("2026/12")).toBe(
      "https://api.example/api/v1/restaurant/payouts/statements/2026%2F12/pdf",
    );
    // An address part of two dots would climb one level up, so it throws and is not escaped.
    expect(() => client.payoutStatementPdfUrl("..")).toThrow("Invalid path value.");
  });
});
