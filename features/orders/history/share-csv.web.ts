/** How long a browser may take to begin with the download. */
const KEEP_MS = 60_000;

/** A browser saves the file among its downloads. */
export async function shareCsv(name: string, text: string): Promise<boolean> {
  const link = document.createElement("a");
  link.href = URL.createObjectURL(new Blob([text], { type: "text/csv" }));
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), KEEP_MS);
  return true;
}
