import { readFile } from "node:fs/promises";
import type { Device } from "./device.ts";
import { SharedObject } from "./expo-objects.ts";

const folder = "file:///app-files/";

/** The files that come with the app. It names each by what it holds. */
export const appFiles = {
  downloadAsync: async (_address: string, hash: string) => `${folder}${hash}`,
};

const photo = { uri: "file:///photos/wrap.png", file: "assets/icon.png", type: "image/png" };

/** Somebody always picks the same photo. */
export const photoLibrary = {
  launchImageLibraryAsync: async () => ({
    canceled: false,
    assets: [{ uri: photo.uri, fileName: "wrap.png", mimeType: photo.type }],
  }),
};

export function fileSystem({ Bytes }: Device) {
  class FileSystemFile extends SharedObject {
    uri: string;

    constructor(uri: string) {
      super();
      this.uri = uri;
    }

    get type() {
      return this.uri === photo.uri ? photo.type : "";
    }

    validatePath() {}

    text = () => readFile(this.uri.replace(folder, "dist/android/assets/"), "utf8");
    bytes = async () => new Bytes(await readFile(this.uri.replace(photo.uri, photo.file)));
  }
  return { FileSystemFile, FileSystemDirectory: SharedObject };
}
