import { useState } from "react";
import { useTranslation } from "@/lib/i18n";
import type { MenuItem, MenuSort } from "../model";
import { type SectionFilter, visibleItems } from "./visible-items";

export type DishChoice = ReturnType<typeof useDishChoice>;

/** Which dishes staff want to see, and in which order. */
export function useDishChoice(items: MenuItem[]) {
  const { t } = useTranslation();
  /** Null while the field is closed. */
  const [search, setSearch] = useState<string | null>(null);
  const [filter, setFilter] = useState<SectionFilter>("all");
  const [sort, setSort] = useState<MenuSort>("popular");
  return {
    visible: visibleItems(items, { search: search ?? "", filter, sort }, t),
    search,
    filter,
    sort,
    setSearch,
    setFilter,
    setSort,
    clear: () => {
      setSearch(null);
      setFilter("all");
    },
  };
}
