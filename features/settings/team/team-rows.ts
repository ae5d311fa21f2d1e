/*
 * Turns the loaded part of a team into one flat list of headings, cards and notes. buildTeamRows
 * first narrows the staff by the search, then collects each group through groupOf in a fixed
 * order. It reads nothing but its arguments and the translations.
 */
import { i18n } from "@/lib/i18n";
import type { StaffMember } from "../staff-rows";

/**
 * total can be greater than the length of staff while only some pages are loaded.
 */
export type TeamPage = { staff: StaffMember[]; total: number };

/** Who has access, and who lost it: to the restaurant's own admin, or to the platform. */
export type StaffState = "active" | "suspended" | "restricted";

export type TeamRow = { key: string } & (
  | { kind: "heading" | "empty"; label: string }
  | { kind: "staff"; member: StaffMember; state: StaffState }
  | { kind: "pending"; member: StaffMember }
);

type Group = StaffState | "pending";

const HEADINGS = {
  active: "suite.restaurant.settings.activeStaff",
  suspended: "suite.restaurant.settings.suspendedStaff",
  restricted: "suite.restaurant.settings.restrictedStaff",
  pending: "suite.restaurant.settings.pending",
} as const;

/** What stands in the place of an empty group; the others then don't show at all. */
const EMPTY = {
  active: "suite.restaurant.settings.emptyActiveTeam",
  pending: "suite.restaurant.settings.emptyPending",
} as const;

/**
 * Pending is tested first, so it wins over any status. Whatever is neither active nor suspended by
 * the restaurant's admin ends up as restricted, including a status not named here.
 */
function groupOf({ pending, status, statusReason }: StaffMember): Group {
  if (pending) return "pending";
  if (status === "ACTIVE") return "active";
  const isOwnDecision = status === "SUSPENDED" && statusReason === "restaurant_admin";
  return isOwnDecision ? "suspended" : "restricted";
}

/** The team as a list shows it: in groups, and as far as the search finds it. */
export function buildTeamRows(team: TeamPage | null, search: string, locale: string): TeamRow[] {
  if (!team) return [];
  const lower = (text: string) => text.toLocaleLowerCase(locale);
  // An empty query is contained in any text, so without a search all members pass the filter
  // below.
  const query = lower(search.trim());
  const found = team.staff.filter(({ name, email, phone, role, status }) =>
    [name, email, phone, role, status].some((text) => lower(text ?? "").includes(query)),
  );
  if (query && found.length === 0) {
    const label = i18n.t("suite.restaurant.settings.teamSearchEmpty");
    return [{ kind: "empty", key: "search-empty", label }];
  }

  // The order of this array is the order on the screen.
  return (["active", "suspended", "restricted", "pending"] as const).flatMap((group): TeamRow[] => {
    const members = found.filter((member) => groupOf(member) === group);
    const note = group === "active" || group === "pending" ? EMPTY[group] : undefined;
    // An empty group is dropped during a search, or if it has no note of its own.
    if (members.length === 0 && (query || !note)) return [];
    const rows = members.map((member): TeamRow => {
      const key = `${group}-${member.id}`;
      return group === "pending"
        ? { kind: "pending", key, member }
        : { kind: "staff", key, member, state: group };
    });
    // Only reached with no rows when there is no search, so a note never stands among search
    // results.
    if (rows.length === 0 && note) {
      rows.push({ kind: "empty", key: `${group}-empty`, label: i18n.t(note) });
    }
    return [{ kind: "heading", key: `${group}-heading`, label: i18n.t(HEADINGS[group]) }, ...rows];
  });
}
