import { asId, asNumber, rowsOf } from "./fields";
import { type MenuItem, nameOf, parseMenuItem } from "./menu-item";
import { byName } from "./sorting";

export type MenuSection = {
  /** Null for the one that lists the dishes of deleted sections: it can't be changed. */
  id: number | null;
  name: string;
  sortOrder: number;
  active: boolean;
  items: MenuItem[];
};

export const parseMenuSections = (answer: unknown): MenuSection[] =>
  rowsOf(answer).map((record) => {
    const name = nameOf(record);
    return {
      id: asId(record.id),
      name,
      sortOrder: asNumber(record.sortOrder) ?? 0,
      active: record.active !== false,
      items: rowsOf(record.items).flatMap((row) => parseMenuItem(row, name) ?? []),
    };
  });

export const flattenItems = (sections: MenuSection[]): MenuItem[] =>
  sections.flatMap(({ items }) => items);

/** The section that customers see first. */
export const featuredSection = (sections: MenuSection[]): MenuSection | undefined =>
  sections
    .filter(({ id, active }) => id !== null && active)
    .sort((one, other) => one.sortOrder - other.sortOrder || byName(one, other))[0];
