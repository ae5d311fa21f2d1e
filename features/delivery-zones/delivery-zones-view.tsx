/*
 * Lays out the delivery zones screen around a single hook that holds the branch, the edit and the
 * open sheet. With a branch it shows the editor, the save button and both sheets; without one it
 * shows a skeleton, an error or an empty state. Changes made in the sheets go back to the hook,
 * and nothing is sent before the save button is pressed.
 */
import {
  SuiteBanner,
  SuiteEmptyState,
  SuiteScreen,
  SuiteSkeleton,
  useSuiteLayout,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { ScrollView } from "react-native";
import { LoadError } from "@/kit/load-error";
import { OpsFloatingCta } from "@/kit/ops-floating-cta";
import { OpsHeader } from "@/kit/ops-header";
import { useLeaveGuard } from "@/kit/use-leave-guard";
import { messageFromApiError } from "@/lib/api";
import { useBranchKey } from "@/lib/branch/use-branch-key";
import { useTranslation } from "@/lib/i18n";
import { popTo, routes } from "@/navigation/routes";
import { CustomRadiusSheet } from "./custom-radius-sheet";
import { feeDigits } from "./fee-digits";
import { FeesSheet } from "./fees-sheet";
import { mapHeight } from "./map-height";
import { useDeliveryZones } from "./use-delivery-zones";
import { ZonesEditor } from "./zones-editor";

/**
 * A new key makes React mount the page afresh, so the edit, the open sheet and any error of one
 * branch end with it and can't reach the next.
 */
export const DeliveryZonesView = () => <DeliveryZonesPage key={useBranchKey()} />;

function DeliveryZonesPage() {
  const { t } = useTranslation();
  const { radius, space } = useSuiteTheme();
  const layout = useSuiteLayout();
  const router = useRouter();
  const zones = useDeliveryZones();
  const { branch, isSaving, isChanged, error, reload } = zones;
  // While a save runs the guard is off, and the header's back button is disabled instead.
  const { guard } = useLeaveGuard({ hasChanges: isChanged && !isSaving });

  const retryLabel = t("suite.restaurant.zones.retry");
  // A failed read or save comes before a currency whose digits can't be found. With a branch the
  // fault becomes a banner above the editor, which stays usable; without one it takes the place of
  // the content.
  const fault = error ?? (branch && feeDigits(branch.currency).fault);
  const faultText = fault ? messageFromApiError(fault, t) : "";
  // The skeleton and the map share this height, so the page doesn't jump when the branch arrives.
  // On a phone taller than 640, a width of 430 with gutters of 16 gives 398 * 0.82, rounded to
  // 326.
  const height = mapHeight(layout);
  // Both sheets stay mounted as long as there is a branch and only their visible flag changes,
  // which is why they refill their own fields on opening.
  return (
    <SuiteScreen padded={false} fullBleed includeBottomInset={!branch}>
      {guard}
      <OpsHeader
        title={t("suite.restaurant.zones.title")}
        backDisabled={isSaving}
        onBack={() => popTo(router, routes.settings)}
      />
      <ScrollView
        style={{ flex: 1 }}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{
          flexGrow: 1,
          width: "100%",
          maxWidth: 1120 + 2 * layout.pageGutter,
          alignSelf: "center",
          gap: space[16],
          paddingHorizontal: layout.pageGutter,
          paddingTop: space[16],
          paddingBottom: space[24],
        }}
      >
        {branch && (
          <>
            {!!faultText && (
              <SuiteBanner
                compact
                tone="warning"
                title={faultText}
                actionLabel={retryLabel}
                onAction={reload}
              />
            )}
            <ZonesEditor zones={zones} branch={branch} mapHeight={height} />
          </>
        )}
        {!branch && zones.isLoading && (
          <>
            <SuiteSkeleton tone="strong" height={height} radius={radius.card} />
            <SuiteSkeleton tone="strong" height={96} radius={radius.card} />
          </>
        )}
        {!branch && !zones.isLoading && !!faultText && (
          <LoadError title={faultText} retryLabel={retryLabel} onRetry={reload} />
        )}
        {!branch && !zones.isLoading && !faultText && (
          <SuiteEmptyState
            fill
            iconName="pin"
            title={t("suite.restaurant.zones.title")}
            body={t("suite.restaurant.zones.noBranch")}
          />
        )}
      </ScrollView>
      {branch && (
        <>
          <OpsFloatingCta
            label={t("suite.restaurant.zones.save")}
            loading={isSaving}
            disabled={!isChanged}
            onPress={zones.save}
          />
          <FeesSheet
            visible={zones.openSheet === "fees"}
            branch={branch}
            onApply={zones.edit}
            onClose={() => zones.showSheet()}
          />
          <CustomRadiusSheet
            visible={zones.openSheet === "radius"}
            branch={branch}
            onApply={zones.edit}
            onClose={() => zones.showSheet()}
          />
        </>
      )}
    </SuiteScreen>
  );
}
