/*
 * Leads from a chosen colleague through a step to one change of their access, or to their removal.
 * Both changes go through act, which needs a chosen member and runs the call inside run and
 * team.write. After the platform agrees, a toast appears and the team held on screen is changed to
 * match.
 */
import { useSuiteToast } from "@tamzo/suite-ui";
import { useState } from "react";
import type { useOneAtATime } from "@/kit/use-one-at-a-time";
import { api } from "@/lib/api";
import { deleted } from "@/lib/api/deleted";
import { useTranslation } from "@/lib/i18n";
import { advisingLastAdmin } from "../explained-failures";
import type { StaffMember } from "../staff-rows";
import type { Team } from "./use-team";

/** How far staff have come: the choice, or the question before it takes effect. */
type Step = "closed" | "choosing" | "access" | "removal";

export type StaffAccess = ReturnType<typeof useStaffAccess>;

/** Takes a colleague's access, gives it back, or removes them. */
export function useStaffAccess(team: Team, { isBusy, run }: ReturnType<typeof useOneAtATime>) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const [step, setStep] = useState<Step>("closed");
  /** Known for as long as a dialog about them fades out. */
  const [member, setMember] = useState<StaffMember>();
  // Read from the copy that choose was given, which team.update does not touch; the next choose
  // brings the new status.
  const isSuspended = member?.status === "SUSPENDED";

  const explained = (call: Promise<unknown>) =>
    advisingLastAdmin(call, t("suite.restaurant.settings.lastAdminRemoveError"), t);

  // The step closes only after the work succeeds. If it fails, the step stays where it was, while
  // team.write still reloads the list.
  const act = (work: (id: number) => Promise<void>) => {
    if (!member) return;
    run(() => team.write(() => work(member.id).then(() => setStep("closed"))));
  };

  return {
    step,
    member,
    isSuspended,
    isBusy,
    choose: (chosen: StaffMember) => {
      setMember(chosen);
      setStep("choosing");
    },
    go: setStep,

    changeAccess: () =>
      act(async (id) => {
        if (isSuspended) {
          await explained(api.unsuspendRestaurantStaff(id));
          toast.show({ tone: "success", title: t("suite.restaurant.settings.restored") });
          // The undefined reason is spread over the old one, so none is left from the suspension.
          team.update(id, { status: "ACTIVE", statusReason: undefined });
        } else {
          await explained(api.suspendRestaurantStaff(id));
          toast.show({ tone: "success", title: t("suite.restaurant.settings.suspended") });
          team.update(id, { status: "SUSPENDED", statusReason: "restaurant_admin" });
        }
      }),

    remove: () =>
      act(async (id) => {
        await explained(deleted(api.removeRestaurantStaff(id)));
        toast.show({ tone: "success", title: t("suite.restaurant.settings.removed") });
        team.remove(id);
      }),
  };
}
