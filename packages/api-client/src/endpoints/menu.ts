/*
 * Maintains a restaurant's menu: sections, dishes, per-branch differences, modifier groups with
 * their modifiers, and opening hours. Each call puts its ids into the path and the tenant into the
 * request options. Sections, groups and modifiers pass through a body builder that fills in
 * defaults and drops other fields, whereas dishes are sent just as the caller gives them. Deletes
 * finish through nothing, and the reads return the answer without a record mapper.
 */
import { apiPath, withQuery } from "../http/api-path";
import type { StoreHttp } from "../http/store-http";
import type { JsonObject } from "../json";
import type { StoreHoliday, StoreHours } from "../records/restaurant";
import { nothing } from "./answers";

/** A whole dish: leaving out what it may do without, such as its photo, takes that away. */
export type MenuItemBody = {
  sectionId?: number | null;
  sku?: string;
  name?: string;
  description?: string | null;
  /**
   * In minor units, unlike the price of a listing, which listingBody converts to major units. Menu
   * prices are sent without conversion.
   */
  pricePence?: number;
  currency?: string;
  photoUrl?: string | null;
  allergens?: string[];
  allergensDeclared?: boolean;
  dietaryTags?: string[];
  ageRestricted?: boolean;
  stockCount?: number | null;
  prepTimeMinutes?: number | null;
  active?: boolean;
  sortOrder?: number | null;
};

/**
 * Only name is required. sectionBody fills in the rest on updates as well as on creation, so an
 * update should carry the current values of all three.
 */
export type MenuSectionBody = { name: string; sortOrder?: number | null; active?: boolean | null };

/**
 * Left-out limits become a minimum of 0 and a maximum of 1, which means an optional single choice.
 */
export type ModifierGroupBody = {
  name: string;
  minSelect?: number | null;
  maxSelect?: number | null;
  sortOrder?: number | null;
};

/**
 * Left-out values become a price difference of 0, a sort order of 0 and an active modifier.
 */
export type ModifierBody = {
  name: string;
  priceDeltaPence?: number | null;
  sortOrder?: number | null;
  active?: boolean | null;
};

export type MenuItemAvailability = {
  itemId: number;
  available: boolean;
  /**
   * Passed on as given; neither its format nor its fit with available is checked here.
   */
  unavailableUntil?: string | null;
  tenantId?: string;
};

export type MenuItemStock = { itemId: number; stockCount?: number | null; tenantId?: string };

/** What one branch does differently with a dish; null takes the difference back. */
export type MenuBranchOverride = {
  branchId: number;
  itemId: number;
  /**
   * These four fields are nullable because null has a meaning of its own here, so it must not be
   * replaced by a default on the way out.
   */
  pricePenceOverride?: number | null;
  stockCountOverride?: number | null;
  activeOverride?: boolean | null;
  availableOverride?: boolean | null;
  tenantId?: string;
};

export function menuEndpoints(http: StoreHttp) {
  return {
    listMenuSections: (tenantId?: string) =>
      http.get<JsonObject[]>("/api/v1/catalog/menu/sections", { tenantId }),
    listMenuSectionsFull: (tenantId?: string, branchId?: number | null) => {
      // Number.isFinite does not convert its argument, so null, undefined and NaN all become
      // undefined, while a branch id of 0 is kept.
      const query = { branchId: Number.isFinite(branchId) ? branchId : undefined };
      const path = withQuery("/api/v1/catalog/menu/sections/full", query);
      return http.get<JsonObject[]>(path, { tenantId });
    },
    // The section goes through sectionBody, which also puts the plain name into the shape the
    // platform takes.
    createMenuSection: (section: MenuSectionBody, tenantId?: string) =>
      http.post("/api/v1/catalog/menu/sections", sectionBody(section), { tenantId }),
    updateMenuSection: (sectionId: number, section: MenuSectionBody, tenantId?: string) =>
      http.put(apiPath`/api/v1/catalog/menu/sections/${sectionId}`, sectionBody(section), {
        tenantId,
      }),
    deleteMenuSection: (sectionId: number, tenantId?: string) =>
      http
        .delete(apiPath`/api/v1/catalog/menu/sections/${sectionId}`, undefined, { tenantId })
        .then(nothing),

    listMenuItems: (tenantId?: string) =>
      http.get<JsonObject[]>("/api/v1/catalog/menu/items", { tenantId }),
    getMenuItem: (itemId: number, tenantId?: string) =>
      http.get<JsonObject>(apiPath`/api/v1/catalog/menu/items/${itemId}`, { tenantId }),
    // No defaults are filled in for a dish, neither here nor in updateMenuItem, so what the caller
    // leaves out stays left out.
    createMenuItem: (item: MenuItemBody, tenantId?: string) =>
      http.post<JsonObject>("/api/v1/catalog/menu/items", item, { tenantId }),
    updateMenuItem: (itemId: number, item: MenuItemBody, tenantId?: string) =>
      http.put<JsonObject>(apiPath`/api/v1/catalog/menu/items/${itemId}`, item, { tenantId }),
    deleteMenuItem: (itemId: number, tenantId?: string) =>
      http
        .delete(apiPath`/api/v1/catalog/menu/items/${itemId}`, undefined, { tenantId })
        .then(nothing),
    setMenuItemAvailability: (change: MenuItemAvailability) => {
      // Taken apart so that the dish and the tenant stay out of the body, which holds just the two
      // availability fields.
      const { itemId, available, unavailableUntil, tenantId } = change;
      const path = apiPath`/api/v1/catalog/menu/items/${itemId}/availability`;
      return http.put(path, { available, unavailableUntil }, { tenantId });
    },
    setMenuItemStock: ({ itemId, stockCount, tenantId }: MenuItemStock) =>
      http.put(apiPath`/api/v1/catalog/menu/items/${itemId}/stock`, { stockCount }, { tenantId }),
    upsertMenuBranchOverride: (override: MenuBranchOverride) => {
      const { branchId, itemId, tenantId } = override;
      const { pricePenceOverride, stockCountOverride, activeOverride, availableOverride } =
        override;
      // All four differences are named in each call, and null is passed through untouched. A
      // caller who changes one of them should pass the others as well, so as not to depend on how
      // a left-out value is treated.
      return http.put(
        apiPath`/api/v1/catalog/menu/branches/${branchId}/items/${itemId}`,
        { pricePenceOverride, stockCountOverride, activeOverride, availableOverride },
        { tenantId },
      );
    },

    listMenuModifierGroups: (itemId: number, tenantId?: string) =>
      http.get<JsonObject[]>(apiPath`/api/v1/catalog/menu/items/${itemId}/modifier-groups`, {
        tenantId,
      }),
    createMenuModifierGroup: (itemId: number, group: ModifierGroupBody, tenantId?: string) =>
      http.post<JsonObject>(
        apiPath`/api/v1/catalog/menu/items/${itemId}/modifier-groups`,
        groupBody(group),
        { tenantId },
      ),
    // Needs the dish as well as the group, which is why the type adds itemId to the ordinary group
    // body.
    updateMenuModifierGroup: (
      groupId: number,
      group: ModifierGroupBody & { itemId: number },
      tenantId?: string,
    ) => {
      const path = apiPath`/api/v1/catalog/menu/items/modifier-groups/${groupId}`;
      // itemId goes into the query. groupBody picks its fields by name, so the id does not end up
      // in the body as well.
      return http.put(withQuery(path, { itemId: group.itemId }), groupBody(group), { tenantId });
    },
    deleteMenuModifierGroup: (groupId: number, tenantId?: string) =>
      http
        .delete(apiPath`/api/v1/catalog/menu/items/modifier-groups/${groupId}`, undefined, {
          tenantId,
        })
        .then(nothing),
    createMenuModifier: (groupId: number, modifier: ModifierBody, tenantId?: string) =>
      http.post(
        apiPath`/api/v1/catalog/menu/items/modifier-groups/${groupId}/modifiers`,
        modifierBody(modifier),
        { tenantId },
      ),
    updateMenuModifier: (
      modifierId: number,
      modifier: ModifierBody & { groupId: number },
      tenantId?: string,
    ) => {
      const path = apiPath`/api/v1/catalog/menu/items/modifiers/${modifierId}`;
      // The owning group is sent as a query value, just as the dish is for a group, and
      // modifierBody leaves it out of the body.
      const query = { groupId: modifier.groupId };
      return http.put(withQuery(path, query), modifierBody(modifier), { tenantId });
    },
    deleteMenuModifier: (modifierId: number, tenantId?: string) =>
      http
        .delete(apiPath`/api/v1/catalog/menu/items/modifiers/${modifierId}`, undefined, {
          tenantId,
        })
        .then(nothing),

    listStoreHours: (tenantId?: string) =>
      http.get<StoreHours[]>("/api/v1/catalog/menu/hours", { tenantId }),
    // The array itself is the whole request body. Its elements are typed only as objects, so the
    // compiler does not check the fields of a day.
    replaceStoreHours: (week: readonly object[], tenantId?: string) =>
      http.put("/api/v1/catalog/menu/hours", week, { tenantId }),
    listStoreHourHolidays: (tenantId?: string) =>
      http.get<StoreHoliday[]>("/api/v1/catalog/menu/hours/holidays", { tenantId }),
    // Sends the complete list of holidays as the body; to add one, pass the existing ones along
    // with it.
    replaceStoreHourHolidays: (holidays: readonly object[], tenantId?: string) =>
      http.put("/api/v1/catalog/menu/hours/holidays", holidays, { tenantId }),
  };
}

function sectionBody({ name, sortOrder, active }: MenuSectionBody) {
  // The name is always filed under en. active is false only when the caller says false: null and
  // undefined both give true. A missing sortOrder becomes 0, so an update that omits it moves the
  // section to 0.
  return { name: { en: name }, sortOrder: sortOrder ?? 0, active: active !== false };
}

function groupBody({ name, minSelect, maxSelect, sortOrder }: ModifierGroupBody) {
  // ?? replaces only null and undefined, so an explicit 0 survives. A group with just a name goes
  // out with minSelect 0, maxSelect 1 and sortOrder 0.
  return { name, minSelect: minSelect ?? 0, maxSelect: maxSelect ?? 1, sortOrder: sortOrder ?? 0 };
}

function modifierBody({ name, priceDeltaPence, sortOrder, active }: ModifierBody) {
  // Negative differences pass through: -50 is sent as -50, and only a missing one becomes 0. As
  // with sections, anything but an explicit false counts as active.
  return {
    name,
    priceDeltaPence: priceDeltaPence ?? 0,
    sortOrder: sortOrder ?? 0,
    active: active !== false,
  };
}
