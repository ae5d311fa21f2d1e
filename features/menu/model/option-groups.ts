import type { JsonObject } from "@tamzo/api-client";
import { asId, asNumber, localizedName, rowsOf } from "./fields";

/** A choice inside an option group, and what it adds to the dish's price. */
export type MenuModifier = { id: number | null; name: string; priceDeltaPence: number };

/** What customers choose with a dish, such as its size. */
export type MenuModifierGroup = {
  /** Null until the platform has it. */
  id: number | null;
  /** Tells the groups of one editor apart. */
  localId: string;
  name: string;
  minSelect: number;
  maxSelect: number;
  modifiers: MenuModifier[];
};

export function parseModifierGroups(answer: unknown): MenuModifierGroup[] {
  if (!Array.isArray(answer)) return [];
  return answer.flatMap((row, place) => rowsOf([row]).map((record) => parseGroup(record, place)));
}

function parseGroup(record: JsonObject, place: number): MenuModifierGroup {
  const id = asId(record.id);
  return {
    id,
    localId: `group-${id ?? place}`,
    name: localizedName(record.name),
    minSelect: asNumber(record.minSelect) ?? 0,
    maxSelect: asNumber(record.maxSelect) ?? 1,
    modifiers: rowsOf(record.modifiers).map((choice) => ({
      id: asId(choice.id),
      name: localizedName(choice.name),
      priceDeltaPence: asNumber(choice.priceDeltaPence) ?? 0,
    })),
  };
}
