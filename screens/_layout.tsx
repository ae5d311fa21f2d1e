import { isOldAndroid, SuiteProvider, suiteSafeAreaMetrics } from "@tamzo/suite-ui";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { enableScreens } from "react-native-screens";
import { useCatalogLabels } from "@/shell/catalog-labels";
import { RestaurantAppShell } from "@/shell/restaurant-app-shell";

if (isOldAndroid) enableScreens(false);
const initialMetrics = suiteSafeAreaMetrics();

/** Opened at a deeper address, the app has its launch anchor to go back to. */
export const unstable_settings = { anchor: "index" };

export default function RootLayout() {
  return (
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <SuiteProvider preference="light" {...useCatalogLabels()}>
        <RestaurantAppShell />
      </SuiteProvider>
    </SafeAreaProvider>
  );
}
