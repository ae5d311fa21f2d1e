/*
 * Checks how buildTeamRows groups and searches a team, and which faults inviteFaults finds in a
 * draft. The group tests compare only row keys, which carry both the group and the member's id, so
 * they don't depend on translated labels.
 */
import type { StaffMember } from "../staff-rows";
import { inviteFaults, NEW_INVITE } from "./invite-draft";
import { buildTeamRows } from "./team-rows";

/**
 * The defaults make an active colleague; fields come last and so override them.
 */
const person = (id: number, fields: Partial<StaffMember> = {}): StaffMember => ({
  id,
  name: `Person ${id}`,
  role: "RESTAURANT_STAFF",
  status: "ACTIVE",
  pending: false,
  owner: false,
  you: false,
  ...fields,
});

/**
 * The groups are mixed on purpose of order: person 1 is restricted and person 4 suspended, though
 * both have the status SUSPENDED, because only their reasons differ.
 */
const team = {
  total: 5,
  staff: [
    person(1, { status: "SUSPENDED", statusReason: "fraud" }),
    person(2, { role: "RESTAURANT_ADMIN" }),
    person(3, { status: "PENDING", pending: true, email: "Zoë@kitchen.example" }),
    person(4, { status: "SUSPENDED", statusReason: "restaurant_admin" }),
    person(5),
  ],
};
const keys = (search: string, staff = team.staff) =>
  buildTeamRows({ total: staff.length, staff }, search, "en").map(({ key }) => key);

test("the team comes in groups; those who lost access show only when there are any", () => {
  expect(keys("")).toEqual([
    ...["active-heading", "active-2", "active-5"],
    ...["suspended-heading", "suspended-4"],
    ...["restricted-heading", "restricted-1"],
    ...["pending-heading", "pending-3"],
  ]);
  // Without members the active and pending groups keep a heading and a note; the other two vanish.
  expect(keys("", [])).toEqual([
    ...["active-heading", "active-empty"],
    ...["pending-heading", "pending-empty"],
  ]);
  // A team not yet read gives no rows, unlike an empty one.
  expect(buildTeamRows(null, "", "en")).toEqual([]);
});

// " ZOË " is trimmed and lowered before it meets the email. "admin" finds person 2 by role but not
// person 4, whose "restaurant_admin" is a status reason and isn't searched.
test.each([
  { search: " ZOË ", found: ["pending-heading", "pending-3"] },
  { search: "admin", found: ["active-heading", "active-2"] },
  { search: "suspended", found: "suspended-heading suspended-4 restricted-heading restricted-1" },
  { search: "nobody", found: ["search-empty"] },
])("a search for $search shows just what it finds", ({ search, found }) => {
  expect(keys(search)).toEqual(typeof found === "string" ? found.split(" ") : found);
});

test.each([
  { phone: " ", email: "", faults: ["inviteNeedPhone", undefined] },
  { phone: "+44 (0)20-79", email: "a@b", faults: ["inviteInvalidPhone", "inviteInvalidEmail"] },
  { phone: "a@1234567890", email: "a b@c.d", faults: ["inviteInvalidPhone", "inviteInvalidEmail"] },
  { phone: "1234 5678", email: "a@b.c", faults: [undefined, undefined] },
])("an invitation to $phone and $email", ({ phone, email, faults }) => {
  const found = inviteFaults({ ...NEW_INVITE, phone, email });
  // Keeps the last part of each message key, so a key ending in ".inviteNeedPhone" becomes
  // "inviteNeedPhone"; a field without a fault stays undefined.
  expect([found.phone, found.email].map((key) => key?.split(".").at(-1))).toEqual(faults);
});
