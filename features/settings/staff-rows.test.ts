/*
 * Covers the team list from the platform's answer down to the text on screen. One test runs
 * loadTeam against a test platform with a session and then without one. The others call the pure
 * helpers directly with small tables, so each row there states one rule about who the reader is,
 * what counts as pending, or how names, roles, ages and phone numbers are read.
 */
import type { IamUser } from "@tamzo/api-client";
import { appOnPlatform } from "@/dev/test/app-on-platform";
import { useSessionStore } from "@/lib/account/session";
import { i18n } from "@/lib/i18n";
import {
  inviteApiRole,
  invitedWhen,
  loadTeam,
  looksLikePhone,
  mapRoleKey,
  mapStaff,
  staffInitials,
  staffLabel,
} from "./staff-rows";

/**
 * The cast lets a test give only the fields that matter to it; the id is there because mapStaff
 * drops users without one.
 */
const user = (changes: Partial<IamUser>) => ({ id: 1, ...changes }) as IamUser;

test("the team shows who is invited, who owns and who reads the list", async () => {
  await appOnPlatform("staff");
  const { staff, total } = await loadTeam();
  expect(total).toBe(6);
  expect(staff.find(({ you }) => you)?.name).toBe("Ben Achterberg");
  expect(staff.filter(({ owner }) => owner).map(({ name }) => name)).toEqual(["Leyla Osborne"]);
  expect(staff.filter(({ pending }) => pending)).toHaveLength(1);

  // Without a session loadTeam throws before it asks the platform for users.
  useSessionStore.setState({ session: null });
  await expect(loadTeam()).rejects.toMatchObject({ message: "Not signed in", statusCode: 401 });
});

test("a session without a user id is found by its phone, or as the only owner", () => {
  const owner = user({ id: 1, role: "restaurant_admin", phone: "+44 20 7946 0001" });
  const second = user({ id: 2, role: "SELLER_ADMIN" });
  // The blank user id counts as none, so the phone and the only-owner rule decide. The role
  // defaults to an owner's because that rule also needs the reader to be one.
  const you = (users: IamUser[], phone?: string, role = "RESTAURANT_ADMIN") =>
    mapStaff(users, " ", phone, role)
      .filter((row) => row.you)
      .map(({ id }) => id);
  // Two owners are listed, but the phone settles it: both spellings come down to 442079460001.
  expect(you([owner, second], "+442079460001")).toEqual([1]);
  expect(you([owner, user({ id: 3 })])).toEqual([1]);
  expect(you([owner, second])).toEqual([]);
  // Someone who left still counts: the last owner can't be told from them.
  expect(you([owner, { ...second, status: "deleted" }])).toEqual([]);
  expect(you([owner], undefined, "RESTAURANT_STAFF")).toEqual([]);
});

// An open invitation counts only while the status is ACTIVE; INVITED is enough by itself, in
// either case.
test.each([
  { status: "ACTIVE", invitationPending: true, pending: true },
  { status: "invited", invitationPending: false, pending: true },
  { status: "SUSPENDED", invitationPending: true, pending: false },
])("$status with an open invitation $invitationPending is pending: $pending", (row) => {
  expect(mapStaff([user(row)], 1, undefined, undefined)[0]?.pending).toBe(row.pending);
});

// A blank name falls to the part of the email before the @, and an empty part there falls to the
// phone. Initials skip anything but plain letters and digits, so "Ümit" gives M.
test.each([
  { person: { displayName: " ", email: "maria@x.example" }, label: "maria", initial: "M" },
  { person: { email: "@x.example", phone: "020 7946 0018" }, label: "••• 0018", initial: "0" },
  { person: { phone: " 123 " }, label: "123", initial: "1" },
  { person: {}, label: "Staff", initial: "S" },
  { person: { displayName: "Ümit" }, label: "Ümit", initial: "M" },
  { person: { displayName: "李" }, label: "李", initial: "?" },
])("$person is shown as $label", ({ person, label, initial }) => {
  expect(staffLabel(person)).toBe(label);
  expect(staffInitials(label)).toBe(initial);
});

// The app's own key "owner" must match exactly, so "Owner" ends as staffRole, while platform roles
// match in any case.
test.each([
  { role: "owner", key: "owner", invited: "RESTAURANT_ADMIN" },
  { role: "Owner", key: "staffRole", invited: "RESTAURANT_STAFF" },
  { role: "platform_admin", key: "owner", invited: "RESTAURANT_ADMIN" },
  { role: "restaurant_reception", key: "reception", invited: "RESTAURANT_RECEPTION" },
  { role: undefined, key: "staffRole", invited: "RESTAURANT_STAFF" },
])("the role $role is $key", ({ role, key, invited }) => {
  expect(mapRoleKey(role)).toBe(key);
  expect(inviteApiRole(role)).toBe(invited);
});

// 11 hours are 0.46 days and round to 0; 13 hours round to 1 and 60 hours, 2.5 days, to 3. A date
// ahead of the clock counts as 0 days.
test("an invitation's age is told in days, from half a day on", () => {
  const ago = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();
  const when = (createdAt?: string) => invitedWhen(createdAt, "en", i18n.t);
  expect([ago(11), ago(13), ago(60), ago(-5), "soon"].map(when)).toEqual([
    "1h ago",
    "1 day ago",
    "3 days ago",
    "1h ago",
    "",
  ]);
  expect(when()).toBe("0 days ago");
});

// The first text holds nine digits, the second seven; the third has eight, but its @ rules it out.
test("eight digits make a phone number", () => {
  expect(["+44 7700 900", "1234567", "12345678@x.example"].map(looksLikePhone)).toEqual([
    true,
    false,
    false,
  ]);
});
