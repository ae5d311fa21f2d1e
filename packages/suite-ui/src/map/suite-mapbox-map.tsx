import { type ReactNode, useEffect, useRef, useState } from "react";
import { Linking, StyleSheet, View } from "react-native";
import { useSuiteReduceMotion } from "../signals/reduce-motion";
import { useSuiteTheme, useSuiteThemeSettings } from "../theme/theme-context";
import { loadWebView } from "./load-web-view";
import { configKey, drawnOnceKey, positionKey } from "./map-keys";
import { buildSuiteMapPage, scriptJson } from "./map-page";
import {
  prepareAreas,
  resolveCameraInsets,
  type SuiteMapArea,
  type SuiteMapCameraInsets,
  type SuiteMapConfig,
  type SuiteMapMarker,
  validMarkers,
} from "./map-records";
import { type MapHandlers, takePageMessage } from "./page-messages";
import { useMapLibrary } from "./use-map-library";
import type { WebViewHandle } from "./web-view-props";

export type SuiteMapboxMapProps = MapHandlers & {
  config?: SuiteMapConfig | null;
  markers: readonly SuiteMapMarker[];
  areas?: readonly SuiteMapArea[];
  height?: number;
  accessibilityLabel?: string;
  /** What the camera keeps free, and where the map's controls stand. */
  cameraInsets?: Partial<SuiteMapCameraInsets>;
  route?: boolean;
  /** The markers that the route passes, in order; none for all. */
  routeMarkerIds?: readonly string[];
  routeProfile?: string;
  controls?: boolean;
  /** The first valid marker when left out. */
  draggableMarkerId?: string;
  /** Shown until the map is ready, and alone when there is none. */
  fallback?: ReactNode;
  children?: ReactNode;
};

/** A map to look around on. Given `onCameraIdle` it picks a place: its middle counts. */
export function SuiteMapboxMap({
  config,
  areas = [],
  height,
  accessibilityLabel,
  route = false,
  routeMarkerIds = [],
  routeProfile = "driving-traffic",
  controls = false,
  draggableMarkerId,
  fallback,
  children,
  ...props
}: SuiteMapboxMapProps) {
  const { colors } = useSuiteTheme();
  const { colorScheme } = useSuiteThemeSettings();
  const reduceMotion = useSuiteReduceMotion();
  const [WebView] = useState(loadWebViewOnce);
  const library = useMapLibrary();
  const webView = useRef<WebViewHandle>(null);

  const markers = validMarkers(props.markers);
  const prepared = prepareAreas(areas, colors);
  const given = {
    canDrag: Boolean(props.onMarkerDragEnd),
    tappable: Boolean(props.onMarkerPress),
    doublePressEnabled: Boolean(props.onDoublePress),
    cameraPicker: Boolean(props.onCameraIdle),
    route,
    routeMarkerIds,
    routeProfile,
    controls,
    colorScheme,
  };

  const drawnOnce = drawnOnceKey(markers, prepared);
  const subject = drawnOnce + configKey(config);
  const [state, setState] = useState<MapState>({ subject, kind: "waiting" });
  if (state.subject !== subject) setState({ subject, kind: "waiting" });
  // What failed stays failed: a page may still say that it is ready after an error.
  const become = (kind: MapState["kind"]) =>
    setState((now) => (now.subject === subject && now.kind === "failed" ? now : { subject, kind }));

  const cameraInsets = resolveCameraInsets(props.cameraInsets);
  const { canvas, card, ink, border, primary, onDark, deepForest } = colors;
  const pageInput = {
    ...given,
    draggableMarkerId,
    reduceMotion,
    cameraInsets,
    colors: { canvas, card, ink, border, primary, onDark, deepForest },
  };
  const canShow = WebView && library && markers.length > 0 && state.kind !== "failed";
  const page = useMadeFor(canShow ? subject + JSON.stringify(pageInput) : "", () =>
    canShow ? buildSuiteMapPage({ ...pageInput, library, markers, areas: prepared, config }) : "",
  );

  const markersCall = updateCall(
    "Markers",
    markers.map(({ id, lat, lng }) => ({ id, lat, lng })),
  );
  const areasCall = updateCall("Areas", prepared);
  const movedMarkersCall = useMadeFor(positionKey(markers), () => markersCall);
  useEffect(() => {
    webView.current?.injectJavaScript(movedMarkersCall);
  }, [movedMarkersCall]);
  useEffect(() => {
    webView.current?.injectJavaScript(areasCall);
  }, [areasCall]);

  const isReady = Boolean(page) && state.kind === "ready";
  const remountKey = JSON.stringify([
    drawnOnce,
    given,
    config?.provider,
    config?.accessToken?.slice(-8),
    config?.styleId,
  ]);

  return (
    <View style={{ width: "100%", height, overflow: "hidden" }}>
      {WebView && page ? (
        <View
          // Else the phone would take the map out of the window and back as it becomes ready.
          collapsable={false}
          style={[StyleSheet.absoluteFill, { pointerEvents: isReady ? "auto" : "none" }]}
        >
          <WebView
            key={remountKey}
            ref={webView}
            source={{ html: page }}
            accessible={isReady}
            accessibilityLabel={isReady ? accessibilityLabel : undefined}
            onMessage={({ nativeEvent }) =>
              takePageMessage(nativeEvent.data, {
                ...props,
                onReady: () => {
                  become("ready");
                  webView.current?.injectJavaScript(`${markersCall}\n${areasCall}`);
                },
                onFailure: () => become("failed"),
              })
            }
            onError={() => become("failed")}
            onRenderProcessGone={() => become("failed")}
            onShouldStartLoadWithRequest={({ url }) => staysOnPage(url)}
            style={[StyleSheet.absoluteFill, { backgroundColor: colors.skeletonMap }]}
          />
        </View>
      ) : null}
      {!isReady && fallback ? (
        <View style={page ? StyleSheet.absoluteFill : { flexGrow: 1 }}>{fallback}</View>
      ) : null}
      {children}
    </View>
  );
}

/** It belongs to what the map shows: with other markers, areas or settings the map starts over. */
type MapState = { subject: string; kind: "waiting" | "ready" | "failed" };

/** A component as a state has to be wrapped: React would call it for the first value. */
const loadWebViewOnce = () => loadWebView();

/** Made when its key changes, and not for other reasons: what has moved since travels by itself. */
function useMadeFor(key: string, make: () => string): string {
  const [made, setMade] = useState({ key: "", text: "" });
  if (made.key === key) return made.text;
  const next = { key, text: make() };
  setMade(next);
  return next.text;
}

const updateCall = (what: "Markers" | "Areas", next: unknown) =>
  `globalThis.__tamzoUpdate${what}?.(${scriptJson(next)}); true;`;

/** Links lead out of the app; the web view keeps its map. */
function staysOnPage(url: string): boolean {
  const address = url.trim();
  if (/^https?:\/\//i.test(address)) Linking.openURL(address).catch(() => {});
  return address === "about:blank" || address.startsWith("data:text/html");
}
