import type { ComponentType, Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type WebViewHandle = { injectJavaScript: (script: string) => void };

export type WebViewProps = {
  ref: Ref<WebViewHandle>;
  source: { html: string };
  onMessage: (event: { nativeEvent: { data: string } }) => void;
  onError: () => void;
  /** The phone ended the page's process, as it does when memory runs short. */
  onRenderProcessGone: () => void;
  /** Asked before the page goes to another address. */
  onShouldStartLoadWithRequest: (request: { url: string }) => boolean;
  accessible: boolean;
  accessibilityLabel?: string;
  style: StyleProp<ViewStyle>;
};

export type WebViewComponent = ComponentType<WebViewProps>;
