import { askForPicture, type PicturePick } from "@/kit/pick-picture";
import { uploadPicture } from "@/kit/upload-picture";

export type BannerPhotoPick = PicturePick;

export const pickBannerPhoto = (): Promise<BannerPhotoPick> => askForPicture("banner.jpg");

/** Stores the photo on the platform; undefined when the answer names no address. */
export const uploadBannerPhoto = uploadPicture;
