import { useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactElement } from "react";
import { CardList } from "@/kit/card-list";
import type { MenuItem } from "../model";
import { DishRow, type DishRowProps } from "./dish-row";

type DishListProps = Pick<DishRowProps, "busy" | "onToggle" | "onEdit" | "onDelete"> & {
  items: MenuItem[];
  refreshing: boolean;
  onRefresh: () => void;
  placeholder: ReactElement;
};

export function DishList(props: DishListProps) {
  const { items, refreshing, onRefresh, placeholder, ...row } = props;
  const { space } = useSuiteTheme();
  const { width } = useSuiteLayout();
  const isGrid = width >= 700;
  return (
    <CardList
      items={items}
      keyOf={keyOf}
      renderCard={(item) => <DishRow item={item} grid={isGrid} {...row} />}
      columns={isGrid ? 2 : 1}
      // Half of the gap on each side of a card, so that it is exact in a window of any width.
      columnWrapperStyle={isGrid && { marginHorizontal: -space[12] / 2 }}
      cardStyle={{
        marginBottom: space[12],
        ...(isGrid && { width: "50%", paddingHorizontal: space[12] / 2 }),
      }}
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
