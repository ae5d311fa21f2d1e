/*
 * Shows a branch and its delivery rings on a live map, with a still picture and then a short
 * notice to fall back on. The map settings are loaded once per mount, and a placeholder of the
 * same height fills the space until that load settles. The picture's state holds which service to
 * ask, the viewport staff have moved to and the input it belongs to, so that new input starts it
 * over.
 */
import {
  isUsableMapboxToken,
  mapboxStaticImageUrl,
  mapConfigForColorScheme,
  type PlatformMapsConfig,
} from "@tamzo/api-client";
import { SuiteText, useSuiteReduceMotion, useSuiteTheme } from "@tamzo/suite-ui";
import {
  type SuiteMapArea,
  SuiteMapboxMap,
  type SuiteMapViewport,
  SuiteStaticGestureMap,
} from "@tamzo/suite-ui/map";
import { Image } from "expo-image";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { useTranslation } from "@/lib/i18n";
import { loadPlatformMaps } from "./platform-maps";

export type BranchMapPreviewProps = {
  lat?: number;
  lng?: number;
  height: number;
  accessibilityLabel: string;
  areas?: readonly SuiteMapArea[];
};

/** The platform's word on its maps; none when it could not be had. */
type Settings = { maps?: PlatformMapsConfig };

/** Who draws the picture below the map: the maps' own provider first, the plain service after it. */
type Picture = { about: string; from: "provider" | "plain" | "nobody"; viewport: SuiteMapViewport };

const CLOSE_UP = 15.5;
const cameraInsets = { top: 44, right: 18, bottom: 38, left: 18 };

/**
 * The branch on a map, with its rings. Until the map is there, and when it fails, a picture stands in
 * its place, or the word that there is none.
 */
export function BranchMapPreview({
  lat,
  lng,
  height,
  accessibilityLabel,
  areas = [],
}: BranchMapPreviewProps) {
  const { colors } = useSuiteTheme();
  const isStill = useSuiteReduceMotion();
  const settings = useMapSettings();
  const maps = mapConfigForColorScheme(settings?.maps, "light");

  // This text stands for what the picture depends on. When it differs from the one kept in the
  // state, the picture returns to its first source and its close-up during this very render, so a
  // failure at an old position doesn't count against a new one.
  const about = JSON.stringify([height, lat, lng, settings]);
  // The zeros only satisfy the type: without a position the component returns before this viewport
  // is used.
  const atBranch = { center: { lat: lat ?? 0, lng: lng ?? 0 }, zoom: CLOSE_UP };
  const first: Picture = { about, from: "provider", viewport: atBranch };
  const [picture, setPicture] = useState(first);
  if (picture.about !== about) setPicture(first);

  // The early returns have to stay below the hooks, which React needs in the same order at each
  // render. A failed load yields an empty object, not undefined, so it gets past this point and
  // doesn't wait forever.
  if (!settings) {
    return (
      <View
        role="progressbar"
        aria-label={accessibilityLabel}
        style={{ height, backgroundColor: colors.skeletonMap }}
      />
    );
  }

  if (lat === undefined || lng === undefined) {
    return <NoMap height={height} label={accessibilityLabel} />;
  }

  const color = colors.primary.slice(1);
  const address = mapboxStaticImageUrl(
    picture.from === "plain" ? null : maps,
    [{ lat, lng, color, label: "branch" }],
    { width: 900, height, padding: 72, ...picture.viewport },
  );
  // With a usable provider the order is provider, plain, nobody. Without one, the first failure
  // already counts as the plain service's and leads straight to nobody. The viewport stays as
  // staff left it.
  const tryTheNext = () => {
    const wasPlain = picture.from === "plain" || !isProviderUsable(maps);
    setPicture({ ...picture, from: wasPlain ? "nobody" : "plain" });
  };
  return (
    <SuiteMapboxMap
      config={maps}
      markers={[
        { id: "branch", lat, lng, color, label: accessibilityLabel, emphasis: "destination" },
      ]}
      areas={areas}
      height={height}
      accessibilityLabel={accessibilityLabel}
      cameraInsets={cameraInsets}
      fallback={
        address && picture.from !== "nobody" ? (
          <View style={{ height, backgroundColor: colors.skeletonMap }}>
            <SuiteStaticGestureMap
              viewport={picture.viewport}
              onViewportChange={(viewport) => setPicture({ ...picture, viewport })}
            >
              <Image
                source={address}
                contentFit="cover"
                cachePolicy="memory-disk"
                transition={isStill ? 0 : 160}
                accessible
                accessibilityLabel={accessibilityLabel}
                onError={tryTheNext}
                style={{ width: "100%", height: "100%" }}
              />
            </SuiteStaticGestureMap>
          </View>
        ) : (
          <NoMap height={height} label={accessibilityLabel} />
        )
      }
    />
  );
}

/**
 * Undefined means still loading, and an object means settled: with maps after a success, empty
 * after a failure.
 */
function useMapSettings(): Settings | undefined {
  const [settings, setSettings] = useState<Settings>();
  useEffect(() => {
    loadPlatformMaps().then(
      (maps) => setSettings({ maps }),
      () => setSettings({}),
    );
  }, []);
  return settings;
}

const isProviderUsable = ({ provider, accessToken }: PlatformMapsConfig) =>
  provider?.trim().toLowerCase() === "mapbox" && isUsableMapboxToken(accessToken);

/**
 * Label and caption are joined into one spoken text, as in "Delivery Zones. Map preview
 * unavailable".
 */
function NoMap({ height, label }: { height: number; label: string }) {
  const { t } = useTranslation();
  const { colors, radius, space } = useSuiteTheme();
  const caption = t("suite.restaurant.zones.mapUnavailable");
  return (
    <View
      accessible
      role="img"
      aria-label={`${label}. ${caption}`}
      style={{
        height,
        alignItems: "center",
        justifyContent: "flex-end",
        padding: space[12],
        backgroundColor: colors.skeletonMap,
      }}
    >
      <View
        style={{
          paddingHorizontal: space[12],
          paddingVertical: space[8],
          borderRadius: radius.lg,
          backgroundColor: colors.card,
        }}
      >
        <SuiteText variant="caption" tone="inkMuted" style={{ textAlign: "center" }}>
          {caption}
        </SuiteText>
      </View>
    </View>
  );
}
