/*
 * Draws the branch's map with an area for each enabled ring and a name plate in the corner. The
 * areas share the branch's point as their center and differ in radius, color and opacity. The
 * plate lies over the map but lets touches through to it.
 */
import { SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import type { SuiteMapArea } from "@tamzo/suite-ui/map";
import { View } from "react-native";
import type { DeliveryBranch } from "@/lib/branch/delivery-branch";
import type { DeliveryZone } from "@/lib/branch/delivery-zones";
import { useTranslation } from "@/lib/i18n";
import { BranchMapPreview } from "./branch-map-preview";
import { RING_COLORS } from "./ring-colors";

/**
 * Each area reaches from the center to outerKm, so the areas overlap. Where all three do, ordinary
 * blending gives about 1 - 0.86 × 0.9 × 0.92 = 0.29, which is why the single values are low.
 */
const OPACITY: Record<DeliveryZone["key"], number> = { core: 0.14, standard: 0.1, extended: 0.08 };

type ZonesMapProps = {
  branch: DeliveryBranch;
  rings: DeliveryZone[];
  height: number;
  label: string;
};

export function ZonesMap({ branch: { lat, lng }, rings, height, label }: ZonesMapProps) {
  const { t } = useTranslation();
  const { colors, radius, shadow, space } = useSuiteTheme();
  const areas = rings.flatMap(({ key, enabled, outerKm }): SuiteMapArea[] => {
    // An empty array drops the ring from the list. Coordinates are compared with undefined because
    // 0 is a valid latitude or longitude.
    if (!enabled || lat === undefined || lng === undefined) return [];
    const color = colors[RING_COLORS[key]];
    const look = { fillColor: color, lineColor: color, fillOpacity: OPACITY[key] };
    return [{ id: key, lat, lng, radiusKm: outerKm, ...look }];
  });
  return (
    <View
      style={{
        overflow: "hidden",
        borderWidth: 1,
        borderColor: colors.border,
        borderRadius: radius.card,
      }}
    >
      <BranchMapPreview
        lat={lat}
        lng={lng}
        height={height}
        accessibilityLabel={t("suite.restaurant.zones.title")}
        areas={areas}
      />
      <View
        style={[
          {
            position: "absolute",
            top: space[12],
            left: space[12],
            maxWidth: "70%",
            paddingHorizontal: space[12],
            paddingVertical: space[8],
            borderRadius: radius.lg,
            backgroundColor: colors.card,
            pointerEvents: "none",
          },
          shadow.card,
        ]}
      >
        <SuiteText variant="label" numberOfLines={2}>
          {label}
        </SuiteText>
      </View>
    </View>
  );
}
