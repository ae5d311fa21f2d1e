import { memo } from "react";
import { useTranslation } from "@/lib/i18n";
import type { MenuItem } from "../model";
import { MenuItemRow } from "./menu-item-row";

export type DishRowProps = {
  item: MenuItem;
  grid: boolean;
  busy: boolean;
  // These have to stay the same functions, or every row is drawn again with each typed letter.
  onToggle: (item: MenuItem, available: boolean) => void;
  onEdit: (item: MenuItem) => void;
  onDelete: (item: MenuItem) => void;
};

/** Drawn again only when something in it changes. */
export const DishRow = memo(function DishRow(props: DishRowProps) {
  const { item, grid, busy, onToggle, onEdit, onDelete } = props;
  const { t } = useTranslation();
  return (
    <MenuItemRow
      item={item}
      grid={grid}
      busy={busy}
      unavailableLabel={t("suite.restaurant.menu.unavailable")}
      editLabel={t("suite.restaurant.menu.edit")}
      deleteLabel={t("suite.restaurant.menu.delete")}
      photoLabel={t("suite.restaurant.menu.photoA11y")}
      availableLabel={t("suite.restaurant.menu.availableA11y")}
      onToggle={(available) => onToggle(item, available)}
      onEdit={() => onEdit(item)}
      onDelete={() => onDelete(item)}
    />
  );
});
