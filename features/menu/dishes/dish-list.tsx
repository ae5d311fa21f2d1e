/*
 * Lays out the dishes as a list of cards in one or more columns, and goes back to the top when
 * staff look for something else. The callbacks are made steady here before they reach the memoized
 * DishRow, so a parent that draws again doesn't make every row do so.
 */
import { type ReactElement, useLayoutEffect, useRef } from "react";
import type { FlatList } from "react-native";
import { CardList } from "@/kit/card-list";
import { useSteadyCallback } from "@/kit/use-steady-callback";
import type { MenuItem } from "../model";
import { useColumns } from "../use-columns";
import { DishRow, type DishRowProps } from "./dish-row";

type DishListProps = Pick<DishRowProps, "busy" | "onToggle" | "onEdit" | "onDelete"> & {
  items: MenuItem[];
  /** Names what staff look for: another choice is read from its start. */
  choiceKey: string;
  refreshing: boolean;
  onRefresh: () => void;
  placeholder: ReactElement;
};

export function DishList(props: DishListProps) {
  const { items, choiceKey, busy, refreshing, onRefresh, placeholder } = props;
  // Handing on props.onToggle itself would undo the memo of DishRow whenever the parent passes a
  // new function.
  const onToggle = useSteadyCallback(props.onToggle);
  const onEdit = useSteadyCallback(props.onEdit);
  const onDelete = useSteadyCallback(props.onDelete);
  const { columns, listLayout } = useColumns();
  const list = useRef<FlatList<MenuItem>>(null);
  // A layout effect runs before the screen is painted, so the new choice isn't first seen at the
  // old offset.
  useLayoutEffect(() => {
    if (choiceKey) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [choiceKey]);
  return (
    <CardList
      {...listLayout}
      ref={list}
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
