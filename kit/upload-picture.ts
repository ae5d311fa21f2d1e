import { api } from "@/lib/api";
import { readText } from "@/lib/json";
import type { PictureFile } from "./pick-picture";

/** Stores a picture on the platform; its public address, or undefined when the answer names none. */
export async function uploadPicture(file: PictureFile): Promise<string | undefined> {
  const { url, publicUrl, assetUrl, cdnUrl } = await api.uploadNativeFile(file);
  return [url, publicUrl, assetUrl, cdnUrl].map(readText).find(Boolean);
}
