import { Asset } from "expo-asset";

/** The page that every map is built from, with the map library in it. */
export async function readMapLibrary(): Promise<string> {
  const response = await fetch(Asset.fromModule(require("./map-library.html")).uri);
  if (!response.ok) throw new Error(`The map library can't be read: ${response.status}.`);
  return response.text();
}
