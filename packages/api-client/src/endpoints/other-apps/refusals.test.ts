/*
 * Tests the client's edges across many endpoints: input refused before a request, deletions
 * without a content type, and a 404 turned into an empty result. Each table row holds a name and a
 * call, so one test body covers several endpoints. A fake client supplies the answers and records
 * what was sent.
 */
import { type Call, sendCall } from "../../../test/call-table";
import { exampleClient, json } from "../../../test/example-client";

afterEach(() => jest.restoreAllMocks());

// A blank such as " " must be refused just like an empty text. The cast to never gets a text past
// the compiler, since the check has to hold at run time too.
test.each<[string, Call, unknown]>([
  [
    "a listing without a currency",
    (api) => api.updateListing({ listingId: "L1", currency: "" }),
    { message: "Currency is required" },
  ],
  [
    "a branch's public menu without a time zone",
    (api) => api.getPublicMenuForBranch(12, "bistro", " "),
    { message: "Restaurant timezone is required before loading its menu.", status: 422 },
  ],
  [
    "a new listing without a currency",
    (api) => api.createListing({ listingId: "L1", currency: " " }),
    { message: "Currency is required" },
  ],
  [
    "a loyalty balance without a currency",
    (api) => api.getLoyaltyMe(""),
    { message: "Currency is required" },
  ],
  [
    "a place with one letter",
    (api) => api.geocodeDiscoveryLocation({ query: " a " }),
    { message: "Location query must be between 2 and 256 characters.", status: 422 },
  ],
  [
    "a position as texts",
    (api) => api.reverseGeocodeDiscoveryLocation({ lat: "51" as never, lng: 0 }),
    { message: "Valid latitude and longitude are required.", status: 422 },
  ],
  [
    "a courier without a vehicle",
    (api) => api.submitCourierApplication({ fullName: "Bo", phone: "+44", vehicleType: " " }),
    { message: "vehicleType is required" },
  ],
  [
    "a checkout past the cart",
    (api) => api.checkout(),
    { status: 410, serverMessage: "LEGACY_CHECKOUT_GONE" },
  ],
])("%s is refused before anything is sent", async (_, call, failure) => {
  // This client would answer any request with success, so a rejection can only come from the
  // client's own checks; the empty list then proves that nothing went out.
  const { client, sent } = exampleClient(() => json({}));
  await expect(call(client)).rejects.toMatchObject(failure as object);
  expect(sent).toEqual([]);
});

test("blank text suggests nothing and asks nobody", async () => {
  const { client, sent } = exampleClient(() => json({}));
  // Unlike the refusals above, blank text here resolves to an empty list, so a search box needn't
  // handle an error.
  expect(await client.searchAutocomplete("   ")).toEqual([]);
  expect(sent).toEqual([]);
});

test.each<[string, Call]>([
  ["a canned response", (api) => api.deleteCannedResponse(5)],
  ["a category", (api) => api.deleteCategory(5)],
  ["an address", (api) => api.deleteAddress(5)],
  ["a line of the cart", (api) => api.removeFromCart({ sku: "TEA", sellerTenantId: "bistro" })],
  ["a cart", (api) => api.clearCart()],
])("%s is deleted without a content type", async (_, call) => {
  const { headers } = await sendCall(call);
  expect(headers).toMatchObject({ Accept: "application/json" });
  expect(headers).not.toHaveProperty("Content-Type");
});

test.each<[string, Call, undefined | null]>([
  ["a listing", (api) => api.getListing("L1"), undefined],
  ["a listing by its SKU", (api) => api.findListingBySku("TEA"), null],
  ["a picture", (api) => api.getMediaAsset("a1"), null],
  ["an application", (api) => api.getMyCourierApplication(), null],
])("%s that isn't there is none, and any other failure stays one", async (_, call, none) => {
  // The first call takes the 404 and the second the 409, so a method that swallowed every failure
  // would fail here. toBe also keeps undefined and null apart: getListing gives the former, the
  // others null.
  const answers = [json({}, 404), json({}, 409)];
  const { client } = exampleClient(() => answers.shift() as Response);
  expect(await call(client)).toBe(none);
  await expect(call(client)).rejects.toMatchObject({ status: 409 });
});
