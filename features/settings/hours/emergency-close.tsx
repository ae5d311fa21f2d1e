/*
 * Offers a button that closes the restaurant, with a confirmation in between. The press only opens
 * the question; confirming runs the request through the shared save of hours, whose isSaving keeps
 * the sheet busy. The sheet goes away once the platform has agreed.
 */
import { SuiteButton, useSuiteTheme, useSuiteToast } from "@tamzo/suite-ui";
import { useState } from "react";
import { ConfirmSheet } from "@/kit/settings";
import { useTranslation } from "@/lib/i18n";
import { useKitchenContext } from "@/lib/kitchen";
import { toggleStoreOpen } from "../model";
import type { Hours } from "./use-hours";

/** Closes the restaurant until staff open it again. */
export function EmergencyClose({ hours }: { hours: Hours }) {
  const { t } = useTranslation();
  const { colors } = useSuiteTheme();
  const toast = useSuiteToast();
  const { readBranches } = useKitchenContext();
  const [isAsking, setAsking] = useState(false);
  const { hub, isSaving, isBlocked } = hours;

  const close = () => {
    // The button is disabled without a hub, but the hub may change while the question is open, and
    // the request needs one.
    if (!hub) return;
    hours.save(async () => {
      // Everything below waits for this. If it fails, the hub still shows the old state, no toast
      // claims a closure, and the question stays open for another try.
      await toggleStoreOpen(hub, false);
      // Home would go on promising that a pause from before ends by itself.
      void readBranches();
      // Applied to the hub as it is now, so that the rest of the page follows without a new read.
      hours.change((now) => ({ ...now, storeOpen: false }));
      toast.show({ tone: "warning", title: t("suite.restaurant.settings.closedNow") });
      setAsking(false);
    });
  };

  return (
    <>
      <SuiteButton
        label={t("suite.restaurant.settings.emergency")}
        variant="destructive"
        fullWidth
        disabled={isBlocked || !hub}
        onPress={() => setAsking(true)}
        style={{ borderColor: colors.coral, backgroundColor: colors.dangerSurface }}
        labelStyle={{ color: colors.coral }}
      />
      <ConfirmSheet
        visible={isAsking}
        destructive
        title={t("suite.restaurant.settings.emergencyTitle")}
        body={t("suite.restaurant.settings.emergencyBody")}
        confirmLabel={t("suite.restaurant.settings.emergencyConfirm")}
        cancelLabel={t("suite.restaurant.settings.cancel")}
        busy={isSaving}
        onConfirm={close}
        onClose={() => setAsking(false)}
      />
    </>
  );
}
