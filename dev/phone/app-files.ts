import { readFile } from "node:fs/promises";
import { SharedObject } from "./expo-objects.ts";

const folder = "file:///app-files/";

/** The files that come with the app. It names each by what it holds. */
export const appFiles = {
  downloadAsync: async (_address: string, hash: string) => `${folder}${hash}`,
};

class FileSystemFile extends SharedObject {
  uri: string;

  constructor(uri: string) {
    super();
    this.uri = uri;
  }

  validatePath() {}

  text = () => readFile(this.uri.replace(folder, "dist/android/assets/"), "utf8");
}

export const fileSystem = { FileSystemFile, FileSystemDirectory: SharedObject };
