/*
 * Uploads a file as a form and returns the stored file's record. `uploadNativeFile` turns a device
 * address into a file and hands it to `uploadFile`, which builds the form, sends it through
 * `sendForm` and parses the answer. `sendForm` works with `sendRecovering`, so a refused session
 * can be renewed and the same form sent again.
 */
import { asSent, recordOf } from "../endpoints/answers";
import { StoreApiError, UPLOAD_TIMEOUT_MS } from "../errors";
import { errorMessageFromBody } from "../http/error-text";
import { exchange, readText } from "../http/exchange";
import { buildHeaders } from "../http/headers";
import { reportTransportFailure, type StoreHost } from "../http/host";
import { type RecoverSession, sendRecovering } from "../http/session-recovery";
import type { JsonObject } from "../json";
import type { AuthSession } from "../session";
import { fileForm, type UploadFile } from "./file-form";

/** The stored file's public address is the first of these that is there. */
export type MediaUploadResult = JsonObject & {
  url?: string;
  publicUrl?: string;
  assetUrl?: string;
  cdnUrl?: string;
};

const readResult = recordOf<MediaUploadResult>(asSent);

export type UploadOptions = { sessionOverride?: AuthSession; signal?: AbortSignal };

/**
 * Status 408 makes `isRetryableApiError` accept a timed-out upload.
 */
export const UPLOAD_TIMEOUT = {
  ms: UPLOAD_TIMEOUT_MS,
  message: "Upload timed out. Please try again.",
  status: 408,
};

export function uploadMembers(host: StoreHost, recoverSession: RecoverSession) {
  async function uploadFile(
    file: UploadFile,
    tenantId?: string | null,
    fileName?: string,
    options: UploadOptions = {},
  ): Promise<MediaUploadResult> {
    // Building the form comes before `sendForm` and its `try`, so a file that can't be read fails
    // without being reported as a transport failure.
    const form = await fileForm(file, fileName);
    return readResult(JSON.parse(await sendForm(form, tenantId, options)));
  }

  /** Uploads a file from the device's own address, such as a picked photo. */
  function uploadNativeFile(
    { tenantId, ...file }: { uri: string; name?: string; type?: string; tenantId?: string | null },
    options?: UploadOptions,
  ): Promise<MediaUploadResult> {
    // Where the host can't open the address, the plain record goes on and `fileForm` handles it.
    const nativeFile = host.nativeFileFromUri?.(file.uri);
    return uploadFile(nativeFile ?? file, tenantId, file.name, options);
  }

  async function sendForm(
    body: FormData,
    tenantId: string | null | undefined,
    { sessionOverride, signal }: UploadOptions,
  ): Promise<string> {
    // Headers are built anew for each try, since they depend on the session; each try also has its
    // own 120 seconds.
    const send = (session: AuthSession | null | undefined) => {
      const headers = buildHeaders(host, session, { tenantId, json: false });
      const address = `${host.getApiBase()}/api/v1/media/upload`;
      return exchange(address, { method: "POST", body, headers, signal }, readText, UPLOAD_TIMEOUT);
    };
    try {
      const session = sessionOverride ?? host.getSession();
      const answer = await sendRecovering(recoverSession, session, send);
      if (answer.ok) return answer.body;
      const message = errorMessageFromBody(answer.body, answer.statusText);
      // No refusal kind is given, so `isMissingError` takes a 404 here for the platform's own.
      throw new StoreApiError(message, answer.status);
    } catch (failure) {
      // Sees refusals as well as lost connections, and the failure still reaches the caller.
      reportTransportFailure(host, failure);
      throw failure;
    }
  }

  return { uploadFile, uploadNativeFile };
}
