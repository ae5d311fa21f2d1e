/*
 * Uploads a file in three steps: ask the platform for a signed address, PUT the bytes there, then
 * confirm the upload to the platform. uploadFilePresigned runs them in this order and stops at the
 * first failure; the other two methods expose the first and last step for callers that do the PUT
 * themselves.
 */
import { StoreApiError } from "../../../errors";
import { UPLOAD_TIMEOUT } from "../../../files/uploads";
import { exchange, readText } from "../../../http/exchange";
import type { StoreHttp } from "../../../http/store-http";
import { asJsonObject } from "../../../json";
import { asText } from "../../../records/values";

type UploadUrlRequest = { filename: string; contentType: string; tenantId?: string | null };

type UploadConfirmation = {
  assetId: string;
  objectKey: string;
  contentType?: string;
  tenantId?: string | null;
};

/** Uploads that go straight to the object storage, at an address that the platform signs. */
export function presignedUploadMembers(http: StoreHttp) {
  async function createUploadUrl({ filename, contentType, tenantId }: UploadUrlRequest) {
    const body = { filename, contentType };
    const answer = asJsonObject(await http.post("/api/v1/media/upload-url", body, { tenantId }));
    // Missing or non-text fields become empty strings, so one truthiness check in
    // uploadFilePresigned covers all three.
    return {
      uploadUrl: asText(answer?.uploadUrl) ?? "",
      assetId: asText(answer?.assetId) ?? "",
      objectKey: asText(answer?.objectKey) ?? "",
    };
  }

  function confirmUpload({ assetId, objectKey, contentType, tenantId }: UploadConfirmation) {
    const body = { assetId, objectKey, contentType: contentType ?? "application/octet-stream" };
    return http.post("/api/v1/media/upload-confirm", body, { tenantId });
  }

  async function uploadFilePresigned(
    file: Blob | ArrayBuffer | Uint8Array<ArrayBuffer>,
    options: Partial<UploadUrlRequest> = {},
  ) {
    // Only a platform file has a name; bare bytes have neither.
    const { name, type } = file as Partial<File>;
    // An empty name must fall through as well, hence || and not ??. A Blob without a name ends up
    // as something like upload-1700000000000.bin.
    const filename = options.filename || name || `upload-${Date.now()}.bin`;
    const contentType = options.contentType || type || "application/octet-stream";
    const { tenantId } = options;

    const { uploadUrl, assetId, objectKey } = await createUploadUrl({
      filename,
      contentType,
      tenantId,
    });
    if (!uploadUrl || !assetId || !objectKey) {
      throw new StoreApiError("Invalid presign response from media-service", 502);
    }
    // The same content type goes into the signing request, this header and the confirmation, so
    // that the three agree.
    const request = { method: "PUT", body: file, headers: { "Content-Type": contentType } };
    // Goes through exchange and not the store client, since the target is a signed address of its
    // own. The answer is read as text because storage may reply in XML.
    const stored = await exchange(uploadUrl, request, readText, UPLOAD_TIMEOUT);
    if (!stored.ok) {
      throw new StoreApiError("Direct upload to object storage failed", stored.status);
    }
    // Reached only once the bytes are stored. If the confirmation fails, the whole call rejects
    // although the storage already holds the file.
    return confirmUpload({ assetId, objectKey, contentType, tenantId });
  }

  return { createUploadUrl, confirmUpload, uploadFilePresigned };
}
