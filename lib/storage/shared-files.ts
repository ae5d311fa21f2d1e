import { Directory, Paths } from "expo-file-system";

/** Where the files lie that staff hand to other apps: sales lists, their own data. */
export const sharedFiles = () => new Directory(Paths.cache, "shared");

export function clearSharedFiles(): void {
  try {
    const folder = sharedFiles();
    if (folder.exists) folder.delete();
  } catch {
    // The next sign-out tries again.
  }
}
