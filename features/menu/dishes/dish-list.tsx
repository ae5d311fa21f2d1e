import type { ReactElement } from "react";
import { CardList } from "@/kit/card-list";
import { useSteadyCallback } from "@/kit/use-steady-callback";
import type { MenuItem } from "../model";
import { useColumns } from "../use-columns";
import { DishRow, type DishRowProps } from "./dish-row";

type DishListProps = Pick<DishRowProps, "busy" | "onToggle" | "onEdit" | "onDelete"> & {
  items: MenuItem[];
  refreshing: boolean;
  onRefresh: () => void;
  placeholder: ReactElement;
};

export function DishList(props: DishListProps) {
  const { items, busy, refreshing, onRefresh, placeholder } = props;
  const onToggle = useSteadyCallback(props.onToggle);
  const onEdit = useSteadyCallback(props.onEdit);
  const onDelete = useSteadyCallback(props.onDelete);
  const { columns, listLayout } = useColumns();
  return (
    <CardList
      {...listLayout}
      items={items}
      keyOf={keyOf}
      renderCard={(item) => (
        <DishRow
          item={item}
          grid={columns === 2}
          busy={busy}
          onToggle={onToggle}
          onEdit={onEdit}
          onDelete={onDelete}
        />
      )}
      refreshing={refreshing}
      onRefresh={onRefresh}
      initialNumToRender={8}
      maxToRenderPerBatch={8}
      updateCellsBatchingPeriod={40}
      ListEmptyComponent={placeholder}
    />
  );
}

const keyOf = ({ id }: MenuItem) => String(id);
