import { useEffect, useImperativeHandle, useRef } from "react";
import { StyleSheet } from "react-native";
import type { WebViewComponent, WebViewProps } from "./web-view-props";

export const loadWebView = (): WebViewComponent => Frame;

type FromFrame = { message: string } | { address: string };

/**
 * A frame without an origin of its own: it shows what the phone's web view would, and the page in
 * it reaches nothing of the app's.
 */
function Frame({ ref, source, accessible, accessibilityLabel, ...props }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const { onMessage, onShouldStartLoadWithRequest } = props;

  useImperativeHandle(ref, () => ({
    injectJavaScript: (script) => frame.current?.contentWindow?.postMessage(script, "*"),
  }));

  useEffect(() => {
    const receive = ({ source: sender, data }: MessageEvent<FromFrame>) => {
      if (sender !== frame.current?.contentWindow) return;
      if ("message" in data) onMessage({ nativeEvent: { data: data.message } });
      else onShouldStartLoadWithRequest({ url: data.address });
    };
    window.addEventListener("message", receive);
    return () => window.removeEventListener("message", receive);
  }, [onMessage, onShouldStartLoadWithRequest]);

  return (
    <iframe
      ref={frame}
      sandbox="allow-scripts"
      srcDoc={source.html.replace("<head>", () => `<head><script>${bridge}</script>`)}
      title={accessibilityLabel}
      aria-hidden={!accessible}
      tabIndex={accessible ? 0 : -1}
      style={{
        ...(StyleSheet.flatten(props.style) as React.CSSProperties),
        width: "100%",
        height: "100%",
        border: 0,
      }}
    />
  );
}

/** Gives the page what the phone's web view gives it: a way to post texts, and to follow links. */
const bridge = `
const send = (data) => parent.postMessage(data, "*");
globalThis.ReactNativeWebView = { postMessage: (message) => send({ message }) };
addEventListener("message", ({ source, data }) => source === parent && (0, eval)(data));
addEventListener("click", (event) => {
  const link = event.target.closest("a[href]");
  if (!link) return;
  event.preventDefault();
  send({ address: link.href });
});`;
