import { pushDevice } from "./push-device";

/** What the last look found. */
let wasForbidden = false;

/** Whether the phone may show messages. Staff who haven't allowed it are asked if `mayAsk` says so. */
export async function isPermitted(mayAsk: () => boolean): Promise<boolean> {
  // The question sends the app away and back. What staff answer is news to its asker alone.
  wasForbidden = false;
  const isAllowed = (await pushDevice.isAllowed()) || (mayAsk() && (await pushDevice.askToAllow()));
  wasForbidden = !isAllowed;
  return isAllowed;
}

/** Whether staff have allowed messages since the last look: nobody tells the app. */
export async function isNewlyPermitted(): Promise<boolean> {
  const isAllowed = await pushDevice.isAllowed();
  const isNews = isAllowed && wasForbidden;
  wasForbidden = !isAllowed;
  return isNews;
}
