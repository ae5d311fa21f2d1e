import type { TextFile } from "./share-file";

/** How long a browser may take to begin with the download. */
const KEEP_MS = 60_000;

/** A browser saves the file among its downloads. */
export async function shareFile({ name, text, type }: TextFile): Promise<boolean> {
  const link = document.createElement("a");
  link.href = URL.createObjectURL(new Blob([text], { type }));
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), KEEP_MS);
  return true;
}
