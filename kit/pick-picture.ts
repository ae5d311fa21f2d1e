import type { ImagePickerOptions } from "expo-image-picker";
import { openPhotoLibrary } from "./open-photo-library";

/** A picture of the device, as an upload takes it. */
export type PictureFile = { uri: string; name: string; type: string };

/** What came of asking staff for a picture. */
export type PicturePick =
  | { kind: "cancelled" }
  /** The device keeps its photos to itself. */
  | { kind: "denied" }
  | { kind: "picked"; file: PictureFile };

export async function askForPicture(nameless: string): Promise<PicturePick> {
  const file = await pickPicture(nameless);
  return file ? { kind: "picked", file } : { kind: "cancelled" };
}

/** Lets staff choose one picture; null when they choose none. A picture without a name gets this. */
export async function pickPicture(
  nameless: string,
  options?: Pick<ImagePickerOptions, "allowsEditing">,
): Promise<PictureFile | null> {
  const { canceled, assets } = await openPhotoLibrary({ quality: 0.85, ...options });
  const picture = canceled ? undefined : assets?.[0];
  if (!picture?.uri) return null;
  return {
    uri: picture.uri,
    name: picture.fileName || nameless,
    type: picture.mimeType || "image/jpeg",
  };
}
