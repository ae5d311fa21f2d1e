/*
 * Pins down which of the competing fields supplies a customer's name, address and phone. Each
 * table row names the expected source, then gives the fields of a bare order and the result,
 * undefined where nothing usable is found.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { customerAddress, customerName, customerPhone } from "./customer";

const order = (fields: Partial<RestaurantOrder>): RestaurantOrder => ({
  orderNumber: "TZ-1",
  ...fields,
});

// The order's own name is kept even if it mentions another platform; only a name from the tracking
// is turned down for that. In the last row the refused "UberEats" ends the search, so "Bo" is not
// reached.
test.each<[string, Partial<RestaurantOrder>, string | undefined]>([
  ["the order's own", { buyerDisplayName: " Uber Eats Partner " }, "Uber Eats Partner"],
  ["the metadata's", { metadata: { firstName: "Ana", familyName: "Lee" } }, "Ana Lee"],
  ["a first name", { metadata: { givenName: "Ana" } }, "Ana"],
  ["no last name alone", { metadata: { lastName: "Lee" } }, undefined],
  [
    "the first nested record's",
    { metadata: { customer: { name: "Bo" }, dropoffAddress: { name: "Cy" } } },
    "Bo",
  ],
  ["not the tracking's own name", { deliveryTracking: { name: "Courier Co" } }, undefined],
  [
    "the tracking's drop-off before its delivery address",
    { deliveryStatus: { deliveryAddress: { name: "Cy" }, dropoffAddress: { name: "Bo" } } },
    "Bo",
  ],
  [
    "no other platform's",
    { deliveryTracking: { dropoffName: "UberEats", dropoffAddress: { name: "Bo" } } },
    undefined,
  ],
])("the customer's name is %s", (_source, fields, name) => {
  expect(customerName(order(fields))).toBe(name);
});

// "Leave  Door" is recognised as a drop-off choice despite its capitals and double space. The
// numeric postcode is passed over for the text under postalCode. "meet_door" uses up the
// metadata's turn: "2 Low St" behind it is not tried, and the tracking's address follows.
test.each<[string, Partial<RestaurantOrder>, string | undefined]>([
  ["the order's own", { deliveryAddressLine: " 1 High St " }, "1 High St"],
  [
    "the metadata's when the order holds a drop-off choice",
    {
      deliveryAddressLine: "Leave  Door",
      metadata: { deliveryAddress: { street: "1 High St", postcode: 7, postalCode: "AB1 2CD" } },
    },
    "1 High St, AB1 2CD",
  ],
  [
    "the tracking's when the metadata's first one is a drop-off choice",
    {
      metadata: { deliveryAddress: "meet_door", dropoffAddress: "2 Low St" },
      deliveryTracking: { dropoffAddressLine: "3 Mid St" },
    },
    "3 Mid St",
  ],
  ["unknown", { metadata: { deliveryAddress: {} } }, undefined],
])("the customer's address is %s", (_source, fields, address) => {
  expect(customerAddress(order(fields))).toBe(address);
});

test("the customer's phone is the first one known", () => {
  const deliveryTracking = { phone: "3" };
  expect(customerPhone(order({ buyerPhone: " 1 ", metadata: { msisdn: "2" } }))).toBe("1");
  // A blank phone counts as missing, and so does the number 2 in the next case, since only texts
  // are read.
  expect(customerPhone(order({ buyerPhone: " ", metadata: { msisdn: "2" } }))).toBe("2");
  expect(customerPhone(order({ metadata: { phone: 2 }, deliveryTracking }))).toBe("3");
});
