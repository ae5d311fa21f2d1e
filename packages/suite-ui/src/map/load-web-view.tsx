/*
 * Wraps the native web view component with fixed settings.
 */
import type { WebViewComponent, WebViewProps } from "./web-view-props";

/** None where the phone has no web view. */
export function loadWebView(): WebViewComponent | undefined {
  try {
    // Required within the call, so that a failure to load ends in the catch below.
    const { WebView } = require("react-native-webview") as {
      WebView: React.ComponentType<WebViewProps & typeof settings>;
    };
    // The settings come last, so no prop of the same name overrides them.
    return (props) => <WebView {...props} {...settings} />;
  } catch {
    return undefined;
  }
}

const settings = {
  originWhitelist: ["*"],
  javaScriptEnabled: true,
  domStorageEnabled: true,
  nestedScrollEnabled: true,
  overScrollMode: "never",
  androidLayerType: "hardware",
  setSupportMultipleWindows: false,
  allowsInlineMediaPlayback: true,
};
