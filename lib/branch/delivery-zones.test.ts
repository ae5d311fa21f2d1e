/*
 * Checks the way from a branch record to its delivery rings and back to what the platform stores.
 * Records go through parseBranch first, so the ring cases cover its defaults as well. The
 * remaining cases deal with distances as shown, with the radius after a switch or a custom entry,
 * and with the brand's name.
 */
import type { RestaurantBranch } from "@tamzo/api-client";
import { brandNameFrom, type DeliveryBranch, parseBranch } from "./delivery-branch";
import {
  applyCustomOuter,
  displayDistance,
  parseDeliveryZones,
  radiusAfterToggle,
  zonesFromBranch,
  zonesPayload,
} from "./delivery-zones";

/**
 * The id keeps parseBranch from returning undefined, which makes the cast hold as long as the
 * fields bring no unusable id.
 */
const branch = (fields: object = {}) => parseBranch({ id: 12, ...fields }) as DeliveryBranch;

test("a branch is read whichever way the platform writes it", () => {
  expect(
    parseBranch({
      branchId: "12",
      name: " Canal Street ",
      delivery_radius_km: "6.5",
      avgPrepMinutes: 5,
      currency: " gbp ",
      hoursJson: '{"mon": {}}',
      holidayOverridesJson: "[]",
      storeOpen: "false",
      lat: "north",
    } as unknown as RestaurantBranch),
  ).toMatchObject({
    id: 12,
    name: "Canal Street",
    deliveryRadiusKm: 6.5,
    avgPrepMinutes: 10,
    currency: "GBP",
    hoursJson: { mon: {} },
    holidayOverridesJson: undefined,
    storeOpen: false,
    active: undefined,
    lat: undefined,
  });
  expect(branch({ deliveryRadiusKm: -1 })).toMatchObject({ deliveryRadiusKm: 8 });
  expect(branch()).toMatchObject({ avgPrepMinutes: 15, deliveryFeeBasePence: 0 });
  expect([{ id: 0 }, { id: "x" }, {}].map(parseBranch)).toEqual([undefined, undefined, undefined]);
});

/**
 * Puts each ring on one line, so that a table row shows state, bounds, fee and time together.
 */
const ringsOf = (fields: object) =>
  zonesFromBranch(branch(fields)).map(
    ({ enabled, innerKm, outerKm, feePence, timeMin, timeMax }) =>
      `${enabled ? "on" : "off"} ${innerKm}-${outerKm} km ${feePence} ${timeMin}-${timeMax} min`,
  );
const fees = { deliveryFeeBasePence: 199, deliveryFeePerKmPence: 50 };

// Fees are taken at mid-ring: 199 + 50 × 1.5 = 274 for the core. In miles 1.5 km count as 0.93,
// which gives 246. A radius of 4 km shortens the standard ring, yet its fee is still taken at 4
// km, the middle of 3 and 5. With a radius of 12 the last ring's middle is 8.5 km, so -500 + 850 =
// 350, while the inner fees would fall below zero and stop at 0.
test.each([
  {
    fields: { ...fees, deliveryRadiusKm: 8 },
    rings: ["on 0-3 km 274 15-20 min", "on 3-5 km 399 20-30 min", "on 5-8 km 524 30-45 min"],
  },
  {
    fields: { ...fees, deliveryRadiusKm: 4, distanceUnit: "MI" },
    rings: ["on 0-3 km 246 15-20 min", "on 3-4 km 323 20-30 min", "off 5-8 km 401 30-45 min"],
  },
  {
    fields: { deliveryFeePerKmPence: 100, deliveryFeeBasePence: -500, deliveryRadiusKm: 12 },
    rings: ["on 0-3 km 0 15-20 min", "on 3-5 km 0 20-30 min", "on 5-12 km 350 30-45 min"],
  },
  {
    fields: { deliveryRadiusKm: 3 },
    rings: ["on 0-3 km 0 15-20 min", "off 3-3 km 0 20-30 min", "off 5-8 km 0 30-45 min"],
  },
])("rings follow from $fields", ({ fields, rings }) => {
  expect(ringsOf(fields)).toEqual(rings);
});

test("rings that the platform keeps win, and go back as they came", () => {
  const kept = [
    { key: "core", enabled: false, innerKm: 0, outerKm: 2, feePence: 99, etaMin: 10, etaMax: 20 },
  ];
  // Keys must match exactly, so these three additions are dropped and only the first ring goes
  // back.
  const rings = [...kept, { key: "Core" }, null, "core"];
  expect(
    zonesPayload(zonesFromBranch(branch({ deliveryZonesJson: JSON.stringify(rings) }))),
  ).toEqual(kept);
  // Only the boolean false switches a ring off, and missing times become 15 and 30.
  expect(parseDeliveryZones([{ key: "standard", enabled: "false" }])).toMatchObject([
    { enabled: true, timeMin: 15, timeMax: 30 },
  ]);
  // Undefined rather than an empty list.
  expect(["no list", [], [{ key: "Core" }]].map(parseDeliveryZones)).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

test("distances are read in the branch's unit", () => {
  expect([3, 5, 8, 50].map((km) => displayDistance(km, "MI"))).toEqual([1.9, 3.1, 5, 31.1]);
  // The unit is compared without trimming, so " mi" counts as kilometres here; parseBranch trims
  // it beforehand.
  expect([displayDistance(3, " mi"), displayDistance(-1)]).toEqual([3, 0]);
});

test("a ring takes those further out with it, and never shortens a longer way", () => {
  // The extended ring goes as well, since what is left of the 8 km is the core's 3.
  expect(radiusAfterToggle(8, "standard", false)).toBe(3);
  expect(radiusAfterToggle(3, "standard", true)).toBe(5);
  expect(radiusAfterToggle(12, "standard", true)).toBe(12);
  expect(radiusAfterToggle(12, "extended", false)).toBe(5);
  // What isn't a positive finite number becomes the default of 8; the rest is held between 3 and
  // 50.
  expect([0, Number.NaN, 2, 60].map(applyCustomOuter)).toEqual([8, 8, 3, 50]);
});

test("a restaurant is called what its brand says", () => {
  expect(brandNameFrom({ brandName: " Pepper Harbour " })).toBe("Pepper Harbour");
  // A blank name counts as none, so the next filled one is taken.
  expect(brandNameFrom({ name: " ", displayName: "Pepper Harbour" })).toBe("Pepper Harbour");
  expect(brandNameFrom(undefined)).toBe("");
});
