import { useSuiteToast } from "@tamzo/suite-ui";
import { useState } from "react";
import { useTranslation } from "@/lib/i18n";
import type { MenuModifierGroup } from "../model";
import {
  blankOption,
  type OptionDraft,
  type OptionFault,
  optionDraftOf,
  optionSnapshot,
  readOption,
} from "./option-draft";

type Sheet = {
  option: OptionDraft;
  /** As it was when the sheet opened. */
  opened: OptionDraft;
  fault?: OptionFault;
};

export type OptionSheetState = ReturnType<typeof useOptionSheet>;

/** The sheet in which an option group is put together. Only the draft of the dish changes. */
export function useOptionSheet(
  groups: MenuModifierGroup[],
  currency: string | null,
  onGroups: (groups: MenuModifierGroup[]) => void,
) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const [sheet, setSheet] = useState<Sheet>();
  const [isAsking, setAsking] = useState(false);

  const open = (option: OptionDraft) => setSheet({ option, opened: option });
  const tellNoCurrency = () =>
    toast.show({ tone: "warning", title: t("suite.restaurant.menu.needCurrency") });
  const close = () => {
    setAsking(false);
    setSheet(undefined);
  };

  return {
    option: sheet?.option,
    fault: sheet?.fault,
    isAsking,
    openNew: () => open(blankOption),
    openGroup: (group: MenuModifierGroup) => {
      if (currency === null) tellNoCurrency();
      else open(optionDraftOf(group, currency));
    },

    /** What is wrong with the field that changes is no longer shown. */
    change: (patch: Partial<OptionDraft>) =>
      setSheet((shown) => {
        if (!shown) return shown;
        const isSettled = (shown.fault?.at === "name" ? "name" : "choices") in patch;
        const fault = isSettled ? undefined : shown.fault;
        return { ...shown, fault, option: { ...shown.option, ...patch } };
      }),

    /** Puts the group into the draft; else tells what is wrong, for the sheet to lead there. */
    addOption: (): OptionFault | undefined => {
      if (!sheet) return undefined;
      if (currency === null) {
        tellNoCurrency();
        return undefined;
      }
      const result = readOption(sheet.option, groups, currency);
      if ("fault" in result) {
        setSheet({ ...sheet, fault: result.fault });
        return result.fault;
      }
      const { group } = result;
      const isKnown = groups.some(({ localId }) => localId === group.localId);
      onGroups(
        isKnown
          ? groups.map((other) => (other.localId === group.localId ? group : other))
          : [...groups, group],
      );
      close();
      return undefined;
    },

    /** Asks first where something was typed. */
    closeOptionEditor: () => {
      if (sheet && optionSnapshot(sheet.option) !== optionSnapshot(sheet.opened)) setAsking(true);
      else close();
    },
    keepEditing: () => setAsking(false),
    discard: close,
  };
}
