/*
 * Draws one dish with its section, its state and a stepper for its portions. The row keeps no
 * count of its own: it shows the value it is given, and a press goes back through onChange
 * together with the dish. Border and badge put an unavailable dish before a low one, so the two
 * warnings are not shown at once.
 */
import {
  SuiteBadge,
  SuiteCard,
  SuiteText,
  useSuiteLineLimit,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { memo } from "react";
import { View } from "react-native";
import { useTranslation } from "@/lib/i18n";
import { isLowStock, isSoldOut, type MenuItem } from "../model";
import { useReturnLabel } from "../use-return-label";
import { StockStepper } from "./stock-stepper";

type InventoryRowProps = {
  item: MenuItem;
  /** The count as it is shown, saved or not. */
  value: number | null;
  /**
   * One of two locks: the row also locks the stepper of a dish that is unavailable for another
   * reason than being sold out.
   */
  disabled: boolean;
  /** Has to stay the same function, or every row is drawn again with each press. */
  onChange: (item: MenuItem, count: number) => void;
};

/** One dish and its portions. */
export const InventoryRow = memo(function InventoryRow(props: InventoryRowProps) {
  const { item, value, disabled, onChange } = props;
  const { t } = useTranslation();
  const { colors, fonts, space } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  const returnLabel = useReturnLabel(item);
  // This count is the one in the menu, while value may be an unsaved draft. The stepper's lock
  // goes by the former, so a sold-out dish does not lock itself once staff raise it from 0 to 1.
  const { available, stockCount } = item;
  // Judged by the count on show, so the warning comes and goes while staff are still counting.
  const isLow = isLowStock(value);
  return (
    <SuiteCard
      padded={false}
      style={{
        flexGrow: 1,
        flexDirection: "row",
        alignItems: "center",
        gap: space[12],
        minHeight: 76,
        padding: space[12],
        borderColor: available ? (isLow ? colors.warning : colors.border) : colors.danger,
        ...(!available && { opacity: 0.85 }),
      }}
    >
      <View style={{ flex: 1, minWidth: "55%", gap: space[4] }}>
        <SuiteText numberOfLines={lineLimit(2)} style={{ fontFamily: fonts.bodyBold }}>
          {item.name}
        </SuiteText>
        <SuiteText variant="caption" tone="inkMuted">
          {item.sectionName}
        </SuiteText>
        {!available && (
          <SuiteBadge tone="danger" label={returnLabel || t("suite.restaurant.menu.unavailable")} />
        )}
        {available && isLow && <SuiteBadge tone="warning" label={t("suite.restaurant.menu.low")} />}
      </View>
      <View>
        <StockStepper
          value={value}
          itemName={item.name}
          // What is sold out is counted here again, and nowhere else.
          disabled={disabled || !(available || isSoldOut(stockCount))}
          onChange={(count) => onChange(item, count)}
        />
      </View>
    </SuiteCard>
  );
});
