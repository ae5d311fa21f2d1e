/*
 * Collects the date and label of a closed day and hands them to onSave once the date holds up. The
 * parent owns visible and busy and does the storing; the sheet owns only the draft, which starts
 * empty at each opening. Save checks the date against today in the restaurant's market, not in the
 * zone of the device.
 */
import { isSuiteDateString, SuiteDateField, SuiteField } from "@tamzo/suite-ui";
import { useState } from "react";
import { EditSheet } from "@/kit/settings";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { isoDate } from "@/lib/sales/report-range";
import type { HolidayRecord } from "../model";
import { useSheetTexts } from "../use-sheet-texts";

type AddHolidaySheetProps = {
  visible: boolean;
  busy: boolean;
  onSave: (holiday: HolidayRecord) => void;
  onClose: () => void;
};

/**
 * Shared as the starting draft and never changed in place, since each edit spreads into a new
 * object.
 */
const EMPTY = { date: "", label: "", error: undefined as string | undefined };

/** Adds a day on which the restaurant is closed. */
export function AddHolidaySheet({ visible, busy, onSave, onClose }: AddHolidaySheetProps) {
  const { t } = useTranslation();
  const texts = useSheetTexts();
  const { locale, timezone } = useMarketSnapshot();
  const today = useByTheClock((now) => isoDate(new Date(now), timezone));
  const [draft, setDraft] = useState(EMPTY);
  const [wasVisible, setWasVisible] = useState(visible);
  // Setting state during render makes React render again before it shows anything, so an old draft
  // never flashes up. The draft is cleared on opening and not on closing, which leaves the fields
  // filled while the sheet goes.
  if (wasVisible !== visible) {
    setWasVisible(visible);
    if (visible) setDraft(EMPTY);
  }

  const invalid = t("suite.restaurant.settings.holidayNeedDate");
  const past = t("suite.restaurant.settings.holidayDatePast");
  const save = () => {
    const date = draft.date.trim();
    // The form is checked first, because the comparison after it is one of plain text and holds
    // only for well-formed dates: within a year, 03-09 sorts before 03-10. Today itself passes.
    const error = !isSuiteDateString(date) ? invalid : date < today ? past : undefined;
    // Also clears the message of an earlier attempt when the date is now right.
    setDraft({ ...draft, error });
    // A label of blanks only is sent as undefined, not as an empty text.
    if (!error) onSave({ date, label: draft.label.trim() || undefined, closed: true });
  };

  return (
    <EditSheet
      {...texts}
      visible={visible}
      title={t("suite.restaurant.settings.holidayAdd")}
      busy={busy}
      dirty={(draft.date + draft.label).trim() !== ""}
      onSave={save}
      onClose={onClose}
    >
      <SuiteDateField
        label={t("suite.restaurant.settings.holidayDate")}
        placeholder={t("suite.restaurant.settings.holidayDatePlaceholder")}
        locale={locale}
        min={today}
        invalidMessage={invalid}
        rangeMessage={past}
        error={draft.error}
        value={draft.date}
        onChange={(date) => setDraft({ ...draft, date, error: undefined })}
      />
      <SuiteField
        label={t("suite.restaurant.settings.holidayLabel")}
        maxLength={120}
        returnKeyType="done"
        value={draft.label}
        onChangeText={(label) => setDraft({ ...draft, label })}
      />
    </EditSheet>
  );
}
