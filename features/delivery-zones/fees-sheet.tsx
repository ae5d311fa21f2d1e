/*
 * Lets staff edit the base fee and the fee per distance unit as amounts in major units, and hands
 * both on in minor units. Each field keeps its text together with its error mark, so typing in one
 * clears that mark and leaves the other field alone. Both fees are applied together or not at all,
 * and closing the sheet afterwards is up to the receiver of onApply.
 */
import {
  parseMajorUnitsInRange,
  SuiteButton,
  SuiteField,
  SuiteSheet,
  SuiteText,
} from "@tamzo/suite-ui";
import { useRef, useState } from "react";
import type { TextInputInstance } from "react-native";
import type { DeliveryBranch } from "@/lib/branch/delivery-branch";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { feeDigits } from "./fee-digits";
import { useDistanceUnit } from "./use-distance-unit";

type Fees = Pick<DeliveryBranch, "deliveryFeeBasePence" | "deliveryFeePerKmPence">;

export type FeesSheetProps = {
  visible: boolean;
  branch: DeliveryBranch;
  onApply: (fees: Fees) => void;
  onClose: () => void;
};

/** The platform keeps a fee in 32 bits. */
const HIGHEST_FEE = 2_147_483_647;

export function FeesSheet({ visible, branch, onApply, onClose }: FeesSheetProps) {
  const { t } = useTranslation();
  // The locale decides how a typed amount is read, so a change of market has to render the sheet
  // again.
  const locale = useMarketSnapshot((market) => market.locale);
  const { feeLabel } = useDistanceUnit(branch.distanceUnit);
  const perUnitField = useRef<TextInputInstance>(null);
  const baseField = useRef<TextInputInstance>(null);
  const [base, setBase] = useState({ text: "", isWrong: false });
  const [perUnit, setPerUnit] = useState({ text: "", isWrong: false });

  // Every opening starts from the branch's fees, not from what was typed and left last time.
  const [wasVisible, setWasVisible] = useState(false);
  // With two digits a fee of 199 becomes "1.99" and 250 becomes "2.5". If the currency's digits
  // are unknown, the fee is shown undivided, in minor units.
  if (visible !== wasVisible) {
    setWasVisible(visible);
    const inMajorUnits = (fee: number) => ({
      text: String(fee / 10 ** (feeDigits(branch.currency).digits ?? 0)),
      isWrong: false,
    });
    // The texts are filled on opening only, so they don't change while the sheet is closing.
    if (visible) {
      setBase(inMajorUnits(branch.deliveryFeeBasePence));
      setPerUnit(inMajorUnits(branch.deliveryFeePerKmPence));
    }
  }

  const apply = () => {
    // The bounds are in minor units: with two digits the highest amount is 21474836.47. Text that
    // can't be read or lies outside them gives null.
    const read = (text: string) =>
      parseMajorUnitsInRange(text, branch.currency, locale, 0, HIGHEST_FEE);
    const deliveryFeeBasePence = read(base.text);
    const deliveryFeePerKmPence = read(perUnit.text);
    // The comparison is with null because a fee of 0 is valid and would fail a plain truth test.
    if (deliveryFeeBasePence !== null && deliveryFeePerKmPence !== null) {
      onApply({ deliveryFeeBasePence, deliveryFeePerKmPence });
      return;
    }
    // Both fields are marked in one go, so staff see two mistakes at once, and the focus goes to
    // the upper one that is wrong.
    setBase({ ...base, isWrong: deliveryFeeBasePence === null });
    setPerUnit({ ...perUnit, isWrong: deliveryFeePerKmPence === null });
    (deliveryFeeBasePence === null ? baseField : perUnitField).current?.focus();
  };

  const errorOf = ({ isWrong }: typeof base) =>
    isWrong ? t("suite.restaurant.zones.feeInvalid") : undefined;
  return (
    <SuiteSheet
      visible={visible}
      title={t("suite.restaurant.zones.editFees")}
      onClose={onClose}
      footer={
        <SuiteButton fullWidth label={t("suite.restaurant.zones.applyFees")} onPress={apply} />
      }
    >
      <SuiteText tone="inkMuted">{t("suite.restaurant.zones.feesHint")}</SuiteText>
      <SuiteField
        ref={baseField}
        label={t("suite.restaurant.zones.baseFee")}
        value={base.text}
        error={errorOf(base)}
        maxLength={12}
        keyboardType="decimal-pad"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => perUnitField.current?.focus()}
        onChangeText={(text) => setBase({ text, isWrong: false })}
      />
      <SuiteField
        ref={perUnitField}
        label={t("suite.restaurant.zones.perUnitFee", { unit: feeLabel })}
        value={perUnit.text}
        error={errorOf(perUnit)}
        maxLength={12}
        keyboardType="decimal-pad"
        returnKeyType="done"
        onSubmitEditing={apply}
        onChangeText={(text) => setPerUnit({ text, isWrong: false })}
      />
    </SuiteSheet>
  );
}
