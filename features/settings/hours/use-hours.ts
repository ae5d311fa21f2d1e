import { useSuiteToast } from "@tamzo/suite-ui";
import { useEffect, useState } from "react";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { usePrefsStore } from "@/lib/account/prefs";
import { messageFromApiError } from "@/lib/api";
import { followsHours } from "@/lib/branch/follows-hours";
import { type HourRow, isValidHm } from "@/lib/branch/opening-hours";
import { useTranslation } from "@/lib/i18n";
import { resetKitchenWidgetReadCache } from "@/lib/kitchen/restaurant-reads";
import { type SettingsHub, saveHours } from "../model";
import { useHubRead } from "../use-hub-read";
import { type DayDraft, dayDraftOf, dayFrom } from "./day-draft";

/** Which switch is being saved; a number is a weekday's. */
export type BusySwitch = number | "autoAccept" | "autoPause";

/** The day in the editor; it stays what it was while the editor fades out. */
type DayEdit = {
  isOpen: boolean;
  day: HourRow;
  draft: DayDraft;
  /** A save that failed may have arrived: the day must go out again, also when it is put back. */
  wasSent: boolean;
};

export type Hours = ReturnType<typeof useHours>;

/** The opening hours screen: what it shows, and the one thing that may be saved at a time. */
export function useHours() {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const [edit, setEdit] = useState<DayEdit>();
  const saving = useOneAtATime();
  const switching = useOneAtATime();
  const [busySwitch, setBusySwitch] = useState<BusySwitch>();
  const isBlocked = saving.isBusy || switching.isBusy;
  const isHeld = isBlocked || edit?.isOpen === true;
  const { data: hub, running, error, load, change, drop, ...read } = useHubRead(isHeld);
  useOwnAutoPause(hub);

  /** What was asked for before a save can't know of it. */
  const write = (save: () => Promise<void>) => read.write(save).finally(drop);

  /** The week that is being saved shows at once. */
  const [newWeek, setNewWeek] = useState<HourRow[]>();
  const week = hub?.hoursReady ? (newWeek ?? hub.hours) : [];

  const writeDay = async (shown: SettingsHub, day: HourRow, wasSent = false) => {
    const changed = week.map((row) => (row.dayOfWeek === day.dayOfWeek ? day : row));
    const known = wasSent
      ? shown.hours.filter((row) => row.dayOfWeek !== day.dayOfWeek)
      : shown.hours;
    setNewWeek(changed);
    try {
      const hours = await saveHours({ ...shown, hours: known }, changed);
      change((now) => ({ ...now, hours }));
    } finally {
      setNewWeek(undefined);
    }
    resetKitchenWidgetReadCache();
    toast.show({ tone: "success", title: t("suite.restaurant.settings.hoursSaved") });
  };

  const runSwitch = (name: BusySwitch, work: () => Promise<void>) =>
    switching.run(() => {
      setBusySwitch(name);
      return write(work);
    });

  const editDay = (day: HourRow) => {
    if (!isBlocked) setEdit({ isOpen: true, day, draft: dayDraftOf(day), wasSent: false });
  };
  const closeEditor = () => setEdit((last) => last && { ...last, isOpen: false });

  const missingHours =
    hub && !hub.hoursReady && !running ? t("suite.restaurant.settings.hoursLoadError") : undefined;

  return {
    hub,
    week,
    running,
    message: error ? messageFromApiError(error, t) : missingHours,
    load: (kind: "opening" | "retrying" | "pulling") => void load(kind),
    change,
    isSaving: saving.isBusy,
    /** Saves something, and then shows what the platform makes of it. */
    save: (work: () => Promise<void>) => saving.run(() => write(work).then(read.readAfterwards)),
    isBlocked,
    busySwitch: switching.isBusy ? busySwitch : undefined,
    runSwitch,

    switchDay: (day: HourRow, isOpen: boolean) => {
      if (!hub) return;
      // Without times it would be stored as closed.
      if (isOpen && !(isValidHm(day.openTime) && isValidHm(day.closeTime))) editDay(day);
      else runSwitch(day.dayOfWeek, () => writeDay(hub, { ...day, closed: !isOpen }));
    },

    edit,
    editDay,
    closeEditor,
    changeDay: (draft: DayDraft) => setEdit((last) => last && { ...last, draft }),
    saveDay: () => {
      if (!hub || !edit?.isOpen) return;
      saving.run(async () => {
        const day = dayFrom(edit.day, edit.draft, t);
        setEdit((last) => last && { ...last, wasSent: true });
        await write(() => writeDay(hub, day, edit.wasSent));
        closeEditor();
      });
    },
  };
}

/** This device follows what the platform says of the branch. */
function useOwnAutoPause(hub: SettingsHub | undefined) {
  const onPlatform = followsHours(hub?.branch);
  const setAutoPause = usePrefsStore((prefs) => prefs.setAutoPauseKitchen);
  useEffect(() => {
    if (onPlatform !== undefined) void setAutoPause(onPlatform);
  }, [onPlatform, setAutoPause]);
}
