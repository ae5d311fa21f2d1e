import { deleteItemAsync, getItemAsync, setItemAsync } from "./secure-storage";

/** These three pass on a failure of the storage; the others do without it. */
export const readPersistedStrict = (key: string) => getItemAsync(key);
export const writePersistedStrict = (key: string, text: string) => setItemAsync(key, text);
export const deletePersistedStrict = (key: string) => deleteItemAsync(key);

const ignore = () => {};

export const readPersisted = (key: string) => getItemAsync(key).catch(() => null);
export const writePersisted = (key: string, text: string) => setItemAsync(key, text).catch(ignore);
export const deletePersisted = (key: string) => deleteItemAsync(key).catch(ignore);
