import { type ComponentType, useState } from "react";
import { View } from "react-native";
import { SuiteScreenHeader } from "../headers/suite-screen-header";
import { pressedInBrowser } from "../pressable/browser-accessibility";
import { SuitePressable } from "../pressable/suite-pressable";
import { SuiteScreen } from "../screen/suite-screen";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";
import { SuiteRestaurantAnalyticsSkeleton } from "./suite-restaurant-analytics-skeleton";
import { SuiteRestaurantDashboardSkeleton } from "./suite-restaurant-dashboard-skeleton";
import { SuiteRestaurantMenuSkeleton } from "./suite-restaurant-menu-skeleton";
import { SuiteRestaurantOrderQueueSkeleton } from "./suite-restaurant-order-queue-skeleton";
import { SuiteRestaurantReviewsSkeleton } from "./suite-restaurant-reviews-skeleton";

const LAYOUTS = {
  dashboard: SuiteRestaurantDashboardSkeleton,
  queue: SuiteRestaurantOrderQueueSkeleton,
  menu: SuiteRestaurantMenuSkeleton,
  analytics: SuiteRestaurantAnalyticsSkeleton,
  reviews: SuiteRestaurantReviewsSkeleton,
} satisfies Record<string, ComponentType>;

type LayoutKey = keyof typeof LAYOUTS;

export type SuiteRestaurantSkeletonGalleryProps = {
  title: string;
  subtitle: string;
  labels: Record<LayoutKey, string>;
  a11yLabel: string;
  onBack: () => void;
};

export function SuiteRestaurantSkeletonGallery({
  title,
  subtitle,
  labels,
  a11yLabel,
  onBack,
}: SuiteRestaurantSkeletonGalleryProps) {
  const { space } = useSuiteTheme();
  const [shown, setShown] = useState<LayoutKey>("dashboard");
  const Layout = LAYOUTS[shown];
  return (
    <SuiteScreen scroll padded={false} contentStyle={{ paddingBottom: space[40] }}>
      <View style={{ gap: space[12], paddingHorizontal: space[20] }}>
        <SuiteScreenHeader title={title} onBack={onBack} />
        <SuiteText tone="inkMuted">{subtitle}</SuiteText>
        <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[8] }}>
          {(Object.keys(LAYOUTS) as LayoutKey[]).map((key) => (
            <LayoutChip
              key={key}
              label={labels[key]}
              selected={key === shown}
              onPress={() => setShown(key)}
            />
          ))}
        </View>
      </View>
      <View accessible accessibilityRole="progressbar" accessibilityLabel={a11yLabel}>
        <Layout />
      </View>
    </SuiteScreen>
  );
}

type LayoutChipProps = { label: string; selected: boolean; onPress: () => void };

function LayoutChip({ label, selected, onPress }: LayoutChipProps) {
  const { colors, control, radius, space } = useSuiteTheme();
  return (
    <SuitePressable
      {...pressedInBrowser(selected)}
      accessibilityLabel={`${label} layout`}
      accessibilityState={{ selected }}
      haptic="selection"
      onPress={onPress}
      style={{
        minWidth: control.touch,
        minHeight: control.touch,
        alignItems: "center",
        justifyContent: "center",
        paddingHorizontal: space[12],
        paddingVertical: space[8],
        borderWidth: 1,
        borderColor: selected ? colors.primary : colors.border,
        borderRadius: radius.chip,
        backgroundColor: selected ? colors.primary : colors.card,
      }}
    >
      <SuiteText variant="caption" tone={selected ? "onPrimary" : "inkSecondary"}>
        {label}
      </SuiteText>
    </SuitePressable>
  );
}
