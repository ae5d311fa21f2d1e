/*
 * Holds the rules for an invitation being typed: its empty start, its faults and whether anything
 * would be lost by closing. Faults are message keys, so the form translates them itself.
 */
import type { MessageKey } from "@/lib/i18n";
import {
  inviteApiRole,
  looksLikePhone,
  type StaffMember,
  type StaffRoleKey,
  staffLabel,
} from "../staff-rows";

export type InviteDraft = { phone: string; email: string; role: StaffRoleKey };

export const NEW_INVITE: InviteDraft = { phone: "", email: "", role: "staffRole" };

export type InviteFaults = { phone?: MessageKey; email?: MessageKey };

/**
 * The phone is required and the email optional, but a filled-in email must have a name, an @ and a
 * dotted domain.
 */
export function inviteFaults({ phone, email }: InviteDraft): InviteFaults {
  return {
    phone: !phone.trim()
      ? "suite.restaurant.settings.inviteNeedPhone"
      : looksLikePhone(phone)
        ? undefined
        : "suite.restaurant.settings.inviteInvalidPhone",
    email:
      !email.trim() || /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email.trim())
        ? undefined
        : "suite.restaurant.settings.inviteInvalidEmail",
  };
}

/**
 * Spaces alone don't count as a start, but another role does.
 */
export const isStarted = ({ phone, email, role }: InviteDraft) =>
  phone.trim() !== "" || email.trim() !== "" || role !== NEW_INVITE.role;

/** The new colleague until the platform's own list shows them: no id of its is negative. */
export function invitedMember({ phone, email, role }: InviteDraft): StaffMember {
  // A blank email becomes undefined, so the row carries no empty address.
  const contact = { phone: phone.trim(), email: email.trim() || undefined };
  return {
    id: -Date.now(),
    name: staffLabel(contact),
    ...contact,
    role: inviteApiRole(role),
    status: "PENDING",
    pending: true,
    owner: false,
    you: false,
  };
}
