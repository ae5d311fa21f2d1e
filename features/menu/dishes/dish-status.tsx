/*
 * Shows badges for a dish that is low in stock, off the menu or both. A dish that is off names its
 * return when useReturnLabel has one, and else falls back to the given label.
 */
import { SuiteBadge, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { useTranslation } from "@/lib/i18n";
import { isLowStock, type MenuItem } from "../model";
import { useReturnLabel } from "../use-return-label";

type DishStatusProps = { item: MenuItem; unavailableLabel: string };

/** Why customers can't order a dish, or soon won't be able to; nothing for any other. */
export function DishStatus({ item, unavailableLabel }: DishStatusProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const { available, stockCount } = item;
  const returnLabel = useReturnLabel(item);
  const isLow = isLowStock(stockCount);
  // Both badges can stand together: a dish that is switched off while its stock is low gets the
  // warning first, then the danger badge.
  if (available && !isLow) return null;
  return (
    <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[4] }}>
      {isLow && (
        <SuiteBadge
          tone="warning"
          label={t("suite.restaurant.menu.lowStockLeft", { count: stockCount ?? 0 })}
        />
      )}
      {!available && <SuiteBadge tone="danger" label={returnLabel || unavailableLabel} />}
    </View>
  );
}
