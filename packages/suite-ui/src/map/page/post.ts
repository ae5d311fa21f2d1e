import type { SuiteMapPageMessage } from "../page-config";

/** The web view places it in the page. */
type Bridge = { postMessage: (text: string) => void };

export function post(message: SuiteMapPageMessage) {
  const { ReactNativeWebView } = globalThis as { ReactNativeWebView?: Bridge };
  ReactNativeWebView?.postMessage(JSON.stringify(message));
}
