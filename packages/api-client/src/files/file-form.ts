import { StoreApiError } from "../errors";
import { exchange } from "../http/exchange";
import type { DeviceFile } from "../options";

/** Bytes that the HTTP client can send as they are, or a file that still lies on the device. */
export type UploadFile = Blob | DeviceFile;

/** The form of an upload, with the file as its only part. */
export async function fileForm(file: UploadFile, fileName?: string): Promise<FormData> {
  const form = new FormData();
  if (!isDeviceFile(file)) {
    if (fileName) {
      // The phone's form goes by the file's own name, which is that of a copy.
      Object.defineProperty(file, "name", { value: fileName, configurable: true });
      form.append("file", file, fileName);
    } else {
      // Some hosts would take an undefined third value for the name "undefined".
      form.append("file", file);
    }
    return form;
  }
  const name = fileName || file.name || `upload-${Date.now()}.jpg`;
  if (/^(blob|data):/.test(file.uri)) {
    form.append("file", await readPageFile(file.uri), name);
  } else {
    // The phone's form takes such a record and reads the file itself, which its type doesn't say.
    const part: DeviceFile = { uri: file.uri, name, type: file.type || "image/jpeg" };
    form.append("file", part as unknown as Blob);
  }
  return form;
}

/** A file that can hand out its bytes may have an address, too. */
function isDeviceFile(file: UploadFile): file is DeviceFile {
  return "uri" in file && !("arrayBuffer" in file);
}

async function readPageFile(address: string): Promise<Blob> {
  const answer = await exchange(address, {}, (response) => response.blob());
  if (!answer.ok) throw new StoreApiError("Could not read selected upload", answer.status);
  return answer.body;
}
