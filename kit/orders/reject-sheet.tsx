/*
 * Asks why an order is declined and hands the reason to the caller. Each reason has a key, which
 * selects the radio button and its translated label, and an apiValue, which is what gets sent.
 */
import {
  SuiteButton,
  SuiteRadioGroup,
  SuiteSheet,
  SuiteText,
  useIsAnswerable,
} from "@tamzo/suite-ui";
import { useState } from "react";
import { useTranslation } from "@/lib/i18n";
import { REJECT_REASONS, type RejectReason } from "@/lib/order-model";

export type RejectSheetProps = {
  visible: boolean;
  busy?: boolean;
  /** The kitchen has another order's answer to send first. */
  waiting?: boolean;
  onClose: () => void;
  /** Gets the reason as the server knows it, whatever the language of the screen. */
  onConfirm: (reason: string) => void;
};

export function RejectSheet(props: RejectSheetProps) {
  // Busy locks the whole sheet, including the reasons and dismissal; waiting holds back just the
  // button, so a reason can still be picked.
  const { visible, busy = false, waiting = false, onClose, onConfirm } = props;
  const { t } = useTranslation();
  // Nothing resets this on opening, so the last reason stays chosen as long as the sheet is
  // mounted. The list must not be empty, since its first entry is the starting value.
  const [reason, setReason] = useState<RejectReason>(REJECT_REASONS[0]);
  // Follows each opening, so that a double tap on the button that opened the sheet can't decline
  // the order as well.
  const isAnswerable = useIsAnswerable(visible);

  return (
    <SuiteSheet
      visible={visible}
      onClose={onClose}
      dismissDisabled={busy}
      title={t("suite.restaurant.ops.declineTitle")}
      footer={
        <SuiteButton
          label={t("suite.restaurant.ops.decline")}
          variant="destructive"
          fullWidth
          loading={busy}
          waiting={waiting || !isAnswerable}
          onPress={() => onConfirm(reason.apiValue)}
        />
      }
    >
      <SuiteText tone="inkMuted" numberOfLines={4}>
        {t("suite.restaurant.ops.declineBody")}
      </SuiteText>
      <SuiteRadioGroup
        accessibilityLabel={t("suite.restaurant.ops.declineTitle")}
        value={reason.key}
        disabled={busy}
        options={REJECT_REASONS.map(({ key }) => ({
          value: key,
          label: t(`suite.restaurant.ops.reject.${key}`),
        }))}
        onChange={(key) =>
          setReason(REJECT_REASONS.find((each) => each.key === key) ?? REJECT_REASONS[0])
        }
      />
    </SuiteSheet>
  );
}
