import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchImageLibraryAsync,
} from "expo-image-picker";

/** Lets staff pick pictures of the device; a pick that they cancel is no failure. */
export async function openPhotoLibrary(options: ImagePickerOptions): Promise<ImagePickerResult> {
  const images: ImagePickerOptions = { ...options, mediaTypes: "images" };
  try {
    return await launchImageLibraryAsync(images);
  } catch {
    // Some devices lack the newer picker, or an editor that could follow it.
    return launchImageLibraryAsync({ ...images, allowsEditing: false, legacy: true });
  }
}
