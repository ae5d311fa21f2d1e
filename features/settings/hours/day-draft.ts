import { extraDisplayRanges, type HourRow, isValidHm } from "@/lib/branch/opening-hours";
import type { MessageKey, Translate } from "@/lib/i18n";

/** A day's times as staff type them. */
export type DayDraft = { opens: string; closes: string; secondOpen: string; secondClose: string };

/** 0 is Sunday. */
export const DAY_NAMES: MessageKey[] = [
  "suite.restaurant.settings.sunday",
  "suite.restaurant.settings.monday",
  "suite.restaurant.settings.tuesday",
  "suite.restaurant.settings.wednesday",
  "suite.restaurant.settings.thursday",
  "suite.restaurant.settings.friday",
  "suite.restaurant.settings.saturday",
];

export function dayDraftOf(day: HourRow): DayDraft {
  const [second] = extraDisplayRanges(day);
  return {
    opens: day.openTime,
    closes: day.closeTime,
    secondOpen: second?.openTime ?? "",
    secondClose: second?.closeTime ?? "",
  };
}

/** The day as staff want it, open; fails with a text for them. */
export function dayFrom(day: HourRow, draft: DayDraft, t: Translate): HourRow {
  const opens = draft.opens.trim();
  const closes = draft.closes.trim();
  if (!isValidHm(opens) || !isValidHm(closes)) {
    throw new Error(t("suite.restaurant.settings.timeInvalid"));
  }
  const second = { openTime: draft.secondOpen.trim(), closeTime: draft.secondClose.trim() };
  const hasSecond = second.openTime !== "" || second.closeTime !== "";
  if (hasSecond && !(isValidHm(second.openTime) && isValidHm(second.closeTime))) {
    throw new Error(t("suite.restaurant.settings.extraTimeInvalid"));
  }
  return {
    ...day,
    openTime: opens,
    closeTime: closes,
    closed: false,
    // The editor shows the second period only; a third stays as long as there is a second.
    extraRanges: hasSecond ? [second, ...extraDisplayRanges(day).slice(1)] : undefined,
  };
}
