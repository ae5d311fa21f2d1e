/*
 * Keeps the draft of an invitation and takes it from a blank form to the platform and into the
 * team list. Submitting checks the draft first and, if it has no faults, passes the sending
 * through run and team.write. Sending creates the invitation, then requests the code by phone,
 * then shows a toast and closes the form. A conflict on creation is compared with the team list,
 * which decides whether the sending goes on.
 */
import { StoreApiError } from "@tamzo/api-client";
import { useSuiteToast } from "@tamzo/suite-ui";
import { useState } from "react";
import type { useOneAtATime } from "@/kit/use-one-at-a-time";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { inviteApiRole, loadTeam, mapRoleKey, type StaffRoleKey, samePhone } from "../staff-rows";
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
    // When this throws, nothing below runs: no code is requested, and the form stays open with its
    // draft.
    const isNew = await invite({ ...draft, phone });
    // The invitation exists by now, so a failed request becomes false instead of an error and only
    // turns the toast into a warning.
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
    // Someone invited before is not added a second time; the silent load after team.write brings
    // the platform's list anyway.
    if (isNew) team.add(invitedMember(draft));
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
      // Empty faults here mean that nothing was checked or sent, not that the draft is right.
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

/** False when the colleague was invited before: that answer was lost, and the code never sent. */
async function invite({ phone, email, role }: InviteDraft): Promise<boolean> {
  const tenantId = useSessionStore.getState().session?.tenantId;
  try {
    await api.inviteRestaurantStaff({
      phone,
      email: email.trim() || undefined,
      tenantId,
      role: inviteApiRole(role),
    });
    return true;
  } catch (error) {
    const isTaken = error instanceof StoreApiError && error.statusCode === 409;
    // Only a 409 for a pending invitation with the same phone and role counts as done; with
    // another role, the conflict is thrown on.
    if (isTaken && (await isListedAsInvited(phone, role))) return false;
    throw error;
  }
}

/** An invitation to another role is not this one: the colleague would keep that role. */
async function isListedAsInvited(phone: string, role: StaffRoleKey): Promise<boolean> {
  const { staff } = await loadTeam();
  return staff.some(
    (member) =>
      member.pending && samePhone(member.phone, phone) && mapRoleKey(member.role) === role,
  );
}
