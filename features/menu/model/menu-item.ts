import type { JsonObject } from "@tamzo/api-client";
import { isItemAvailable, parseUnavailableUntil } from "./availability";
import { asId, asNumber, asText, localizedName, parseAllergens, parseDietaryTags } from "./fields";

/** A dish. Null stands for everything that it does without. */
export type MenuItem = {
  id: number;
  sku: string;
  name: string;
  description: string;
  sectionId: number | null;
  /** Of the section that lists it. */
  sectionName: string;
  pricePence: number;
  currency: string | null;
  photoUrl: string | null;
  active: boolean;
  /** Whether customers could order it when it was read. */
  available: boolean;
  unavailableUntil: string | null;
  /** Null: nobody counts its portions. */
  stockCount: number | null;
  prepTimeMinutes: number | null;
  dietaryTags: string[];
  allergens: string[];
  sortOrder: number;
  /** Somebody has confirmed that the list of allergens is right. */
  allergensDeclared: boolean;
  ageRestricted: boolean;
};

/** Null for a record without an id, which nothing could be done with. */
export function parseMenuItem(record: JsonObject, sectionName: string): MenuItem | null {
  const id = asId(record.id);
  if (id === null) return null;
  const item: MenuItem = {
    id,
    sku: asText(record.sku) ?? `item-${id}`,
    name: nameOf(record),
    description: asText(record.description) ?? "",
    sectionId: asId(record.sectionId),
    sectionName,
    pricePence: asNumber(record.pricePence) ?? 0,
    currency: asText(record.currency),
    photoUrl: asText(record.photoUrl) ?? asText(record.imageUrl),
    active: record.active !== false,
    available: record.available !== false,
    unavailableUntil: parseUnavailableUntil(record.unavailableUntil),
    stockCount: asNumber(record.stockCount),
    prepTimeMinutes: asNumber(record.prepTimeMinutes),
    dietaryTags: parseDietaryTags(record.dietaryTags),
    allergens: parseAllergens(record.allergens),
    sortOrder: asNumber(record.sortOrder) ?? 0,
    allergensDeclared: record.allergensDeclared === true,
    ageRestricted: record.ageRestricted === true,
  };
  return { ...item, available: isItemAvailable(item) };
}

export const nameOf = (record: JsonObject) =>
  localizedName(record.name, localizedName(record.title));
