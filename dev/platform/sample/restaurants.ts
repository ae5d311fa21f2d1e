/*
 * Builds the three sample restaurants, from an empty shell to a full one. Each starts as a bare
 * record; two of them then get branches, hours and a menu, next their orders if wanted, and last
 * the back office, which reads those orders. The third stays nearly empty. The opening hours are
 * worked out once and kept in two forms, a list for the restaurant and a JSON shape for profile
 * and branches.
 */
import { zonedDayAndHour } from "../life/sales.ts";
import type { Branch, Restaurant, World } from "../world.ts";
import { sampleBranches, sampleTenants } from "./accounts.ts";
import { fillBackOffice } from "./back-office.ts";
import { atticMenu, harbourMenu } from "./dishes.ts";
import { sampleMenu } from "./menu.ts";
import { fillHistory, fillQueue } from "./orders.ts";

const TIME_ZONE = "Europe/London";

/**
 * The position is the weekday number that getUTCDay returns, with Sunday as 0, so the order must
 * not change.
 */
const days = ["sun", "mon", "tue", "wed", "thu", "fri", "sat"];

/**
 * Monday with a break, late weekends that run past midnight. Whoever starts with full kitchens may
 * do so at any hour: then today and tomorrow are open day and night, or orders would pour into a
 * closed restaurant.
 */
function openingHours(world: World, isBusy: boolean) {
  // The date is taken in London first: at 23:30 UTC on a Friday in July it is already Saturday
  // there.
  const today = new Date(zonedDayAndHour(world.time.iso(), TIME_ZONE).day).getUTCDay();
  return days.map((_, dayOfWeek) => {
    // Adding 7 before the remainder wraps the week. If today is Saturday, 6, then Sunday gives (0
    // - 6 + 7) % 7 = 1 and counts as tomorrow, while Friday gives 6 and keeps its normal hours.
    if (isBusy && (dayOfWeek - today + 7) % 7 < 2) {
      return { dayOfWeek, openTime: "00:00", closeTime: "23:59", closed: false, extraRanges: [] };
    }
    // Friday and Saturday close at 01:00, a time before the opening hour, which means the
    // following morning.
    const late = dayOfWeek === 5 || dayOfWeek === 6;
    return {
      dayOfWeek,
      openTime: "11:00",
      closeTime: dayOfWeek === 1 ? "15:00" : late ? "01:00" : "23:00",
      closed: false,
      extraRanges: dayOfWeek === 1 ? [{ openTime: "17:00", closeTime: "23:00" }] : [],
    };
  });
}

/** The same week as a branch record keeps it. */
const asHoursJson = (week: ReturnType<typeof openingHours>) =>
  Object.fromEntries(
    week.map(({ dayOfWeek, openTime, closeTime, closed, extraRanges }) => [
      days[dayOfWeek],
      {
        open: openTime,
        close: closeTime,
        closed,
        ...(extraRanges.length > 0 && {
          extra: extraRanges.map((range) => ({ open: range.openTime, close: range.closeTime })),
        }),
      },
    ]),
  );

/**
 * The given fields are spread last and so win over the defaults. A branch that passes no
 * coordinates sits at the default spot, and one without hours has null.
 */
function branch(id: number, name: string, fields: Partial<Branch> = {}): Branch {
  return {
    id,
    name,
    cityCode: "LON",
    lat: 51.5048,
    lng: -0.0213,
    hoursJson: null,
    holidayOverridesJson: { holidays: [] },
    deliveryRadiusKm: 5,
    minOrderPence: 1000,
    deliveryFeeBasePence: 199,
    deliveryFeePerKmPence: 60,
    avgPrepMinutes: 25,
    storeOpen: true,
    pausedUntil: null,
    pauseKind: null,
    currency: "GBP",
    distanceUnit: "mi",
    active: true,
    autoPauseKitchen: true,
    ...fields,
  };
}

/**
 * Each call makes new lists and a new menu, so the restaurants can be filled in place without
 * touching one another.
 */
function bare(tenantId: string, businessName: string, hotline: string): Restaurant {
  return {
    tenantId,
    currency: "GBP",
    timeZone: TIME_ZONE,
    profile: { tenantId, businessName, hotline, storeOpen: true, autoAcceptOrders: false },
    brand: { name: businessName, cuisineTags: [], halal: false },
    branches: [],
    hours: [],
    holidays: [],
    menu: { sections: [], items: [], groups: [], overrides: new Map() },
    orders: [],
    jobs: [],
    reviews: [],
    notices: [],
    statements: [],
    payoutAccount: null,
    promotions: [],
    preferences: { orders: true, offers: true, reminders: true, payouts: true, reviews: true },
    devices: [],
    tickets: [],
    chats: [],
  };
}

export function sampleRestaurants(world: World, withOrders: boolean): Restaurant[] {
  const week = openingHours(world, withOrders);
  // Made from the same week as the list, so profile, branches and restaurant agree on the hours.
  const hoursJson = asHoursJson(week);

  const harbour = bare(sampleTenants.restaurant, "Pepper Harbour", "+44 20 7946 0102");
  harbour.profile.hoursJson = hoursJson;
  // Replaces the whole brand that bare made, so the name has to be given again.
  harbour.brand = {
    name: "Pepper Harbour",
    description: "Charcoal grill by the water: skewers, wraps and bowls.",
    cuisineTags: ["grill", "eastern mediterranean", "halal"],
    halal: true,
    contractAcceptedAt: world.time.iso(-200 * 86_400_000),
    onboardingCompletedAt: world.time.iso(-199 * 86_400_000),
  };
  // The order counts: fillHistory sends about 30% of orders to the last branch and the rest to the
  // first.
  harbour.branches = [
    branch(sampleBranches.canalStreet, "Canal Street", {
      hoursJson,
      addressLine1: "14 Canal Street",
      postcode: "E14 0LN",
    }),
    branch(sampleBranches.millRoad, "Mill Road", {
      hoursJson,
      addressLine1: "201 Mill Road",
      addressLine2: "Unit 4, The Arches",
      postcode: "E1 0XD",
      lat: 51.5161,
      lng: -0.0602,
      avgPrepMinutes: 15,
    }),
  ];
  harbour.hours = week;
  // Nine days ahead, so it can't fall on the two days that are open round the clock.
  harbour.holidays = [{ date: holidayAhead(world), label: "Staff party", closed: true }];
  harbour.menu = sampleMenu(world, harbour.currency, harbourMenu);

  const attic = bare(sampleTenants.neighbour, "Noodle Attic", "+44 20 7946 0131");
  attic.profile.hoursJson = hoursJson;
  attic.brand.onboardingCompletedAt = world.time.iso(-40 * 86_400_000);
  attic.branches = [
    branch(sampleBranches.noodleAttic, "Signal Street", {
      hoursJson,
      addressLine1: "60 Signal Street",
      postcode: "E1 0XD",
    }),
  ];
  attic.hours = week;
  attic.menu = sampleMenu(world, attic.currency, atticMenu);

  // Hours, menu and payout account stay as bare left them, and no onboarding date is set.
  const newcomer = bare(sampleTenants.newcomer, "Plum Yard", "");
  newcomer.profile.storeOpen = false;
  newcomer.branches = [
    branch(sampleBranches.plumYard, "Plum Yard", {
      addressLine1: "",
      postcode: "",
      storeOpen: false,
    }),
  ];

  // Branches and menus are in place by now; fillHistory reads the branches to spread its orders.
  if (withOrders) {
    fillHistory(world, harbour, 6);
    fillQueue(world, harbour);
    fillHistory(world, attic, 4);
  }
  // Runs without orders too, and must follow them when there are any, since reviews and payouts
  // are drawn from them. The newcomer is left out.
  for (const restaurant of [harbour, attic]) fillBackOffice(world, restaurant);
  return [harbour, attic, newcomer];
}

/**
 * The first ten characters of an ISO time are its date in UTC. As a const below its user, it is
 * ready only once the module has loaded, so sampleRestaurants can't be called during loading.
 */
const holidayAhead = (world: World) => world.time.iso(9 * 86_400_000).slice(0, 10);
