/*
 * Asks the signed-in account in a sheet to allow notifications, and keeps its answer in storage
 * under a key for that account. Once there is a session and the preferences are settled, an effect
 * looks up the system's permission and the stored answer; only when both are open does askedOwner
 * take the account, which shows the sheet. Either button stores "1" and closes it, the enabling
 * one after the registration has finished.
 */
import { SuiteNotificationPermissionSheet, useSuiteToast } from "@tamzo/suite-ui";
import { suitePersistedKey } from "@tamzo/suite-ui/persisted-key";
import { useEffect, useState } from "react";
import { currentRestaurantAccountOwner, restaurantAccountOwner } from "@/lib/account/account-owner";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { useTranslation } from "@/lib/i18n";
import { registerForPushNotifications } from "@/lib/push";
import { pushDevice } from "@/lib/push/push-device";
import { readPersisted, writePersisted } from "@/lib/storage/persisted-text";

const promptKey = (owner: string) =>
  suitePersistedKey("tamzo", "restaurant", "push-permission", "v1", owner);

/** Whether the system has never asked on this device, and this account has not answered before. */
async function isUnanswered(owner: string): Promise<boolean> {
  const [permission, answer] = await Promise.all([
    pushDevice.permission(),
    readPersisted(promptKey(owner)),
  ]);
  // Both must hold: "denied" ends the matter for each account on the device, a stored "1" for this
  // one alone.
  return permission === "undetermined" && answer !== "1";
}

/** Asks each account once, after onboarding, to allow notifications. */
export function PushPermissionPromptHost() {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const session = useSessionStore((store) => store.session);
  const isSettled = usePrefsStore((store) => store.hydrated && store.onboardingSeen);
  const owner = restaurantAccountOwner(session);
  // Holds the account, not a flag: when ana gives way to ben, the comparison with owner hides the
  // sheet in the same draw, before the effect's cleanup runs.
  const [askedOwner, setAskedOwner] = useState<string | null>(null);
  const [loading, setLoading] = useState(false);

  const mayAsk = session !== null && isSettled;
  useEffect(() => {
    if (!mayAsk) return;
    let current = true;
    void isUnanswered(owner).then(
      (unanswered) => {
        // A lookup that ends after the account has changed must not open the question for the
        // earlier one.
        if (current && unanswered) setAskedOwner(owner);
      },
      () => {},
    );
    return () => {
      current = false;
      setAskedOwner(null);
    };
  }, [mayAsk, owner]);

  async function markAnswered() {
    await writePersisted(promptKey(owner), "1");
    // Another account may have signed in during the awaits; owner is still the one that answered,
    // and the other's sheet must stay.
    if (currentRestaurantAccountOwner() === owner) setAskedOwner(null);
  }

  async function enable() {
    if (loading) return;
    setLoading(true);
    const token = await registerForPushNotifications({ requestPermission: true });
    // Stored with or without a token, so a refusal isn't followed by the same question.
    await markAnswered();
    if (token === null) {
      toast.show({ tone: "warning", title: t("suite.auth.notifyPermissionUnavailable") });
    }
    setLoading(false);
  }

  if (!mayAsk) return null;
  return (
    <SuiteNotificationPermissionSheet
      visible={askedOwner === owner}
      title={t("suite.notificationChannels.restaurantPermissionTitle")}
      features={[
        { icon: "receipt", title: t("suite.notificationChannels.restaurantPermissionOrders") },
        { icon: "chat", title: t("suite.notificationChannels.restaurantPermissionUpdates") },
      ]}
      enableLabel={t("suite.auth.enableNotifications")}
      laterLabel={t("suite.auth.maybeLater")}
      loading={loading}
      onEnable={() => void enable()}
      onLater={() => void markAnswered()}
    />
  );
}
