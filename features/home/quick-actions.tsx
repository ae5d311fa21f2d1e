/*
 * Shows the home screen's shortcuts under a title, each leading to another screen. The entries
 * stand in one constant table, and QuickActions adds what is known only while rendering: the
 * translated label, the layout flags and the navigation.
 */
import { useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { View } from "react-native";
import { OpsSectionTitle } from "@/kit/ops-section-title";
import { isCompactPortraitLayout, isWideWindow } from "@/kit/window-size";
import { useTranslation } from "@/lib/i18n";
import { routes } from "@/navigation/routes";
import { QuickAction } from "./quick-action";

/**
 * Holds translation keys, not texts, so that the label is looked up on each render. As const keeps
 * the values literal: a tint widened to string would not fit QuickAction. The route also serves as
 * the React key, so no two entries may share one.
 */
const ACTIONS = [
  { icon: "bookOpen", label: "suite.restaurant.ops.menuManagement", to: routes.menu },
  { icon: "alarmClock", label: "suite.restaurant.ops.hoursAvailability", to: routes.hours },
  { icon: "award", label: "suite.restaurant.ops.viewReviews", to: routes.reviews },
  {
    icon: "walletCards",
    label: "suite.restaurant.ops.earningsOverview",
    to: routes.earnings,
    tint: "gold",
  },
] as const;

export function QuickActions() {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const router = useRouter();
  // One measurement serves all the cards, so they change their form together. Icon and tint reach
  // the card through the spread of look.
  const layout = useSuiteLayout();
  return (
    <View style={{ gap: space[8] }}>
      <OpsSectionTitle>{t("suite.restaurant.ops.quickActions")}</OpsSectionTitle>
      <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[12] }}>
        {ACTIONS.map(({ label, to, ...look }) => (
          <QuickAction
            key={to}
            {...look}
            label={t(label)}
            compact={layout.width < 480}
            denseGrid={isWideWindow(layout)}
            dense={isCompactPortraitLayout(layout)}
            onPress={() => router.navigate(to)}
          />
        ))}
      </View>
    </View>
  );
}
