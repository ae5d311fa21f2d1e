import { type PictureFile, pickPicture } from "@/kit/pick-picture";
import { uploadPicture } from "@/kit/upload-picture";

export type MenuPhotoPick =
  | { kind: "cancelled" }
  /** The device keeps its photos to itself. */
  | { kind: "denied" }
  | { kind: "picked"; file: PictureFile };

export async function pickMenuPhoto(): Promise<MenuPhotoPick> {
  const file = await pickPicture("dish.jpg");
  return file ? { kind: "picked", file } : { kind: "cancelled" };
}

/** Stores the photo on the platform; undefined when the answer names no address. */
export const uploadMenuPhoto = uploadPicture;
