/*
 * Lists the restaurant's special days and lets staff add or remove them. Both ways end in the
 * local save, which works out the whole new list, stores it, puts it into the shared hub and only
 * then closes its sheet. Nothing can be saved until the records have been read. The sheets keep
 * their own open state here, while busy and blocked come from hours.
 */
import {
  SuiteBanner,
  SuiteButton,
  SuitePressable,
  SuiteText,
  useSuiteTheme,
  useSuiteToast,
} from "@tamzo/suite-ui";
import { useState } from "react";
import { View } from "react-native";
import { ConfirmSheet, SectionTitle, SettingsCard } from "@/kit/settings";
import { spokenDetails } from "@/kit/spoken-details";
import { useLastGiven } from "@/kit/use-last-given";
import { useMarketSnapshot } from "@/lib/branch/market";
import { type MessageKey, useTranslation } from "@/lib/i18n";
import { isSameValue } from "@/lib/same-value";
import { type HolidayRecord, type HolidayRow, parseHolidays, saveHolidays } from "../model";
import { AddHolidaySheet } from "./add-holiday-sheet";
import { holidayLine, withoutHoliday } from "./holiday-list";
import type { Hours } from "./use-hours";

/** The days on which the restaurant does otherwise than in its week. */
export function Holidays({ hours }: { hours: Hours }) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const toast = useSuiteToast();
  const locale = useMarketSnapshot((market) => market.locale);
  const [isAdding, setAdding] = useState(false);
  /** What the sheet sent and doesn't know to be stored. */
  const [sent, setSent] = useState<HolidayRecord>();
  // The row whose removal is being asked about; the question is open as long as there is one.
  const [leaving, setLeaving] = useState<HolidayRow>();
  // leaving is emptied the moment the question closes, so the text takes its name from here, or it
  // would go blank while the sheet is still in sight.
  const named = useLastGiven(leaving);
  const { hub, isSaving, isBlocked } = hours;
  // Must be exactly true: saving replaces the whole list, so one built on records that were never
  // read would wipe out the stored ones.
  const isReady = hub?.holidaysReady === true;
  // Speaks up only when no read is under way and one has ended, either with a hub that lacks the
  // holidays or with a message and no hub. Before the first read starts, neither is there and no
  // banner shows.
  const isMissing =
    !isReady && !hours.running && (hub !== undefined || hours.message !== undefined);
  const rows = isReady ? parseHolidays({ holidays: hub.holidayRecords }, locale) : [];

  const save = (
    listAfter: (records: HolidayRecord[]) => HolidayRecord[],
    message: MessageKey,
    close: () => void,
  ) => {
    // Also narrows the type, so that hub is known to exist in the code below.
    if (!isReady) return;
    hours.save(async () => {
      // listAfter returns a new list and leaves the hub's own untouched. The same list is then
      // sent and shown, so the screen and the platform agree without another read.
      const holidayRecords = listAfter(hub.holidayRecords);
      await saveHolidays(hub, holidayRecords);
      // A failed save throws before this line: the rows stay as they were and the sheet remains
      // open.
      hours.change((now) => ({ ...now, holidayRecords }));
      toast.show({ tone: "success", title: t(message) });
      close();
    });
  };
  const closeRemoval = () => setLeaving(undefined);

  return (
    <View style={{ gap: space[12] }}>
      <SectionTitle>{t("suite.restaurant.settings.holiday")}</SectionTitle>
      {isMissing && (
        <SuiteBanner
          compact
          tone="warning"
          title={t("suite.restaurant.settings.holidayLoadError")}
          actionLabel={t("suite.restaurant.settings.retry")}
          onAction={() => hours.load(hub ? "retrying" : "opening")}
        />
      )}
      {isReady && rows.length === 0 && (
        <SettingsCard>
          <SuiteText tone="inkMuted">{t("suite.restaurant.settings.holidayEmpty")}</SuiteText>
        </SettingsCard>
      )}
      {rows.map((row, at) => (
        <HolidayCard
          // biome-ignore lint/suspicious/noArrayIndexKey: a day may be listed twice.
          key={`${at} ${row.id}`}
          row={row}
          disabled={isSaving}
          onRemove={() => setLeaving(row)}
        />
      ))}
      <SuiteButton
        label={t("suite.restaurant.settings.holidayAdd")}
        variant="secondary"
        fullWidth
        disabled={isBlocked || !isReady}
        onPress={() => {
          // Each opening starts afresh, so a day entered again on purpose is added a second time
          // and not taken for a repeated attempt.
          setSent(undefined);
          setAdding(true);
        }}
      />
      <AddHolidaySheet
        visible={isAdding}
        busy={isSaving}
        onClose={() => setAdding(false)}
        onSave={(holiday) => {
          // An earlier attempt may have got through, and only its answer been lost.
          const wasSent = isSameValue(holiday, sent);
          // Noted before the answer is known. wasSent keeps the value from before this line, so
          // the first attempt always appends. Say the platform stores a day but the answer is
          // lost: if the same day is sent again and the records read since contain it, the list
          // goes out unchanged instead of with the day twice.
          setSent(holiday);
          save(
            (records) =>
              wasSent && records.some((record) => isSameValue(record, holiday))
                ? records
                : [...records, holiday],
            "suite.restaurant.settings.holidaySaved",
            () => setAdding(false),
          );
        }}
      />
      <ConfirmSheet
        visible={leaving !== undefined}
        destructive
        title={t("suite.restaurant.settings.holidayRemoveTitle")}
        body={t("suite.restaurant.settings.holidayRemoveBody", { name: named?.title ?? "" })}
        confirmLabel={t("suite.restaurant.settings.holidayRemove")}
        cancelLabel={t("suite.restaurant.settings.cancel")}
        busy={isSaving}
        onClose={closeRemoval}
        onConfirm={() =>
          leaving &&
          save(
            (records) => withoutHoliday(records, leaving),
            "suite.restaurant.settings.holidayRemoved",
            closeRemoval,
          )
        }
      />
    </View>
  );
}

/**
 * The card only reports the press; the question and the removal belong to the parent.
 */
type HolidayCardProps = { row: HolidayRow; disabled: boolean; onRemove: () => void };

function HolidayCard({ row, disabled, onRemove }: HolidayCardProps) {
  const { t } = useTranslation();
  const { control, fonts, space } = useSuiteTheme();
  const locale = useMarketSnapshot((market) => market.locale);
  // Serves as both the visible text and the accessibility label. As it is the same on every card,
  // the row's title and line are added as spoken details to tell the buttons apart.
  const remove = t("suite.restaurant.settings.holidayRemove");
  return (
    <SettingsCard radius={12} padding={12}>
      <View style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}>
        <View style={{ flex: 1, gap: space[2] }}>
          <SuiteText numberOfLines={2} style={{ fontFamily: fonts.bodyBold }}>
            {row.title}
          </SuiteText>
          <SuiteText variant="caption" tone="inkMuted" numberOfLines={2}>
            {holidayLine(row, locale, t)}
          </SuiteText>
        </View>
        <SuitePressable
          accessibilityLabel={remove}
          {...spokenDetails(row.title, holidayLine(row, locale, t))}
          disabled={disabled}
          onPress={onRemove}
          style={{
            minHeight: control.touch,
            justifyContent: "center",
            paddingLeft: space[8],
            ...(disabled && { opacity: 0.5 }),
          }}
        >
          <SuiteText tone="coral" style={{ fontFamily: fonts.bodySemi }}>
            {remove}
          </SuiteText>
        </SuitePressable>
      </View>
    </SettingsCard>
  );
}
