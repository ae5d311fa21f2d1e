import { useSessionStore } from "./account/session";

/** Whether somebody is signed in, so that the platform can be asked for the restaurant's own data. */
export const isLiveStaffSession = () => useSessionStore.getState().session !== null;

/** Demo accounts would read the second source; there are none. No screen calls this. */
export const liveOrPreview = <Result>(live: () => Promise<Result>, _preview: () => unknown) =>
  live();
