/*
 * Lists and manages the people who share the caller's tenant, and lets people export or delete
 * their own data. Inviting, suspending, unsuspending and removing others need an admin, which is
 * checked before anything changes. Accounts are edited directly in `world.accounts`, so the next
 * request sees the result, and suspending or removing somebody also revokes their tokens. Accounts
 * leave through `userView`, never as they are stored.
 */
import { text } from "../json.ts";
import { type Call, pageOf, Refusal, type Routes } from "../routes.ts";
import type { Account } from "../world.ts";

const staffRoles = ["RESTAURANT_ADMIN", "RESTAURANT_RECEPTION", "RESTAURANT_STAFF"];

export const staffRoutes: Routes = {
  "GET /api/v1/iam/users": (call) => {
    const status = call.query.get("status")?.toUpperCase();
    const search = call.query.get("search")?.toLowerCase() ?? "";
    const team = colleagues(call);
    // Without a search the text is empty, which every string includes, so only the status filters.
    // Missing fields join as empty text; "ann" finds "Joanne" by name.
    const found = team.filter(
      (user) =>
        (!status || user.status === status) &&
        [user.displayName, user.email, user.phone].join(" ").toLowerCase().includes(search),
    );
    // Counted over the whole team, not over `found`: with three active people and one invited, a
    // list filtered by INVITED still reports both numbers.
    const countsByStatus: Record<string, number> = {};
    for (const user of team) countsByStatus[user.status] = (countsByStatus[user.status] ?? 0) + 1;
    const page = pageOf(found, call.query);
    return { ...page, items: page.items.map(userView), countsByStatus };
  },

  "POST /api/v1/iam/restaurant/staff/invite": (call) => {
    const { world, body, account } = call;
    expectAdmin(call);
    const phone = text(body.phone);
    const role = text(body.role);
    if (!phone) throw new Refusal(400, "Enter a phone number.");
    if (!staffRoles.includes(role)) throw new Refusal(400, "Choose a role for your colleague.");
    // Looks through the accounts of all tenants, so a number in use at another restaurant is
    // refused too.
    if (world.accounts.some((other) => other.phone === phone)) {
      throw new Refusal(409, "This phone number already has an account.");
    }
    // The tenant comes from the admin's own account and not from the body, so an invitation can
    // only add to the admin's own team.
    const invited: Account = {
      id: world.nextNumber(),
      tenantId: account.tenantId,
      role,
      status: "INVITED",
      displayName: text(body.name) || undefined,
      email: text(body.email) || undefined,
      phone,
      createdAt: world.time.iso(),
    };
    world.accounts.push(invited);
    return userView(invited);
  },

  "POST /api/v1/iam/restaurant/staff/{userId}/suspend": (call) => {
    const colleague = otherColleague(call);
    colleague.status = "SUSPENDED";
    colleague.statusReason = "restaurant_admin";
    // The status change alone touches just the account, so tokens given out before are revoked
    // separately.
    call.world.tokens.revoke(colleague.id);
    return userView(colleague);
  },

  "POST /api/v1/iam/restaurant/staff/{userId}/unsuspend": (call) => {
    const colleague = otherColleague(call);
    colleague.status = "ACTIVE";
    colleague.statusReason = undefined;
    return userView(colleague);
  },

  "DELETE /api/v1/iam/restaurant/staff/{userId}": (call) => {
    const colleague = otherColleague(call);
    remove(call, colleague);
    return { id: colleague.id, status: "DELETED" };
  },

  "GET /api/v1/iam/restaurant/staff/me/data-export": ({ world, account, restaurant }) => ({
    exportedAt: world.time.iso(),
    account: userView(account),
    restaurant: restaurant.profile.businessName,
    notificationPreferences: restaurant.preferences,
  }),

  "DELETE /api/v1/iam/restaurant/staff/me/data": (call) => {
    const admins = colleagues(call).filter(({ role }) => role === "RESTAURANT_ADMIN");
    // Stops only the sole admin. With two admins either one may leave, and somebody in another
    // role passes because `admins[0]` is not their account.
    if (admins.length === 1 && admins[0] === call.account) {
      throw new Refusal(409, "You are the last restaurant admin. Make somebody else admin first.");
    }
    remove(call, call.account);
    return { status: "DELETED" };
  },
};

const colleagues = ({ world, account }: Call) =>
  world.accounts.filter(({ tenantId }) => tenantId === account.tenantId);

function expectAdmin({ account }: Call) {
  if (account.role !== "RESTAURANT_ADMIN") {
    throw new Refusal(403, "Only an admin can change the team.");
  }
}

function otherColleague(call: Call) {
  expectAdmin(call);
  // Searching among colleagues only makes the id of somebody at another restaurant look like an
  // unknown one.
  const colleague = colleagues(call).find(({ id }) => String(id) === call.params.userId);
  if (!colleague) throw new Refusal(404, "This person is not in your team.");
  // Compares objects and not ids, so `call.account` has to be the very object held in
  // `world.accounts`.
  if (colleague === call.account) throw new Refusal(409, "You can't change your own access.");
  return colleague;
}

function remove({ world }: Call, account: Account) {
  // The account must still be in the list: for a missing one `indexOf` gives -1, and `splice`
  // would then take out the last account.
  world.accounts.splice(world.accounts.indexOf(account), 1);
  world.tokens.revoke(account.id);
}

/**
 * Lists the fields by name, so a field added to `Account` stays inside until it is added here.
 * `invitationPending` is derived from the status and not stored.
 */
const userView = (account: Account) => ({
  id: account.id,
  tenantId: account.tenantId,
  displayName: account.displayName,
  email: account.email,
  phone: account.phone,
  role: account.role,
  status: account.status,
  statusReason: account.statusReason,
  invitationPending: account.status === "INVITED",
  createdAt: account.createdAt,
});
