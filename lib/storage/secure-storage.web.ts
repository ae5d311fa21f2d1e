/**
 * Keeps texts in the browser's localStorage; being async, the functions turn its exceptions into
 * rejected promises.
 */
export const getItemAsync = async (key: string) => localStorage.getItem(key);
export const setItemAsync = async (key: string, text: string) => localStorage.setItem(key, text);
export const deleteItemAsync = async (key: string) => localStorage.removeItem(key);
