import type { NotificationPreferences } from "@tamzo/api-client";
import { useState } from "react";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { useScreenRead } from "@/kit/use-screen-read";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";

/** What the restaurant can switch here; the platform keeps more. */
export type AlertKey = "orders" | "payouts";

/** A switch shows its change at once, and goes back when the platform refuses it. */
export function useAlertPreferences() {
  const session = useSessionStore((store) => store.session);
  const read = useScreenRead<NotificationPreferences>(() => api.getNotificationPreferences(), {
    about: session,
    onlyOnOpening: true,
  });
  const preferences = read.data;
  const { isBusy, run } = useOneAtATime();
  const [changed, setChanged] = useState<AlertKey>();

  const change = (key: AlertKey, isOn: boolean) => {
    if (!preferences) return;
    run(async () => {
      setChanged(key);
      // An answer from before the change would undo it.
      read.drop();
      read.change(() => ({ ...preferences, [key]: isOn }));
      try {
        const stored = await api.updateNotificationPreferences({ [key]: isOn });
        read.change(() => stored);
      } catch (error) {
        read.change(() => preferences);
        throw error;
      } finally {
        // So would one that was asked for meanwhile.
        read.drop();
      }
    });
  };

  return {
    preferences,
    error: read.error,
    isRefreshing: read.running === "pulling",
    /** The switch whose change is being saved. */
    saving: isBusy ? changed : undefined,
    load: read.load,
    change,
  };
}
