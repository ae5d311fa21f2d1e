export { isLiveStaffSession } from "./account/session";

/** Demo accounts would read the second source; there are none. */
export const liveOrPreview = <Result>(live: () => Promise<Result>, _preview: () => unknown) =>
  live();
