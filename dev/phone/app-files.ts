/*
 * Plays the phone's files, photo picker and share sheet. Files the app writes live in the device's
 * map of address to text, files that came with it are read from the build on disk, and the one
 * photo is read from the project's icon. Sharing takes a text out of that map and notes it in the
 * device's shared list.
 */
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

export function fileSystem({ Bytes, written }: Device) {
  class FileSystemPath extends SharedObject {
    uri: string;

    constructor(uri: string) {
      super();
      this.uri = uri;
    }

    validatePath() {}

    /** A folder is there as long as something lies in it. */
    get exists() {
      return this.#contents().length > 0;
    }
    delete() {
      // The list of addresses is a copy, so entries can be removed from the map during the loop.
      // For a folder this removes everything that lies under it.
      for (const uri of this.#contents()) written.delete(uri);
    }
    /**
     * Folders have no entry of their own: whatever address starts with this one counts as content.
     * The address is read at each call, so it may be set after this field.
     */
    #contents = () => [...written.keys()].filter((uri) => uri.startsWith(this.uri));
  }

  class FileSystemFile extends FileSystemPath {
    get type() {
      return this.uri === photo.uri ? photo.type : "";
    }

    create({ overwrite = false } = {}) {
      if (written.has(this.uri) && !overwrite) throw new Error("It already exists.");
      // Even an empty text makes an entry, and the entry is what makes the file exist.
      written.set(this.uri, "");
    }
    /**
     * The void drops the map that set returns, so the promise resolves to undefined.
     */
    write = async (text: string) => void written.set(this.uri, text);

    text = () => readFile(this.uri.replace(folder, "dist/android/assets/"), "utf8");
    /**
     * The bytes are copied into the engine's own Uint8Array. One from Node's side would fail an
     * instanceof check within the app.
     */
    bytes = async () => new Bytes(await readFile(this.uri.replace(photo.uri, photo.file)));
  }
  return {
    FileSystemFile,
    FileSystemDirectory: FileSystemPath,
    cacheDirectory: "file:///data/user/0/com.tamzo.restaurant/cache/",
  };
}

/** Another app takes every file. */
export const sharing = ({ written, shared }: Device) => ({
  isAvailableAsync: undefined,
  async shareAsync(uri: string, { mimeType }: { mimeType: string }) {
    const text = written.get(uri);
    // Compared with undefined because an empty file is a valid one to share.
    if (text === undefined) throw new Error(`There is no file at ${uri}.`);
    shared.push({ name: uri.split("/").pop(), mimeType, text });
  },
});
