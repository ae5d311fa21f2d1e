import { useSuiteToast } from "@tamzo/suite-ui";
import { useState } from "react";
import { advisingLastAdmin } from "@/features/settings/explained-failures";
import { shareFile } from "@/kit/share-file";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { logoutStaff } from "@/lib/account/auth";
import { api } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";

type AccountAction = "export" | "signOut" | "delete";

/** What people can do with their own account, one thing at a time. */
export function useAccountActions() {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const { isBusy, run } = useOneAtATime();
  const [last, setLast] = useState<AccountAction>();
  /** What needs a yes first; the question stays until the answer is carried out. */
  const [asked, ask] = useState<"signOut" | "delete" | null>(null);

  const exportData = async () => {
    const data = await api.exportStaffAccountData();
    const isShared = await shareFile({
      name: "tamzo-restaurant-account-export.json",
      text: JSON.stringify(data, null, 2),
      type: "application/json",
    });
    toast.show(
      isShared
        ? { tone: "success", title: t("suite.restaurant.account.exportReady") }
        : { tone: "warning", title: t("suite.restaurant.account.exportUnavailable") },
    );
  };

  const signOut = async () => {
    // The session has ended on this device, whatever else went wrong.
    await logoutStaff().catch(() => {});
    ask(null);
  };

  const deleteAccount = async () => {
    try {
      const advice = t("suite.restaurant.account.lastAdminDeleteError");
      await advisingLastAdmin(api.deleteStaffAccountData(), advice, t);
      await logoutStaff();
    } catch (error) {
      ask(null);
      throw error;
    }
  };

  const start = (action: AccountAction, work: () => Promise<void>) => () =>
    run(() => {
      setLast(action);
      return work();
    });

  return {
    /** The action under way. */
    running: isBusy ? last : undefined,
    asked,
    ask,
    exportData: start("export", exportData),
    signOut: start("signOut", signOut),
    deleteAccount: start("delete", deleteAccount),
  };
}
