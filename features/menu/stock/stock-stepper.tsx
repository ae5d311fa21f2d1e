/*
 * Offers a button that starts the count of a dish, or a stepper once there is one. It keeps no
 * number itself: presses report the new count, and the caller's value decides what is drawn next.
 */
import { SuiteButton, SuiteStepper } from "@tamzo/suite-ui";
import { useTranslation } from "@/lib/i18n";

type StockStepperProps = {
  /** Null while nobody counts the dish. */
  value: number | null;
  itemName?: string;
  min?: number;
  max?: number;
  disabled?: boolean;
  onChange: (count: number) => void;
};

export function StockStepper(props: StockStepperProps) {
  const { value, itemName, min = 0, max = 999, disabled, onChange } = props;
  const { t } = useTranslation();
  // Adds the dish's name, so that a screen reader can tell the same button in many rows apart.
  const labelled = (label: string) => (itemName ? `${label}: ${itemName}` : label);
  // Null is not zero: a dish at 0 gets the stepper and can be raised. The button starts at 1,
  // whatever min and max are.
  if (value === null) {
    return (
      <SuiteButton
        label={t("suite.restaurant.menu.setStockCompact")}
        accessibilityLabel={labelled(t("suite.restaurant.menu.setStock"))}
        variant="secondary"
        size="sm"
        disabled={disabled}
        onPress={() => onChange(1)}
      />
    );
  }
  return (
    <SuiteStepper
      value={value}
      min={min}
      max={max}
      disabled={disabled}
      accessibilityDecreaseLabel={labelled(t("suite.restaurant.menu.decreaseStock"))}
      accessibilityIncreaseLabel={labelled(t("suite.restaurant.menu.increaseStock"))}
      onChange={onChange}
    />
  );
}
