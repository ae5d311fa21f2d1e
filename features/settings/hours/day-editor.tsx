/*
 * Edits the opening times of one day in a sheet. The draft lives in the shared hours object: each
 * keystroke sends a whole new draft to changeDay, and the text comes back through edit. The sheet
 * counts as dirty when the draft differs from the day's own times, or once it was sent, since the
 * platform may then hold something else than the day shown.
 */
import { SuiteField, SuiteText } from "@tamzo/suite-ui";
import { useRef } from "react";
import type { TextInputInstance } from "react-native";
import { EditSheet } from "@/kit/settings";
import { type MessageKey, useTranslation } from "@/lib/i18n";
import { isSameValue } from "@/lib/same-value";
import { useSheetTexts } from "../use-sheet-texts";
import { DAY_NAMES, type DayDraft, dayDraftOf } from "./day-draft";
import type { Hours } from "./use-hours";

/**
 * The order matters twice: the keyboard moves through the fields in it, and the sheet puts its
 * hint after the first two, between the main period and the second.
 */
const FIELDS: { name: keyof DayDraft; label: MessageKey }[] = [
  { name: "opens", label: "suite.restaurant.settings.openTime" },
  { name: "closes", label: "suite.restaurant.settings.closeTime" },
  { name: "secondOpen", label: "suite.restaurant.settings.extraOpen" },
  { name: "secondClose", label: "suite.restaurant.settings.extraClose" },
];

export function DayEditor({ hours }: { hours: Hours }) {
  const { t } = useTranslation();
  const texts = useSheetTexts();
  // Holds each input under its position in FIELDS, so that one field can focus the next.
  const inputs = useRef<(TextInputInstance | null)[]>([]);
  const { edit } = hours;
  // Must stay below the hooks, because React needs the same hooks in every render, with or without
  // a day to edit.
  if (!edit) return null;
  const { day, draft, isOpen, wasSent } = edit;

  const fields = FIELDS.map(({ name, label }, at) => {
    // With four fields the last is at 3. It closes the keyboard, while the others keep it up for
    // the next field; focusing position 4 finds nothing and does nothing.
    const isLast = at === FIELDS.length - 1;
    return (
      <SuiteField
        key={name}
        ref={(input) => {
          inputs.current[at] = input;
        }}
        label={t(label)}
        placeholder={t("suite.restaurant.settings.timePlaceholder")}
        keyboardType="numbers-and-punctuation"
        autoCorrect={false}
        maxLength={5}
        returnKeyType={isLast ? "done" : "next"}
        submitBehavior={isLast ? "blurAndSubmit" : "submit"}
        value={draft[name]}
        onChangeText={(text) => hours.changeDay({ ...draft, [name]: text })}
        onSubmitEditing={() => inputs.current[at + 1]?.focus()}
      />
    );
  });

  return (
    <EditSheet
      {...texts}
      visible={isOpen}
      title={t("suite.restaurant.settings.editDay", {
        day: t(DAY_NAMES[day.dayOfWeek] ?? "suite.restaurant.settings.dash"),
      })}
      busy={hours.isSaving}
      dirty={wasSent || !isSameValue(draft, dayDraftOf(day))}
      onSave={hours.saveDay}
      onClose={hours.closeEditor}
    >
      {fields.slice(0, 2)}
      <SuiteText variant="caption" tone="inkMuted">
        {t("suite.restaurant.settings.extraPeriodsHint")}
      </SuiteText>
      {fields.slice(2)}
    </EditSheet>
  );
}
