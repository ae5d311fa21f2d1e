/*
 * Draws the form for inviting a colleague, with the question about discarding it alongside. The
 * draft, its faults and the open and busy states all live in `invite`; this component keeps only
 * the two field refs. Typing goes out through change and comes back as the draft, while the save
 * button and the email keyboard's done key both run send. Closing goes through requestClose, so
 * `invite` decides whether to ask first.
 */
import { SuiteBanner, SuiteField, SuiteSegmented, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { useRef } from "react";
import { type TextInputInstance, View } from "react-native";
import { DiscardDialog } from "@/kit/discard-dialog";
import { EditSheet } from "@/kit/settings";
import { useTranslation } from "@/lib/i18n";
import type { StaffRoleKey } from "../staff-rows";
import type { Invite } from "./use-invite";

/**
 * Sets the order of the choices on screen. Each key also ends a translation key, so a new role
 * needs its text too.
 */
const ROLES: StaffRoleKey[] = ["staffRole", "reception", "owner"];

export function InviteSheet({ invite }: { invite: Invite }) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  // The refs let the phone keyboard's next key move on to the email, and let send return to the
  // field at fault.
  const phoneField = useRef<TextInputInstance>(null);
  const emailField = useRef<TextInputInstance>(null);
  const { draft, faults, isBusy, change } = invite;

  // Focuses the first field at fault, from top to bottom: with both wrong, the phone gets it.
  // Without faults the focus stays where it is.
  const send = () => {
    // Uses the faults that submit returns, because `faults` above still belongs to the render in
    // which this function was made.
    const found = invite.submit();
    if (found.phone) phoneField.current?.focus();
    else if (found.email) emailField.current?.focus();
  };

  return (
    <>
      <EditSheet
        visible={invite.isOpen}
        title={t("suite.restaurant.settings.inviteTitle")}
        saveLabel={t("suite.restaurant.settings.inviteSend")}
        cancelLabel={t("suite.restaurant.settings.cancel")}
        busy={isBusy}
        onSave={send}
        onClose={invite.requestClose}
      >
        <SuiteField
          ref={phoneField}
          label={t("suite.restaurant.settings.invitePhone")}
          error={faults.phone && t(faults.phone)}
          editable={!isBusy}
          maxLength={32}
          keyboardType="phone-pad"
          autoComplete="tel"
          textContentType="telephoneNumber"
          returnKeyType="next"
          submitBehavior="submit"
          value={draft.phone}
          onChangeText={(phone) => change({ phone })}
          onSubmitEditing={() => emailField.current?.focus()}
        />
        <SuiteField
          ref={emailField}
          label={t("suite.restaurant.settings.inviteEmail")}
          error={faults.email && t(faults.email)}
          editable={!isBusy}
          maxLength={254}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="email"
          textContentType="emailAddress"
          returnKeyType="done"
          value={draft.email}
          onChangeText={(email) => change({ email })}
          onSubmitEditing={send}
        />
        <SuiteBanner compact tone="info" title={t("suite.restaurant.settings.inviteHelp")} />
        <View style={{ gap: space[8] }}>
          <SuiteText variant="label">{t("suite.restaurant.settings.inviteRole")}</SuiteText>
          <SuiteSegmented
            accessibilityLabel={t("suite.restaurant.settings.inviteRole")}
            items={ROLES.map((key) => ({ key, label: t(`suite.restaurant.settings.${key}`) }))}
            value={draft.role}
            disabled={isBusy}
            onChange={(role) => change({ role })}
          />
        </View>
      </EditSheet>
      <DiscardDialog visible={invite.isAsking} onKeep={invite.goOn} onDiscard={invite.discard} />
    </>
  );
}
