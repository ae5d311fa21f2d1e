/*
 * Lets a restaurant read and edit its menu: sections, dishes, branch overrides, and option groups
 * with their options. The handlers find a record by its id, with a 404 if there is none, check the
 * body, and then change restaurant.menu in place. New sections, dishes, groups and options are
 * filled in before they are pushed, so a refused body adds nothing to the menu. Dishes go out
 * through itemView, which asks dishAt for their state, at a branch if one is given.
 */
import type { JsonObject } from "@tamzo/api-client";
import { change, text } from "../json.ts";
import { dishAt } from "../life/dish.ts";
import { type Call, Refusal, type Routes } from "../routes.ts";
import type { Menu, MenuItem } from "../world.ts";

/**
 * The fields changeItem hands to change as they come. Description, photo and preparation time are
 * set separately there, and availability has its own route, so saving a dish leaves it alone.
 */
const itemFields = [
  "sectionId",
  "sku",
  "name",
  "pricePence",
  "currency",
  "allergens",
  "allergensDeclared",
  "dietaryTags",
  "ageRestricted",
  "stockCount",
  "active",
  "sortOrder",
];

export const menuRoutes: Routes = {
  "GET /api/v1/catalog/menu/sections": (call) => inOrder(call.restaurant.menu.sections),

  "GET /api/v1/catalog/menu/sections/full": (call) => {
    const { sections, items } = call.restaurant.menu;
    const branchId = call.query.get("branchId");
    // An id of null picks the dishes that belong to no section.
    const itemsIn = (id: number | null) =>
      inOrder(items.filter(({ sectionId }) => sectionId === id)).map((item) =>
        itemView(call, item, branchId),
      );
    const full = inOrder(sections).map((section) => ({ ...section, items: itemsIn(section.id) }));
    const left = itemsIn(null);
    if (left.length === 0) return full;
    // This section exists in the answer alone: it has no id and is not stored. With three real
    // sections its sortOrder is 3.
    return [...full, { name: { en: "Other" }, sortOrder: full.length, active: true, items: left }];
  },

  "POST /api/v1/catalog/menu/sections": ({ world, restaurant, body }) => {
    const section = { id: world.nextNumber(), name: "", sortOrder: 0, active: true };
    changeSection(section, body);
    restaurant.menu.sections.push(section);
    return section;
  },

  "PUT /api/v1/catalog/menu/sections/{sectionId}": ({ restaurant, params, body }) => {
    const section = byId(restaurant.menu.sections, params.sectionId, "section");
    changeSection(section, body);
    return section;
  },

  "DELETE /api/v1/catalog/menu/sections/{sectionId}": ({ restaurant, params }) => {
    const { menu } = restaurant;
    const section = byId(menu.sections, params.sectionId, "section");
    menu.sections = menu.sections.filter((other) => other !== section);
    // Dishes outlive their section. With sectionId null they move to "Other" in the full menu.
    for (const item of menu.items) if (item.sectionId === section.id) item.sectionId = null;
  },

  "GET /api/v1/catalog/menu/items": (call) =>
    call.restaurant.menu.items.map((item) => itemView(call, item, null)),

  "GET /api/v1/catalog/menu/items/{itemId}": (call) => itemView(call, itemOf(call), null),

  "POST /api/v1/catalog/menu/items": (call) => {
    const { world, restaurant, body } = call;
    const item: MenuItem = {
      id: world.nextNumber(),
      sectionId: null,
      sku: "",
      name: "",
      pricePence: 0,
      currency: restaurant.currency,
      allergens: [],
      allergensDeclared: false,
      dietaryTags: [],
      ageRestricted: false,
      stockCount: null,
      prepTimeMinutes: null,
      active: true,
      available: true,
      unavailableUntil: null,
      sortOrder: 0,
    };
    changeItem(restaurant.menu, item, body);
    restaurant.menu.items.push(item);
    return itemView(call, item, null);
  },

  "PUT /api/v1/catalog/menu/items/{itemId}": (call) => {
    const item = itemOf(call);
    changeItem(call.restaurant.menu, item, call.body);
    return itemView(call, item, null);
  },

  "DELETE /api/v1/catalog/menu/items/{itemId}": (call) => {
    const { menu } = call.restaurant;
    const item = itemOf(call);
    menu.items = menu.items.filter((other) => other !== item);
    // Groups point to their dish by id, so they have to go with it. Their options are nested
    // inside them and go too.
    menu.groups = menu.groups.filter(({ itemId }) => itemId !== item.id);
  },

  "PUT /api/v1/catalog/menu/items/{itemId}/availability": (call) => {
    const item = itemOf(call);
    const { available, unavailableUntil } = call.body;
    if (typeof available !== "boolean")
      throw new Refusal(400, "Say whether the dish is available.");
    item.available = available;
    // A dish that is available again loses its end time. One taken off without a time gets null.
    item.unavailableUntil = available ? null : text(unavailableUntil) || null;
    return itemView(call, item, null);
  },

  "PUT /api/v1/catalog/menu/items/{itemId}/stock": (call) => {
    const item = itemOf(call);
    const { stockCount } = call.body;
    // null is a value of its own here, distinct from 0. 0 and 12 pass, while -1, 2.5, the string
    // "3" and a missing count are refused.
    if (stockCount !== null && !(Number.isInteger(stockCount) && Number(stockCount) >= 0)) {
      throw new Refusal(400, "A stock count is a whole number.");
    }
    item.stockCount = stockCount === null ? null : Number(stockCount);
    return itemView(call, item, null);
  },

  "PUT /api/v1/catalog/menu/branches/{branchId}/items/{itemId}": (call) => {
    const item = itemOf(call);
    const { branchId } = call.params;
    // Called for its 404 alone; the branch it returns is not used.
    byId(call.restaurant.branches, branchId, "branch");
    const { overrides } = call.restaurant.menu;
    // Overrides are keyed by branch and dish, such as "3:17". The first change for a pair starts
    // from an empty object, which the set below stores; later ones extend the same object.
    const override = overrides.get(`${branchId}:${item.id}`) ?? {};
    change(override, call.body, [
      "pricePenceOverride",
      "stockCountOverride",
      "activeOverride",
      "availableOverride",
    ]);
    overrides.set(`${branchId}:${item.id}`, override);
    return override;
  },

  "GET /api/v1/catalog/menu/items/{itemId}/modifier-groups": (call) => {
    const item = itemOf(call);
    const groups = call.restaurant.menu.groups.filter(({ itemId }) => itemId === item.id);
    // Both levels are sorted in copies, so the stored groups and options keep their order.
    return inOrder(groups).map((group) => ({ ...group, modifiers: inOrder(group.modifiers) }));
  },

  "POST /api/v1/catalog/menu/items/{itemId}/modifier-groups": (call) => {
    const item = itemOf(call);
    const group = {
      id: call.world.nextNumber(),
      itemId: item.id,
      name: "",
      minSelect: 0,
      maxSelect: 1,
      sortOrder: 0,
      modifiers: [],
    };
    changeNamed(group, call.body, ["name", "minSelect", "maxSelect", "sortOrder"]);
    call.restaurant.menu.groups.push(group);
    return group;
  },

  "PUT /api/v1/catalog/menu/items/modifier-groups/{groupId}": (call) => {
    const group = groupOf(call);
    // Runs before the change, so an address with the wrong dish leaves the group untouched.
    expectQuery(call, "itemId", group.itemId);
    changeNamed(group, call.body, ["name", "minSelect", "maxSelect", "sortOrder"]);
    return group;
  },

  "DELETE /api/v1/catalog/menu/items/modifier-groups/{groupId}": (call) => {
    const group = groupOf(call);
    const { menu } = call.restaurant;
    menu.groups = menu.groups.filter((other) => other !== group);
  },

  "POST /api/v1/catalog/menu/items/modifier-groups/{groupId}/modifiers": (call) => {
    const group = groupOf(call);
    const option = {
      id: call.world.nextNumber(),
      name: "",
      priceDeltaPence: 0,
      sortOrder: 0,
      active: true,
    };
    changeNamed(option, call.body, ["name", "priceDeltaPence", "sortOrder", "active"]);
    group.modifiers.push(option);
    return option;
  },

  "PUT /api/v1/catalog/menu/items/modifiers/{modifierId}": (call) => {
    // The path names the option alone, and options are stored inside groups, so the group has to
    // be found first.
    const group = groupWithOption(call);
    expectQuery(call, "groupId", group.id);
    const option = byId(group.modifiers, call.params.modifierId, "option");
    changeNamed(option, call.body, ["name", "priceDeltaPence", "sortOrder", "active"]);
    return option;
  },

  "DELETE /api/v1/catalog/menu/items/modifiers/{modifierId}": (call) => {
    const group = groupWithOption(call);
    group.modifiers = group.modifiers.filter(({ id }) => String(id) !== call.params.modifierId);
  },
};

/**
 * sort works in place, hence the copy. Rows with equal sortOrder keep their stored order.
 */
const inOrder = <Row extends { sortOrder: number }>(rows: Row[]) =>
  [...rows].sort((one, other) => one.sortOrder - other.sortOrder);

/**
 * Path parameters are strings and ids are numbers, so ids are compared as strings. what names the
 * kind of record in the message.
 */
function byId<Row extends { id: number }>(rows: Row[], id: string | undefined, what: string) {
  const row = rows.find((other) => String(other.id) === id);
  if (!row) throw new Refusal(404, `There is no such ${what}.`);
  return row;
}

const itemOf = ({ restaurant, params }: Call) => byId(restaurant.menu.items, params.itemId, "dish");
const groupOf = ({ restaurant, params }: Call) =>
  byId(restaurant.menu.groups, params.groupId, "option group");

function groupWithOption({ restaurant, params }: Call) {
  const group = restaurant.menu.groups.find(({ modifiers }) =>
    modifiers.some(({ id }) => String(id) === params.modifierId),
  );
  if (!group) throw new Refusal(404, "There is no such option.");
  return group;
}

/** Options are changed by way of what they belong to, which the address has to name. */
function expectQuery({ query }: Call, name: string, id: number) {
  // A missing parameter is null, which equals no id string, so it is refused too.
  if (query.get(name) !== String(id)) throw new Refusal(400, `The address needs ${name}=${id}.`);
}

function changeNamed(record: JsonObject, body: JsonObject, fields: string[]) {
  // An update needs the name as well, even if just the sort order changes. The check comes first,
  // so a refused body changes nothing.
  if (text(body.name) === "") throw new Refusal(400, "Enter a name.");
  change(record, body, fields);
}

function changeSection(section: JsonObject, body: JsonObject) {
  // Any truthy name passes, unlike in changeNamed, so a name by language such as { en: "Starters"
  // } is accepted.
  if (!body.name) throw new Refusal(400, "Enter a name.");
  change(section, body, ["name", "sortOrder", "active"]);
}

function changeItem(menu: Menu, item: MenuItem, body: JsonObject) {
  // The section id is compared strictly, so the string "4" does not match section 4. A dish that
  // lost its section has to be given one at its next save. This and the checks after it come
  // before the first write, so a refused dish stays as it was.
  if (!menu.sections.some(({ id }) => id === body.sectionId)) {
    throw new Refusal(400, "Choose a section for the dish.");
  }
  // Written as a negation so that NaN, from a missing or unreadable price, is refused along with
  // negative ones. A price of 0 is allowed.
  if (!(Number(body.pricePence) >= 0)) throw new Refusal(400, "Enter a price.");
  changeNamed(item, body, itemFields);
  // What a dish may do without is cleared by leaving it out.
  item.description = text(body.description) || undefined;
  item.photoUrl = text(body.photoUrl) || undefined;
  // A missing, unreadable or zero time is stored as null.
  item.prepTimeMinutes = Number(body.prepTimeMinutes) || null;
}

const itemView = ({ world, restaurant }: Call, item: MenuItem, branchId: string | null) =>
  dishAt(world, restaurant, item, branchId);
