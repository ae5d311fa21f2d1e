/*
 * Asks staff to confirm before an invitation is cancelled. It shows while `asked` holds a member,
 * and closing it in any way counts as keeping the invitation. While the request runs, both buttons
 * and dismissal are locked.
 */
import { SuiteDialog } from "@tamzo/suite-ui";
import { useLastGiven } from "@/kit/use-last-given";
import { useTranslation } from "@/lib/i18n";
import type { Invitations } from "./use-invitations";

export function CancelInvitationDialog({ invitations }: { invitations: Invitations }) {
  const { t } = useTranslation();
  const { asked, isBusy, cancel, keep } = invitations;
  // The body reads from this and not from `asked`, which is already undefined when the dialog is
  // told to hide.
  const member = useLastGiven(asked);
  return (
    <SuiteDialog
      visible={asked !== undefined}
      title={t("suite.restaurant.settings.cancelInviteTitle")}
      body={t("suite.restaurant.settings.cancelInviteBody", {
        recipient:
          member?.email ||
          member?.phone ||
          member?.name ||
          t("suite.restaurant.settings.pendingBadge"),
      })}
      primaryAction={{
        label: t("suite.restaurant.settings.cancelInvite"),
        variant: "destructive",
        loading: isBusy,
        disabled: isBusy,
        onPress: cancel,
      }}
      secondaryAction={{
        label: t("suite.restaurant.settings.keepInvite"),
        variant: "ghost",
        disabled: isBusy,
        onPress: keep,
      }}
      dismissDisabled={isBusy}
      onClose={keep}
    />
  );
}
