import { Asset } from "expo-asset";
import { File } from "expo-file-system";

/** The page that every map is built from, with the map library in it. */
export async function readMapLibrary(): Promise<string> {
  const { localUri } = await Asset.fromModule(require("./map-library.html")).downloadAsync();
  if (!localUri) throw new Error("The map library is not on this phone.");
  return new File(localUri).text();
}
