import { useSuiteToast } from "@tamzo/suite-ui";
import { useState } from "react";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { api } from "@/lib/api";
import { deleted } from "@/lib/api/deleted";
import { useTranslation } from "@/lib/i18n";
import type { StaffMember } from "../staff-rows";
import type { Team } from "./use-team";

export type Invitations = ReturnType<typeof useInvitations>;

/** What can be done with invitations that nobody has taken up yet, one at a time. */
export function useInvitations(team: Team) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const { isBusy, run } = useOneAtATime();
  const [running, setRunning] = useState<string>();
  /** Whose invitation is to be cancelled, if staff say yes. */
  const [asked, setAsked] = useState<StaffMember>();
  const keep = () => setAsked(undefined);

  return {
    isBusy,
    /** "cancel:" or "resend:", and the invitation's id. */
    running: isBusy ? running : undefined,

    asked,
    askToCancel: setAsked,
    keep,
    cancel: () => {
      if (!asked) return;
      const { id } = asked;
      run(() => {
        setRunning(`cancel:${id}`);
        return team.write(async () => {
          await deleted(api.removeRestaurantStaff(id));
          toast.show({ tone: "success", title: t("suite.restaurant.settings.cancelled") });
          keep();
          team.remove(id);
        });
      });
    },

    resend: ({ id, phone }: StaffMember) =>
      run(async () => {
        if (!phone) throw new Error(t("suite.restaurant.settings.inviteNeedPhone"));
        setRunning(`resend:${id}`);
        await api.requestOtp(phone);
        toast.show({ tone: "success", title: t("suite.restaurant.settings.resent") });
      }),
  };
}
