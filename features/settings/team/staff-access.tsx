/*
 * Draws the sheet of actions for a chosen colleague and the two dialogs that ask before access is
 * changed or the colleague removed. The step in the access object decides which of the three is
 * visible, and the buttons move between them through go. Nothing is changed from the sheet itself;
 * only the primary action of a dialog calls changeAccess or remove. This component keeps no state.
 */
import { SuiteButton, SuiteDialog, SuiteSheet, SuiteText } from "@tamzo/suite-ui";
import { useTranslation } from "@/lib/i18n";
import type { StaffAccess as Access } from "./use-staff-access";

/** What can be done about a colleague's access, and the question before each of it. */
export function StaffAccess({ access }: { access: Access }) {
  const { t } = useTranslation();
  const { step, member, isSuspended, isBusy, go } = access;
  // The member can be missing and a name can be empty; in both cases the dialogs use the word for
  // the staff role, so their text has no gap.
  const name = member?.name || t("suite.restaurant.settings.staffRole");
  // Used on the sheet's button and on the dialog's primary action, so the two can't differ.
  const accessLabel = t(
    isSuspended ? "suite.restaurant.settings.unsuspend" : "suite.restaurant.settings.suspend",
  );
  // Leaving a question leads back to the sheet, not out of the whole flow; only the sheet goes to
  // "closed".
  const back = () => go("choosing");
  // Spread into both dialogs, so they are left in the same way. While a change runs, neither
  // dismissing nor cancelling works, which keeps the question open until isBusy ends. The const
  // assertion keeps "ghost" a literal type instead of a plain string.
  const question = {
    dismissDisabled: isBusy,
    onClose: back,
    secondaryAction: {
      label: t("suite.restaurant.settings.cancel"),
      variant: "ghost",
      disabled: isBusy,
      onPress: back,
    },
  } as const;

  // All three are rendered at any step, and each compares step with its own value, so at most one
  // is visible; "closed" matches none.
  return (
    <>
      <SuiteSheet
        visible={step === "choosing"}
        title={t("suite.restaurant.settings.staffActions")}
        dismissDisabled={isBusy}
        onClose={() => go("closed")}
      >
        <SuiteText tone="inkMuted" numberOfLines={2}>
          {member?.name}
        </SuiteText>
        <SuiteButton
          label={accessLabel}
          variant="secondary"
          fullWidth
          disabled={isBusy}
          onPress={() => go("access")}
        />
        <SuiteButton
          label={t("suite.restaurant.settings.remove")}
          variant="destructive"
          fullWidth
          disabled={isBusy}
          onPress={() => go("removal")}
        />
        <SuiteButton
          label={t("suite.restaurant.settings.cancel")}
          variant="ghost"
          fullWidth
          disabled={isBusy}
          onPress={() => go("closed")}
        />
      </SuiteSheet>
      <SuiteDialog
        {...question}
        visible={step === "access"}
        title={t(
          isSuspended
            ? "suite.restaurant.settings.restoreConfirmTitle"
            : "suite.restaurant.settings.suspendConfirmTitle",
        )}
        body={t(
          isSuspended
            ? "suite.restaurant.settings.restoreConfirmBody"
            : "suite.restaurant.settings.suspendConfirmBody",
          { name },
        )}
        primaryAction={{
          label: accessLabel,
          variant: isSuspended ? "primary" : "destructive",
          loading: isBusy,
          disabled: isBusy,
          onPress: access.changeAccess,
        }}
      />
      <SuiteDialog
        {...question}
        visible={step === "removal"}
        title={t("suite.restaurant.settings.removeConfirm")}
        body={t("suite.restaurant.settings.removeBody", { name })}
        primaryAction={{
          label: t("suite.restaurant.settings.remove"),
          variant: "destructive",
          loading: isBusy,
          disabled: isBusy,
          onPress: access.remove,
        }}
      />
    </>
  );
}
