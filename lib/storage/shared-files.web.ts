/** A browser saves them among its downloads, which are no longer the app's. */
export function clearSharedFiles(): void {}
