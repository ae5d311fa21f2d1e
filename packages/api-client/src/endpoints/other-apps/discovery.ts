/*
 * Builds the requests by which a visitor finds cities, restaurants, dishes and menus, and turns
 * typed or measured locations into places. Each method shapes its arguments into a path, query or
 * body and passes it to the shared client with the anonymous flag set. Answers go back untouched,
 * except that cuisine counts are mapped and filtered. An optional position passes through
 * wholePosition in the home and dish searches, while both geocoding calls and the branch menu
 * check their input first and reject with a 422 before anything is sent.
 */
import { StoreApiError } from "../../errors";
import { apiPath, withQuery } from "../../http/api-path";
import type { StoreHttp } from "../../http/store-http";
import { asJsonObject } from "../../json";
import { asListOf } from "../../records/values";
import { pick } from "../pick";
import { mapCuisineCount } from "./records/listing";

export type Position = { lat: number; lng: number };

/** What buyers narrow their search for restaurants by. Amounts are in minor units. */
type RestaurantWishes = {
  cuisine?: string;
  dietary?: string;
  allergens?: string;
  halal?: boolean;
  sort?: string;
  minRating?: number;
  maxDeliveryFeePence?: number;
  maxEtaMinutes?: number;
  priceBand?: string | number;
};

/**
 * The position is required here, whereas the home page and the dish search accept none or half of
 * one.
 */
export type NearbySearch = Position &
  RestaurantWishes & { limit?: number; cityCode?: string; radiusKm?: number; query?: string };

export type HomeDiscoveryOptions = Partial<Position> &
  RestaurantWishes & {
    restaurantsLimit?: number;
    dishesLimit?: number;
    spotlightsLimit?: number;
  };

export type DishSearch = Partial<Position> & {
  q?: string;
  limit?: number;
  cityCode?: string;
  tenantId?: string;
  dietary?: string;
  allergens?: string;
};

export type LocationSearch = {
  query: string;
  countryCode?: string;
  addressSchema?: string;
  locale?: string;
};

export type ExpansionInterest = Partial<Position> & {
  email?: string;
  phone?: string;
  postcode?: string;
  label?: string;
  source?: string;
};

/** Whoever looks for a restaurant need not be anybody yet. */
const anonymous = { anonymous: true };

export function discoveryEndpoints(http: StoreHttp) {
  return {
    // The caller's query travels under the name q. A limit of 0 is passed on as 0, because the
    // fallback of 40 replaces only null and undefined.
    searchNearbyBranches: (search: NearbySearch) => {
      const { lat, lng, limit, cityCode, radiusKm, halal, cuisine, query, sort } = search;
      const path = withQuery("/api/v1/search/nearby", {
        lat,
        lng,
        limit: limit ?? 40,
        cityCode,
        radiusKm,
        halal,
        cuisine,
        q: query,
        sort,
        ...pick(search, "minRating", "maxDeliveryFeePence", "maxEtaMinutes", "priceBand"),
        ...pick(search, "dietary", "allergens"),
      });
      return http.get(path, anonymous);
    },
    listSearchCuisines: async ({ lat, lng }: Position) => {
      const answer = await http.get(withQuery("/api/v1/search/cuisines", { lat, lng }), anonymous);
      // An answer that is no object, or holds no list of cuisines, gives an empty array, so
      // callers can loop over the result without a check.
      const cuisines = asListOf(asJsonObject(answer)?.cuisines, mapCuisineCount) ?? [];
      return cuisines.filter(({ tag }) => tag);
    },
    // Works with no options at all: the limits are then 12 restaurants, 12 dishes and 8
    // spotlights. With only lat given, neither coordinate is sent.
    getHomeDiscovery: (options: HomeDiscoveryOptions = {}) => {
      const path = withQuery("/api/v1/search/home", {
        restaurantsLimit: options.restaurantsLimit ?? 12,
        dishesLimit: options.dishesLimit ?? 12,
        spotlightsLimit: options.spotlightsLimit ?? 8,
        ...wholePosition(options),
        ...pick(options, "cuisine", "dietary", "halal", "sort", "minRating"),
        ...pick(options, "maxDeliveryFeePence", "maxEtaMinutes", "priceBand", "allergens"),
      });
      return http.get(path, anonymous);
    },
    resolveRestaurantAvailability: ({ tenantId, lat, lng }: Position & { tenantId: string }) =>
      http.get(withQuery("/api/v1/search/availability", { tenantId, lat, lng }), anonymous),
    // The limit falls back to 20. A position is optional and is sent only when both coordinates
    // are there.
    searchDishes: (search: DishSearch) => {
      const path = withQuery(
        "/api/v1/search/dishes",
        {
          q: search.q ?? "",
          limit: search.limit ?? 20,
          ...pick(search, "cityCode", "tenantId", "dietary", "allergens"),
          ...wholePosition(search),
        },
        "q",
      );
      return http.get(path, anonymous);
    },

    getRestaurantBySlug: (slug: string) =>
      http.get(apiPath`/api/v1/restaurant/discovery/brands/${slug}`, anonymous),
    getRestaurantByTenant: (tenantId: string) =>
      http.get(apiPath`/api/v1/restaurant/discovery/brands/by-tenant/${tenantId}`, anonymous),
    // A timezone of blanks trims to nothing and must fall back to UTC too, which is why this uses
    // || and not ??.
    getPublicMenu: (tenantId: string, timezone?: string) =>
      http.get(apiPath`/api/v1/catalog/menu/${tenantId}?timezone=${timezone?.trim() || "UTC"}`, {
        tenantId,
        anonymous: true,
      }),
    // Has no UTC fallback, unlike getPublicMenu: a missing or blank timezone is refused. Being
    // async, it reports that as a rejected promise and not as a synchronous throw.
    getPublicMenuForBranch: async (branchId: number, tenantId: string, timezone?: string) => {
      const zone = timezone?.trim();
      if (!zone) {
        throw new StoreApiError("Restaurant timezone is required before loading its menu.", 422);
      }
      const path = apiPath`/api/v1/catalog/menu/branches/${branchId}`;
      return http.get(withQuery(path, { tenantId, timezone: zone }), { tenantId, anonymous: true });
    },
    listActiveCities: () => http.get("/api/v1/restaurant/discovery/cities", anonymous),
    getDiscoveryServiceability: ({ lat, lng }: Position) =>
      http.get(withQuery("/api/v1/restaurant/discovery/serviceability", { lat, lng }), anonymous),
    geocodeDiscoveryLocation: async (search: LocationSearch) => {
      // The type requires a query, but the optional chaining also covers callers that pass none;
      // they end in the 422 below and not in a TypeError.
      const query = search.query?.trim() ?? "";
      // Length is measured after trimming, so " a " counts as 1 and is refused, while exactly 2
      // and exactly 256 characters pass.
      if (query.length < 2 || query.length > 256) {
        throw new StoreApiError("Location query must be between 2 and 256 characters.", 422);
      }
      const choices = pick(search, "countryCode", "addressSchema", "locale");
      const path = withQuery("/api/v1/restaurant/discovery/geocode", { query, ...choices });
      return http.get(path, anonymous);
    },
    reverseGeocodeDiscoveryLocation: async (place: Position & { locale?: string }) => {
      const { lat, lng, locale } = place;
      // The bounds are inclusive: latitude 90 and longitude 180 pass, latitude 90.1 does not.
      if (!isWithin(lat, 90) || !isWithin(lng, 180)) {
        throw new StoreApiError("Valid latitude and longitude are required.", 422);
      }
      const path = withQuery("/api/v1/restaurant/discovery/reverse-geocode", { lat, lng, locale });
      return http.get(path, anonymous);
    },
    submitExpansionInterest: (interest: ExpansionInterest) => {
      // Copies named fields only, so other properties on the object stay out of the body. The
      // coordinates are picked singly here and do not go through wholePosition.
      const body = pick(interest, "email", "phone", "postcode", "lat", "lng", "label", "source");
      return http.post("/api/v1/restaurant/discovery/expansion-interest", body, anonymous);
    },
  };
}

/** Half a position leads nowhere. */
function wholePosition({ lat, lng }: Partial<Position>) {
  // The loose comparison catches both null and undefined but keeps 0, so a place on the equator or
  // the prime meridian still counts as a whole position.
  return lat == null || lng == null ? {} : { lat, lng };
}

/**
 * Number.isFinite converts nothing: the text "51", NaN and Infinity all fail, so the cast after it
 * only ever meets a real number.
 */
const isWithin = (degrees: unknown, limit: number) =>
  Number.isFinite(degrees) && Math.abs(degrees as number) <= limit;
