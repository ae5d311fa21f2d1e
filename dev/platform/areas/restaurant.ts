/*
 * Serves and changes what a restaurant says about itself: profile, brand, branches, opening hours
 * and holidays. Handlers that check the body do so before they write, so a refused request leaves
 * the data as they were, and then they change the stored objects directly. Whether the restaurant
 * is open is kept both on the branch and on the profile; the service-state route and the timer of
 * a pause write to both.
 */
import type { JsonObject } from "@tamzo/api-client";
import { asRows, asWritten, change, text } from "../json.ts";
import { type Call, Refusal, type Routes } from "../routes.ts";
import type { Branch } from "../world.ts";

const MINUTE = 60_000;

export const restaurantRoutes: Routes = {
  "GET /api/v1/merchant/profile": ({ restaurant }) => restaurant.profile,

  "PUT /api/v1/merchant/profile": ({ restaurant, body }) => {
    if (text(body.businessName) === "") throw new Refusal(400, "Enter the restaurant's name.");
    // Names the fields a request may change; a new editable field has to be added to this list.
    change(restaurant.profile, body, [
      "businessName",
      "hotline",
      "storeOpen",
      "autoAcceptOrders",
      "hoursJson",
    ]);
    return restaurant.profile;
  },

  "GET /api/v1/restaurant/brand": ({ restaurant }) => restaurant.brand,

  "PUT /api/v1/restaurant/brand": ({ restaurant, body }) => {
    if (text(body.name) === "") throw new Refusal(400, "Enter the restaurant's name.");
    change(restaurant.brand, body, [
      "name",
      "description",
      "logoUrl",
      "coverUrl",
      "cuisineTags",
      "halal",
    ]);
    return restaurant.brand;
  },

  "PATCH /api/v1/restaurant/brand/ops": ({ world, restaurant, body }) => {
    const { brand } = restaurant;
    // `??=` keeps the first moment: sending `true` again does not move it, and `false` does not
    // clear it.
    if (body.onboardingCompleted === true) brand.onboardingCompletedAt ??= world.time.iso();
    if (body.contractAccepted === true) brand.contractAcceptedAt ??= world.time.iso();
    return brand;
  },

  "GET /api/v1/restaurant/branches": ({ restaurant }) =>
    restaurant.branches.map((branch) => ({
      ...branch,
      hoursJson: asWritten(branch.hoursJson),
      holidayOverridesJson: asWritten(branch.holidayOverridesJson),
    })),

  "PUT /api/v1/restaurant/branches/{branchId}": (call) => {
    const branch = branchOf(call);
    const { body } = call;
    if (text(body.cityCode) === "" || text(body.addressLine1) === "") {
      throw new Refusal(400, "Add the branch's city and street address.");
    }
    change(branch, body, [
      "cityCode",
      "name",
      "addressLine1",
      "addressLine2",
      "postcode",
      "lat",
      "lng",
      "hoursJson",
      "holidayOverridesJson",
      "deliveryRadiusKm",
      "minOrderPence",
      "deliveryFeeBasePence",
      "deliveryFeePerKmPence",
      "avgPrepMinutes",
      "storeOpen",
      "active",
    ]);
    // Clearing the pause also disarms its timer, which acts only while `pausedUntil` is still the
    // time it set.
    if (branch.storeOpen) endPause(branch);
    return branch;
  },

  "PATCH /api/v1/restaurant/branches/{branchId}/service-state": (call) => {
    const branch = branchOf(call);
    const { storeOpen, pauseMinutes, pauseKind } = call.body;
    if (typeof storeOpen !== "boolean") throw new Refusal(400, "Say whether the branch is open.");
    // Written as a negated `>=` so that text which is no number is refused too: it becomes `NaN`,
    // and `NaN < 1` would be false.
    if (pauseMinutes !== undefined && !(Number(pauseMinutes) >= 1)) {
      throw new Refusal(400, "A pause lasts at least a minute.");
    }
    branch.storeOpen = storeOpen;
    // A restaurant is open as soon as one of its branches is, and closed with its only one.
    const { branches, profile } = call.restaurant;
    if (storeOpen || branches.length === 1) profile.storeOpen = storeOpen;
    // Any earlier pause goes first, so a branch closed without minutes stays closed until somebody
    // opens it. Minutes sent along with `storeOpen: true` are checked but start no pause.
    endPause(branch);
    if (!storeOpen && pauseMinutes !== undefined) {
      pause(call, branch, Number(pauseMinutes), text(pauseKind) || "manual");
    }
    return branch;
  },

  "PATCH /api/v1/restaurant/branches/{branchId}/ops": (call) => {
    const branch = branchOf(call);
    change(branch, call.body, ["deliveryZones", "autoPauseKitchen", "printerPrefs"]);
    return branch;
  },

  "GET /api/v1/catalog/menu/hours": ({ restaurant }) => restaurant.hours.map(withSeconds),

  "PUT /api/v1/catalog/menu/hours": ({ restaurant, list }) => {
    // Every row is checked before the list replaces the old one as a whole. An empty list passes
    // and clears the opening hours.
    const days = list.map(({ dayOfWeek }) => Number(dayOfWeek));
    if (!days.every((day) => Number.isInteger(day) && day >= 0 && day <= 6)) {
      throw new Refusal(400, "Opening hours need a weekday for every row.");
    }
    restaurant.hours = list;
    return restaurant.hours.map(withSeconds);
  },

  "GET /api/v1/catalog/menu/hours/holidays": ({ restaurant }) => restaurant.holidays,

  "PUT /api/v1/catalog/menu/hours/holidays": ({ restaurant, list }) => {
    if (!list.every(({ date }) => /^\d{4}-\d\d-\d\d$/.test(text(date)))) {
      throw new Refusal(400, "A holiday needs a date.");
    }
    // This too replaces the whole list, so holidays that the request leaves out are gone.
    restaurant.holidays = list;
    return restaurant.holidays;
  },
};

/** The platform keeps opening hours to the second. */
function withSeconds(range: JsonObject): JsonObject {
  // Cuts to hours and minutes and adds the seconds: "09:30" and "09:30:15" both become "09:30:00".
  // An empty time stays empty instead of turning into ":00".
  const clock = (time: unknown) => text(time) && `${text(time).slice(0, 5)}:00`;
  const { openTime, closeTime, extraRanges } = range;
  // Returns a copy, so the stored row stays as it was sent. Extra ranges go through the same
  // function, and the key is left out where the row has none.
  return {
    ...range,
    openTime: clock(openTime),
    closeTime: clock(closeTime),
    ...(extraRanges && { extraRanges: asRows(extraRanges).map(withSeconds) }),
  };
}

function branchOf({ restaurant, params }: Call) {
  // Path parameters are text, hence the `String`. The search covers this restaurant's branches
  // only, so the id of another restaurant's branch ends in a 404 as well.
  const branch = restaurant.branches.find(({ id }) => String(id) === params.branchId);
  if (!branch) throw new Refusal(404, "There is no such branch.");
  return branch;
}

function endPause(branch: Branch) {
  branch.pausedUntil = null;
  branch.pauseKind = null;
}

/** A pause ends by itself, unless it was changed meanwhile. */
function pause({ world, restaurant }: Call, branch: Branch, minutes: number, kind: string) {
  // This time doubles as the mark of this one pause. If 10 minutes are replaced by 30, the first
  // timer finds a different `pausedUntil` and leaves the branch closed; the second one opens it.
  const until = world.time.iso(minutes * MINUTE);
  branch.pausedUntil = until;
  branch.pauseKind = kind;
  world.time.after(minutes * MINUTE, () => {
    if (branch.pausedUntil !== until) return;
    branch.storeOpen = true;
    restaurant.profile.storeOpen = true;
    endPause(branch);
  });
}
