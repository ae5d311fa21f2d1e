export type Library = typeof import("maplibre-gl");

/** The library's code, which comes with the page: nothing of it is fetched. */
export type LibraryTexts = { main: string; worker: string };

const addressOf = (script: string) =>
  URL.createObjectURL(new Blob([script], { type: "text/javascript" }));

export async function loadLibrary({ main, worker }: LibraryTexts): Promise<Library> {
  const library: Library = await import(addressOf(main));
  library.setWorkerUrl(addressOf(worker));
  return library;
}
