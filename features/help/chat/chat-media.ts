import { pickPicture } from "@/kit/pick-picture";
import { uploadPicture } from "@/kit/upload-picture";
import { API_BASE } from "@/lib/env";

/** The picture that a message stands for; undefined for one that is a text. */
export function chatImageUrl(message: string): string | undefined {
  const text = message.trim();
  if (/\s/.test(text)) return undefined;
  const address = text.startsWith("/") ? API_BASE + text : text;
  const isPicture = /\.(png|jpe?g|gif|webp|heic)([?#]|$)/i.test(address);
  // The platform's own store names no file types.
  const isStored = address.includes("/media/");
  return /^https?:\/\//i.test(address) && (isPicture || isStored) ? address : undefined;
}

export const pickChatPhoto = () => pickPicture("chat.jpg", { allowsEditing: false });

/** Stores the photo on the platform; undefined when the answer names no address. */
export const uploadChatPhoto = uploadPicture;
