import { deleteItemAsync, getItemAsync, setItemAsync } from "./secure-storage";

/** These three pass on a failure of the storage; the others do without it. */
export const readPersistedStrict = (key: string) => getItemAsync(key);
export const writePersistedStrict = (key: string, text: string) => setItemAsync(key, text);
export const deletePersistedStrict = (key: string) => deleteItemAsync(key);

/** Right after the device has started, its storages may fail for a moment. */
const FAILS_FOR_MS = [200, 500, 1000];

/** Tries a read again before it passes on a failure. */
export async function readPatiently<Answer>(read: () => Promise<Answer>): Promise<Answer> {
  for (const wait of FAILS_FOR_MS) {
    try {
      return await read();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, wait));
    }
  }
  return read();
}

export const readPersistedPatiently = (key: string) => readPatiently(() => getItemAsync(key));

const ignore = () => {};

export const readPersisted = (key: string) => getItemAsync(key).catch(() => null);
export const writePersisted = (key: string, text: string) => setItemAsync(key, text).catch(ignore);
export const deletePersisted = (key: string) => deleteItemAsync(key).catch(ignore);
