import { useSuiteToast } from "@tamzo/suite-ui";
import { useState } from "react";
import type { useOneAtATime } from "@/kit/use-one-at-a-time";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { inviteApiRole } from "../staff-rows";
import {
  type InviteDraft,
  type InviteFaults,
  invitedMember,
  inviteFaults,
  isStarted,
  NEW_INVITE,
} from "./invite-draft";
import type { Team } from "./use-team";

export type Invite = ReturnType<typeof useInvite>;

/** The invitation of a new colleague, from its first letter until it is sent. */
export function useInvite(team: Team, { isBusy, run }: ReturnType<typeof useOneAtATime>) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const [isOpen, setOpen] = useState(false);
  const [isAsking, setAsking] = useState(false);
  const [draft, setDraft] = useState(NEW_INVITE);
  const [faults, setFaults] = useState<InviteFaults>({});

  const send = async () => {
    const phone = draft.phone.trim();
    const email = draft.email.trim() || undefined;
    const tenantId = useSessionStore.getState().session?.tenantId;
    await api.inviteRestaurantStaff({ phone, email, tenantId, role: inviteApiRole(draft.role) });
    const isTexted = await api.requestOtp(phone).then(
      () => true,
      () => false,
    );
    toast.show(
      isTexted
        ? { tone: "success", title: t("suite.restaurant.settings.inviteSent") }
        : { tone: "warning", title: t("suite.restaurant.settings.inviteCreatedDeliveryFailed") },
    );
    setOpen(false);
    team.add(invitedMember(draft));
  };

  return {
    isOpen,
    isAsking,
    isBusy,
    draft,
    faults,
    open: () => {
      setDraft(NEW_INVITE);
      setFaults({});
      setOpen(true);
    },
    change: (change: Partial<InviteDraft>) => {
      setDraft((last) => ({ ...last, ...change }));
      // What is being typed is not wrong yet.
      setFaults((last) => ({
        phone: change.phone === undefined ? last.phone : undefined,
        email: change.email === undefined ? last.email : undefined,
      }));
    },
    /** Gives what is wrong; only a draft without faults is sent. */
    submit: (): InviteFaults => {
      if (isBusy) return {};
      const found = inviteFaults(draft);
      setFaults(found);
      if (!found.phone && !found.email) run(() => team.write(send));
      return found;
    },
    requestClose: () => {
      if (isBusy) return;
      if (isStarted(draft)) setAsking(true);
      else setOpen(false);
    },
    goOn: () => setAsking(false),
    discard: () => {
      setAsking(false);
      setOpen(false);
    },
  };
}
