/*
 * Shows a picture over a blurred placeholder, and a fallback when there is no source, the load
 * fails or it takes too long. The state is one record that ties a phase to the key of its source,
 * and a new key starts the record afresh during render. While the phase is loading, an effect runs
 * a timer against the image's own events: whichever comes first writes the next phase, and the
 * render picks picture or fallback by it.
 */
import { Image, type ImageProps } from "expo-image";
import { type ReactNode, useEffect, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { useSuiteAppActive } from "../signals/app-active";
import { useSuiteReduceMotion } from "../signals/reduce-motion";
import { useSuiteTheme } from "../theme/theme-context";
import type { SuiteTheme } from "../theme/tokens";
import { MediaFallbackTile } from "./media-fallback-tile";
import { readPicture, withAddress } from "./picture";

export type SuiteImageProps = Omit<ImageProps, "style"> & {
  radius?: "none" | "md" | "lg" | "xxl" | "pill" | "card";
  style?: StyleProp<ViewStyle>;
  /** Shown in place of the whole frame when there is no picture to show. */
  fallback?: ReactNode;
  /** It tells nothing that the texts around it don't. */
  decorative?: boolean;
};

const LOAD_TIMEOUT_MS = 8000;
const SOFT_BLUR = { blurhash: "LEHV6nWB2yk8pyo0adR*.7kCMdnj" };

type Load = { key: string; phase: "loading" | "loaded" | "failed" };

export function SuiteImage({
  source,
  radius = "card",
  style,
  transition,
  fallback,
  decorative = false,
  accessible,
  accessibilityLabel,
  alt = accessibilityLabel,
  importantForAccessibility,
  onError,
  onLoad,
  ...image
}: SuiteImageProps) {
  const theme = useSuiteTheme();
  const isStill = useSuiteReduceMotion();
  const { key, uri, isMissing } = readPicture(source);
  // Pictures that come with the app are there at once.
  const start: Load = { key, phase: uri ? "loading" : "loaded" };
  const [load, setLoad] = useState(start);
  // Set while rendering rather than in an effect, so React starts over with the new record before
  // the old picture's phase can reach the screen.
  if (load.key !== key) setLoad(start);

  // The phone loads nothing while the app is away, and would count that time.
  const isAppActive = useSuiteAppActive();
  // Leaving the app clears the timer and coming back starts a full one: after 5 seconds of loading
  // and a pause, the picture still has 8 seconds.
  useEffect(() => {
    if (load.phase !== "loading" || !isAppActive) return;
    const giveUp = () => setLoad({ key: load.key, phase: "failed" });
    const timer = setTimeout(giveUp, LOAD_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [load, isAppActive]);

  const frame: StyleProp<ViewStyle> = [
    {
      overflow: "hidden",
      borderRadius: cornerOf(radius, theme),
      backgroundColor: theme.colors.primaryTint,
    },
    style,
  ];
  const speech = decorative
    ? silent
    : ({
        accessible: accessible ?? !!accessibilityLabel,
        accessibilityRole: accessibilityLabel ? "image" : "none",
        "aria-label": accessibilityLabel,
        importantForAccessibility,
      } as const);

  // A fallback of null counts as none, so the tile shows. A caller's own fallback gets neither the
  // frame nor the accessibility props and has to bring them itself.
  if (isMissing || load.phase === "failed") {
    return fallback ?? <MediaFallbackTile {...speech} style={frame} />;
  }
  // The order of the props matters: those before the spread of the caller's props are defaults
  // that a caller can replace, such as the placeholder, while those after it, such as the fit and
  // the cache policy, win.
  return (
    <Image
      placeholder={uri ? SOFT_BLUR : undefined}
      placeholderContentFit="cover"
      recyclingKey={uri}
      // A browser would put off what lies below the window, and the time-out would strike.
      loading="eager"
      {...image}
      {...speech}
      source={uri ? withAddress(source) : source}
      accessibilityLabel={decorative ? "" : accessibilityLabel}
      alt={decorative ? "" : alt}
      contentFit="cover"
      cachePolicy="memory-disk"
      transition={transition ?? (isStill ? 0 : 200)}
      onError={(event) => {
        // This takes the image out of the tree, so nothing tries the same key again while the
        // component stays mounted.
        setLoad({ key, phase: "failed" });
        onError?.(event);
      }}
      onLoad={(event) => {
        setLoad({ key, phase: "loaded" });
        onLoad?.(event);
      }}
      style={frame as ImageProps["style"]}
    />
  );
}

const silent = {
  accessible: false,
  accessibilityRole: "none",
  "aria-hidden": true,
  importantForAccessibility: "no-hide-descendants",
} as const;

/**
 * The component has already filled in its default; the second one is there because the type still
 * allows undefined.
 */
function cornerOf(radius: SuiteImageProps["radius"], theme: SuiteTheme): number {
  return radius === "none" ? 0 : theme.radius[radius ?? "card"];
}
