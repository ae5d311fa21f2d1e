/*
 * Lays out the delivery map with the ring cards and turns presses on them into edits. The rings
 * are derived from the branch on each render and not stored here, so a card changes only once a
 * new branch comes in. Edits, sheets and the saving state belong to the zones object from the
 * parent, and while it saves, the switches and both buttons are disabled.
 */
import {
  SuitePressable,
  SuiteText,
  suiteColorAlpha,
  useSuiteLayout,
  useSuiteTheme,
  useSuiteToast,
} from "@tamzo/suite-ui";
import { View } from "react-native";
import { OpsIcon } from "@/kit/icons/ops-icon";
import { OpsSectionTitle } from "@/kit/ops-section-title";
import type { DeliveryBranch } from "@/lib/branch/delivery-branch";
import { type DeliveryZone, radiusAfterToggle, zonesFromBranch } from "@/lib/branch/delivery-zones";
import { useTranslation } from "@/lib/i18n";
import { feeDigits } from "./fee-digits";
import type { useDeliveryZones } from "./use-delivery-zones";
import { ZoneCard } from "./zone-card";
import { ZonesMap } from "./zones-map";

type ZonesEditorProps = {
  /**
   * The hook's result is passed in and the hook isn't called here, so the editor works on the
   * parent's own state.
   */
  zones: ReturnType<typeof useDeliveryZones>;
  branch: DeliveryBranch;
  mapHeight: number;
};

/** The map and the list of rings, side by side where there is room. */
export function ZonesEditor({ zones, branch, mapHeight }: ZonesEditorProps) {
  const { t } = useTranslation();
  const { colors, control, radius, space } = useSuiteTheme();
  const { width } = useSuiteLayout();
  const toast = useSuiteToast();
  const { edit, showSheet, isSaving } = zones;
  const rings = zonesFromBranch(branch);
  // From 800 up, map and list share the row as 1 to 1.1, so the list gets about 52% of what the
  // gap leaves. Below that the map stands on top.
  const isWide = width >= 800;

  const toggle = ({ key, enabled }: DeliveryZone) => {
    // The core ring can't be switched off: the press ends in a message before edit is reached. A
    // core ring that is off can still be switched on.
    if (key === "core" && enabled) {
      toast.show({ title: t("suite.restaurant.zones.coreRequired") });
      return;
    }
    // No on or off flag is sent for a ring. The wanted state becomes a new radius, and
    // zonesFromBranch tells from the branch which rings are on.
    edit({ deliveryRadiusKm: radiusAfterToggle(branch.deliveryRadiusKm, key, !enabled) });
  };

  // Fees can't be edited without knowing the currency's decimal digits. The check is against
  // undefined, so a count of 0 still opens the sheet.
  const openFees = () => {
    if (feeDigits(branch.currency).digits !== undefined) showSheet("fees");
    else toast.show({ tone: "danger", title: t("suite.restaurant.zones.currencyMissing") });
  };

  // The map's label skips a restaurant name that is missing or only blanks, then an empty branch
  // name, and ends at a translated fallback.
  return (
    <View style={{ flexDirection: isWide ? "row" : "column", gap: space[isWide ? 24 : 20] }}>
      <View style={isWide && { flex: 1 }}>
        <ZonesMap
          branch={branch}
          rings={rings}
          height={mapHeight}
          label={
            zones.restaurantName?.trim() ||
            branch.name ||
            t("suite.restaurant.zones.branchFallback")
          }
        />
      </View>
      <View style={[{ gap: space[12] }, isWide && { flex: 1.1 }]}>
        <View
          style={{
            flexDirection: "row",
            flexWrap: "wrap",
            alignItems: "center",
            justifyContent: "space-between",
            columnGap: space[12],
          }}
        >
          <OpsSectionTitle>{t("suite.restaurant.zones.activeAreas")}</OpsSectionTitle>
          <SuitePressable
            disabled={isSaving}
            haptic="selection"
            onPress={openFees}
            style={{ minHeight: control.touch, justifyContent: "center" }}
          >
            <SuiteText variant="button" tone="primary">
              {t("suite.restaurant.zones.editFees")}
            </SuiteText>
          </SuitePressable>
        </View>
        {rings.map((ring) => (
          <ZoneCard
            key={ring.key}
            ring={ring}
            branch={branch}
            disabled={isSaving}
            onToggle={() => toggle(ring)}
          />
        ))}
        <SuitePressable
          disabled={isSaving}
          haptic="selection"
          onPress={() => showSheet("radius")}
          style={{
            flexDirection: "row",
            alignItems: "center",
            justifyContent: "center",
            gap: space[8],
            minHeight: control.buttonMd,
            paddingHorizontal: space[16],
            borderWidth: 1.5,
            borderStyle: "dashed",
            borderColor: suiteColorAlpha(colors.primary, 0.5),
            borderRadius: radius.card,
          }}
        >
          <OpsIcon name="plus" size={16} />
          <SuiteText variant="button" tone="primary">
            {t("suite.restaurant.zones.addCustom")}
          </SuiteText>
        </SuitePressable>
      </View>
    </View>
  );
}
