import { askForPicture, type PicturePick } from "@/kit/pick-picture";
import { uploadPicture } from "@/kit/upload-picture";

export type MenuPhotoPick = PicturePick;

export const pickMenuPhoto = (): Promise<MenuPhotoPick> => askForPicture("dish.jpg");

/** Stores the photo on the platform; undefined when the answer names no address. */
export const uploadMenuPhoto = uploadPicture;
