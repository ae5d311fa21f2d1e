/*
 * Renders the sheet in which one option and its choices are typed, and the dialog that asks before
 * typed work is dropped. The values live in the `sheet` state passed in: fields send patches
 * through `change`, and `addOption` answers with a fault or with nothing. What the component keeps
 * itself is a map of the text inputs, which turns the place of a fault into keyboard focus. The
 * return key uses the same map to walk from the option's name through the name and price of each
 * row, and in the last price it submits.
 */
import {
  SuiteButton,
  SuiteErrorText,
  SuiteField,
  SuiteRadioGroup,
  SuiteSheet,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useRef } from "react";
import { type TextInputInstance, View } from "react-native";
import { DiscardDialog } from "@/kit/discard-dialog";
import { useLastGiven } from "@/kit/use-last-given";
import { useTranslation } from "@/lib/i18n";
import { blankChoice, blankOption, type ChoiceDraft, type OptionFault } from "./option-draft";
import type { OptionSheetState } from "./use-option-sheet";

type OptionSheetProps = { sheet: OptionSheetState; disabled: boolean };

/**
 * Where a fault lies or the focus goes: the option's own name, or one part of one choice row,
 * counted from 0.
 */
type Place = OptionFault["at"];

/**
 * A Map compares objects by identity, and places are built anew on each render, so they are
 * flattened to strings. The price in the third row, { row: 2, part: "price" }, becomes "price 2";
 * the option's name stays "name", which can't clash because row keys end in a number.
 */
const keyOf = (place: Place) => (place === "name" ? "name" : `${place.part} ${place.row}`);

export function OptionSheet({ sheet, disabled }: OptionSheetProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const fields = useRef(new Map<string, TextInputInstance | null>());
  const { fault, change } = sheet;
  // The fields below are built even while `sheet.option` is undefined and the sheet is hidden, so
  // there has to be some option to read from.
  const option = useLastGiven(sheet.option) ?? blankOption;
  const { choices } = option;
  // Does nothing where no input is registered or the entry is null.
  const focus = (place: Place) => fields.current.get(keyOf(place))?.focus();
  // React calls this with the input when it mounts and with null when it goes. The callback is a
  // new function on each render, so the entry is cleared and set again each time.
  const fieldAt = (place: Place) => (input: TextInputInstance | null) => {
    fields.current.set(keyOf(place), input);
  };
  const submit = () => {
    // The fault is taken from the answer because `fault` above still belongs to the render before
    // this submit.
    const found = sheet.addOption();
    if (found) focus(found.at);
  };
  // Copies the list and the one row that changes. With three rows, a patch for row 1 leaves the
  // objects of rows 0 and 2 as they are.
  const changeChoice = (row: number, patch: Partial<ChoiceDraft>) =>
    change({ choices: choices.map((each, at) => (at === row ? { ...each, ...patch } : each)) });
  // A fault in the option's name shows at that field; one in any row shows once, below all the
  // rows. At most one of the two is set.
  const nameFault = fault?.at === "name" ? fault : undefined;
  const choicesFault = fault && !nameFault ? fault : undefined;

  return (
    <>
      <SuiteSheet
        visible={sheet.option !== undefined}
        title={
          option.localId === null
            ? t("suite.restaurant.menu.addOptionTitle")
            : t("suite.restaurant.menu.editOptionTitle")
        }
        dismissDisabled={disabled}
        onClose={sheet.closeOptionEditor}
      >
        <SuiteField
          ref={fieldAt("name")}
          label={t("suite.restaurant.menu.optionName")}
          value={option.name}
          onChangeText={(name) => change({ name })}
          error={nameFault && t(nameFault.message)}
          maxLength={256}
          editable={!disabled}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => focus({ row: 0, part: "name" })}
        />
        <SuiteRadioGroup
          accessibilityLabel={t("suite.restaurant.menu.optionRequiredToggle")}
          value={option.required ? "required" : "optional"}
          options={[
            { value: "required", label: t("suite.restaurant.menu.optionRequiredChoice") },
            { value: "optional", label: t("suite.restaurant.menu.optionOptionalChoice") },
          ]}
          disabled={disabled}
          onChange={(value) => change({ required: value === "required" })}
        />
        {choices.map((choice, row) => {
          // Worked out on each render: once a row is added, the former last price leads on to the
          // new row instead of submitting.
          const isLast = row === choices.length - 1;
          return (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: rows are only ever added at the end.
              key={row}
              style={{ flexDirection: "row", flexWrap: "wrap", gap: space[8] }}
            >
              <SuiteField
                ref={fieldAt({ row, part: "name" })}
                label={t("suite.restaurant.menu.choiceName")}
                accessibilityLabel={t("suite.restaurant.menu.choiceNameA11y", { number: row + 1 })}
                value={choice.name}
                onChangeText={(name) => changeChoice(row, { name })}
                maxLength={256}
                editable={!disabled}
                returnKeyType="next"
                submitBehavior="submit"
                onSubmitEditing={() => focus({ row, part: "price" })}
                containerStyle={{ flexBasis: "58%", flexGrow: 1 }}
              />
              <SuiteField
                ref={fieldAt({ row, part: "price" })}
                label={t("suite.restaurant.menu.choicePrice")}
                accessibilityLabel={t("suite.restaurant.menu.choicePriceA11y", { number: row + 1 })}
                value={choice.price}
                onChangeText={(price) => changeChoice(row, { price })}
                keyboardType="decimal-pad"
                maxLength={12}
                editable={!disabled}
                returnKeyType={isLast ? "done" : "next"}
                submitBehavior="submit"
                onSubmitEditing={() => (isLast ? submit() : focus({ row: row + 1, part: "name" }))}
                containerStyle={{ flexBasis: 110, flexGrow: 1 }}
              />
            </View>
          );
        })}
        {choicesFault && <SuiteErrorText>{t(choicesFault.message)}</SuiteErrorText>}
        <SuiteButton
          label={t("suite.restaurant.menu.addChoice")}
          variant="ghost"
          size="sm"
          disabled={disabled}
          onPress={() => change({ choices: [...choices, blankChoice] })}
        />
        <SuiteButton
          label={t("suite.restaurant.menu.saveOption")}
          fullWidth
          disabled={
            disabled || !option.name.trim() || choices.every((choice) => !choice.name.trim())
          }
          onPress={submit}
        />
      </SuiteSheet>
      <DiscardDialog
        visible={sheet.isAsking}
        onKeep={sheet.keepEditing}
        onDiscard={sheet.discard}
      />
    </>
  );
}
