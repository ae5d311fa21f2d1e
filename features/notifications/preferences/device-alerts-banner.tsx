/*
 * Reads the phone's notification state whenever the app becomes active and draws a warning unless
 * it is granted. Its button asks for permission while the question is still open, and otherwise
 * leads to the phone's settings. What staff change there shows through the read on their return.
 */
import { SuiteBanner, useSuiteAppActive, useSuiteToast } from "@tamzo/suite-ui";
import { useEffect, useState } from "react";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { useTranslation } from "@/lib/i18n";
import { registerForPushNotifications } from "@/lib/push";
import {
  type DeviceAlertState,
  getDeviceNotificationState,
  openOperationalNotificationSettings,
} from "@/lib/push/notices";

/** Says so when this phone shows no notifications, and helps to change that. */
export function DeviceAlertsBanner() {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const isActive = useSuiteAppActive();
  const { isBusy, run } = useOneAtATime();
  const [state, setState] = useState<DeviceAlertState>();

  // Staff may come back from the phone's settings.
  useEffect(() => {
    if (!isActive) return;
    // An answer that arrives after the app went inactive or the banner is gone is dropped, so it
    // can't overwrite a newer one.
    let isCurrent = true;
    getDeviceNotificationState().then(
      (read) => {
        if (isCurrent) setState(read);
      },
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [isActive]);

  // Nothing is drawn before the first answer either, so the warning doesn't flash up on phones
  // that allow notifications.
  if (!state || state === "granted") return null;
  const isAskedNoMore = state !== "undetermined";

  async function enable() {
    if (isAskedNoMore) {
      await openOperationalNotificationSettings();
      return true;
    }
    // The state is read again even without a token, since a refusal has to change the button. A
    // null token leads to the warning toast.
    const token = await registerForPushNotifications({ requestPermission: true });
    setState(await getDeviceNotificationState());
    return token !== null;
  }

  return (
    <SuiteBanner
      compact
      tone="warning"
      iconName="bell"
      title={t("suite.notifyPrefs.deviceAlertsOff")}
      actionLabel={
        isAskedNoMore
          ? t("suite.notifyPrefs.openDeviceSettings")
          : t("suite.auth.enableNotifications")
      }
      actionLoading={isBusy}
      onAction={() =>
        run(async () => {
          if (await enable().catch(() => false)) return;
          toast.show({ tone: "warning", title: t("suite.auth.notifyPermissionUnavailable") });
        })
      }
    />
  );
}
