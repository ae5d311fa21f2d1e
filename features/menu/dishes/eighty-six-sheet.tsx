/*
 * Offers the times for which a dish can go off the menu, one button for each entry of OFF_TIMES. A
 * press works out the end of that time and hands it to onConfirm; closing the sheet is left to the
 * parent, which takes the item away.
 */
import { SuiteButton, SuiteSheet, SuiteText } from "@tamzo/suite-ui";
import { useState } from "react";
import { useLastGiven } from "@/kit/use-last-given";
import { getMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { serverNow } from "@/lib/server-clock";
import type { MenuItem } from "../model";
import { OFF_TIMES } from "./off-times";

type EightySixSheetProps = {
  /** The dish that is to go off the menu; undefined while nobody is asked. */
  item: MenuItem | undefined;
  busy: boolean;
  onClose: () => void;
  /**
   * The end of the time off, or null when the dish stays off until somebody switches it on.
   */
  onConfirm: (until: string | null) => void;
};

/** Asks for how long a dish can't be ordered. */
export function EightySixSheet({ item, busy, onClose, onConfirm }: EightySixSheetProps) {
  const { t } = useTranslation();
  // Not reset when the sheet closes, so it counts only together with busy.
  const [chosen, setChosen] = useState<string>();
  const shown = useLastGiven(item);
  return (
    <SuiteSheet
      visible={item !== undefined}
      title={t("suite.restaurant.menu.eightySixTitle")}
      dismissDisabled={busy}
      onClose={onClose}
    >
      <SuiteText variant="bodyLg" tone="inkSecondary">
        {shown?.name}
      </SuiteText>
      {OFF_TIMES.map(({ label, until }) => (
        <SuiteButton
          key={label}
          label={t(label)}
          variant="secondary"
          fullWidth
          disabled={busy}
          loading={busy && chosen === label}
          onPress={() => {
            setChosen(label);
            // Reckoned at the press and by the server's clock: 30 minutes from 12:00 there end at
            // 12:30, even if the device says 10:00.
            onConfirm(until(serverNow(), getMarketSnapshot().timezone));
          }}
        />
      ))}
    </SuiteSheet>
  );
}
