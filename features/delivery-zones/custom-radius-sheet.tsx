/*
 * Asks for the outer delivery radius in the branch's own distance unit and hands it on in
 * kilometres. Opening fills the field with the current radius, rounded for display, and applying
 * either passes on a valid distance or marks the field as wrong. The sheet doesn't close itself
 * after applying; that is left to whoever handles onApply.
 */
import { SuiteButton, SuiteField, SuiteSheet, SuiteText } from "@tamzo/suite-ui";
import { useRef, useState } from "react";
import type { TextInputInstance } from "react-native";
import type { DeliveryBranch } from "@/lib/branch/delivery-branch";
import {
  applyCustomOuter,
  CORE_OUTER_KM,
  displayDistance,
  KM_TO_MILES,
  MAX_DELIVERY_RADIUS_KM,
} from "@/lib/branch/delivery-zones";
import { useTranslation } from "@/lib/i18n";
import { useDistanceUnit } from "./use-distance-unit";

export type CustomRadiusSheetProps = {
  visible: boolean;
  branch: DeliveryBranch;
  onApply: (settings: Pick<DeliveryBranch, "deliveryRadiusKm">) => void;
  onClose: () => void;
};

export function CustomRadiusSheet({ visible, branch, onApply, onClose }: CustomRadiusSheetProps) {
  const { t } = useTranslation();
  const { unit, label } = useDistanceUnit(branch.distanceUnit);
  const field = useRef<TextInputInstance>(null);
  const [text, setText] = useState("");
  const [isWrong, setWrong] = useState(false);
  const [wasVisible, setWasVisible] = useState(false);
  // Setting state while rendering makes React start over before it shows anything, so text left
  // from last time doesn't flash up on opening.
  if (visible !== wasVisible) {
    setWasVisible(visible);
    setText(String(displayDistance(branch.deliveryRadiusKm, unit)));
    setWrong(false);
  }

  // The limits are rounded just like the field's text, so the very numbers that the error message
  // names are accepted.
  const min = displayDistance(CORE_OUTER_KM, unit);
  const max = displayDistance(MAX_DELIVERY_RADIUS_KM, unit);
  const apply = () => {
    // Some phones' number pads have a comma in place of the point.
    const distance = Number(text.replace(",", "."));
    // The field shows a rounded distance: left alone, it means the exact one.
    if (distance === displayDistance(branch.deliveryRadiusKm, unit)) {
      onApply({ deliveryRadiusKm: branch.deliveryRadiusKm });
      return;
    }
    // Text that is no number becomes NaN and fails both comparisons, and an empty field becomes 0,
    // which is below the minimum.
    if (distance >= min && distance <= max) {
      const km = unit === "mi" ? distance / KM_TO_MILES : distance;
      onApply({ deliveryRadiusKm: applyCustomOuter(km) });
      return;
    }
    setWrong(true);
    field.current?.focus();
  };

  return (
    <SuiteSheet
      visible={visible}
      title={t("suite.restaurant.zones.addCustom")}
      onClose={onClose}
      footer={
        <SuiteButton fullWidth label={t("suite.restaurant.zones.applyCustom")} onPress={apply} />
      }
    >
      <SuiteText tone="inkMuted">{t("suite.restaurant.zones.customHint")}</SuiteText>
      <SuiteField
        ref={field}
        label={t("suite.restaurant.zones.outerDistance", { unit: label })}
        value={text}
        error={
          isWrong ? t("suite.restaurant.zones.radiusInvalid", { min, max, unit: label }) : undefined
        }
        maxLength={12}
        keyboardType="decimal-pad"
        returnKeyType="done"
        onSubmitEditing={apply}
        onChangeText={(next) => {
          setText(next);
          setWrong(false);
        }}
      />
    </SuiteSheet>
  );
}
