/*
 * Turns the platform's user records into rows for a team list and holds the rules for showing and
 * inviting staff. loadTeam takes the signed-in session, fetches one page of users and passes both
 * to mapStaff, which drops deleted users and marks the reader's own row. Role checks go through
 * isOwnerRole and phone checks through digitsOf, so a change in either reaches the list, the
 * labels and the invitations alike.
 */
import { type IamUser, StoreApiError } from "@tamzo/api-client";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import type { Translate } from "@/lib/i18n";
import { readText } from "@/lib/json";

export type StaffMember = {
  id: number;
  name: string;
  email?: string;
  phone?: string;
  role: string;
  /**
   * In upper case, and ACTIVE when the platform sends none.
   */
  status: string;
  statusReason?: string;
  createdAt?: string;
  /** Invited, but not signed in yet. */
  pending: boolean;
  owner: boolean;
  /** The person who reads the list. */
  you: boolean;
};

/** The roles as the app names them, in its texts too. */
export type StaffRoleKey = "owner" | "reception" | "staffRole";

/**
 * Kept in upper case, because roles are upper-cased before they are looked up here.
 */
const OWNER_ROLES = ["RESTAURANT_ADMIN", "SELLER_ADMIN", "MERCHANT_ADMIN"];
const PENDING_STATUSES = ["PENDING", "INVITED", "PENDING_INVITE", "INVITE_PENDING"];
const INVITE_ROLES: Record<StaffRoleKey, string> = {
  owner: "RESTAURANT_ADMIN",
  reception: "RESTAURANT_RECEPTION",
  staffRole: "RESTAURANT_STAFF",
};

/**
 * The total is the platform's own count, so it can be higher than the number of rows: mapStaff
 * leaves some users out.
 */
export async function loadTeam(
  page = 0,
  size = 200,
): Promise<{ staff: StaffMember[]; total: number }> {
  const { session } = useSessionStore.getState();
  if (!session) throw new StoreApiError("Not signed in", 401);
  const users = await api.listUsersPage(undefined, session.tenantId, { page, size });
  return {
    staff: mapStaff(users.items, session.userId, session.phone, session.role),
    total: users.total,
  };
}

export function mapStaff(
  users: IamUser[],
  sessionUserId: string | number | undefined,
  sessionPhone: string | undefined,
  sessionRole: string | undefined,
): StaffMember[] {
  const userId = readText(sessionUserId);
  const phone = digitsOf(sessionPhone);
  // Counts the users before deleted ones are dropped. With one current and one deleted owner the
  // count is 2, and nobody is marked by this rule.
  const isOnlyOwner =
    isOwnerRole(sessionRole) && users.filter(({ role }) => isOwnerRole(role)).length === 1;
  // A known user id decides alone, with no fallback to the phone. Ids are compared as text since
  // either side may be a number. The check for an empty phone keeps a session without one from
  // matching every user without one.
  const isYou = (user: IamUser) => {
    if (userId) return String(user.id) === userId;
    return (
      (phone !== "" && digitsOf(user.phone) === phone) || (isOnlyOwner && isOwnerRole(user.role))
    );
  };

  // An empty array drops the user, while an object adds one row.
  return users.flatMap((user) => {
    const status = (user.status ?? "ACTIVE").toUpperCase();
    if (user.id === undefined || status === "DELETED") return [];
    return {
      id: Number(user.id),
      name: staffLabel(user),
      email: user.email,
      phone: user.phone,
      role: user.role ?? "RESTAURANT_STAFF",
      status,
      statusReason: user.statusReason,
      createdAt: user.createdAt,
      pending:
        PENDING_STATUSES.includes(status) ||
        (status === "ACTIVE" && user.invitationPending === true),
      owner: isOwnerRole(user.role),
      you: isYou(user),
    };
  });
}

/** A name to show: never a whole phone number. */
export function staffLabel(person: {
  displayName?: string;
  email?: string;
  phone?: string;
}): string {
  const name = person.displayName?.trim() || person.email?.trim().split("@")[0]?.trim();
  if (name) return name;
  const phone = person.phone?.trim();
  if (!phone) return "Staff";
  const digits = digitsOf(phone);
  // "020 7946 0018" becomes "••• 0018"; with fewer than four digits the trimmed text is shown as
  // it is.
  return digits.length >= 4 ? `••• ${digits.slice(-4)}` : phone;
}

/**
 * Takes the first plain letter or digit, so "••• 0018" gives "0" and "李" gives "?".
 */
export function staffInitials(label: string): string {
  return (label.match(/[A-Za-z0-9]/)?.[0] ?? "?").toUpperCase();
}

export function looksLikePhone(text: string): boolean {
  return !text.includes("@") && digitsOf(text).length >= 8;
}

/** Whether both are one number, with its country code or without it. */
export const samePhone = (a: string | undefined, b: string | undefined) =>
  digitsOf(a).slice(-8) === digitsOf(b).slice(-8);

/**
 * Accepts both the app's keys and the platform's roles. Anything unknown or missing becomes
 * staffRole.
 */
export function mapRoleKey(role: string | undefined): StaffRoleKey {
  const name = role?.toUpperCase();
  if (role === "owner" || isOwnerRole(role) || name === "PLATFORM_ADMIN") return "owner";
  return role === "reception" || name === "RESTAURANT_RECEPTION" ? "reception" : "staffRole";
}

/**
 * Going through the key folds all owner roles into RESTAURANT_ADMIN.
 */
export function inviteApiRole(role: string | undefined): string {
  return INVITE_ROLES[mapRoleKey(role)];
}

/** How long ago someone was invited. */
export function invitedWhen(createdAt: string | undefined, _locale: string, t: Translate): string {
  if (!createdAt) return t("suite.restaurant.relative.agoDays", { count: 0 });
  const elapsed = Date.now() - Date.parse(createdAt);
  // A date that can't be parsed gives NaN, which would otherwise reach the text as a count.
  if (Number.isNaN(elapsed)) return "";
  // Rounds to the nearest day, so 13 hours make 1. The lower bound keeps a date ahead of this
  // device's clock from giving negative days.
  const days = Math.max(0, Math.round(elapsed / 86_400_000));
  return days === 0
    ? t("suite.restaurant.relative.agoHours", { count: 1 })
    : t("suite.restaurant.relative.agoDays", { count: days });
}

function isOwnerRole(role: string | undefined): boolean {
  return OWNER_ROLES.includes(role?.toUpperCase() ?? "");
}

/**
 * Country code and leading zero stay: "+44 20 7946 0001" gives "442079460001".
 */
function digitsOf(phone: string | undefined): string {
  return phone?.replace(/\D/g, "") ?? "";
}
