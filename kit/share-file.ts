import { File } from "expo-file-system";
import { isAvailableAsync, shareAsync } from "expo-sharing";
import { sharedFiles } from "@/lib/storage/shared-files";

export type TextFile = { name: string; text: string; type: keyof typeof UNIFORM_TYPES };

const UNIFORM_TYPES = {
  "text/csv": "public.comma-separated-values-text",
  "application/json": "public.json",
} as const;

/** Hands a file to another app of the phone; false when the phone offers none. */
export async function shareFile({ name, text, type }: TextFile): Promise<boolean> {
  if (!(await isAvailableAsync())) return false;
  const file = new File(sharedFiles(), name);
  file.create({ overwrite: true, intermediates: true });
  await file.write(text);
  await shareAsync(file.uri, { mimeType: type, UTI: UNIFORM_TYPES[type] });
  return true;
}
