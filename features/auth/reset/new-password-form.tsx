/*
 * Takes the texted code and the new password twice, and sends them for the phone number it was
 * given. The texts and their faults are two state objects with the same keys, which lets one
 * handler factory serve all three fields. Submitting checks everything first and sends only
 * without a fault; the shared request then locks the fields and ends the flow.
 */
import {
  SuiteButton,
  SuiteErrorText,
  SuiteOtpField,
  SuiteText,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useRef, useState } from "react";
import { type TextInputInstance, View } from "react-native";
import { api } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { PasswordField } from "../password-field";
import { type NewPassword, type NewPasswordFaults, newPasswordFaults } from "./reset-faults";
import type { ResetRequest } from "./use-reset-request";

export function NewPasswordForm({ request, phone }: { request: ResetRequest; phone: string }) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const [typed, setTyped] = useState<NewPassword>({ code: "", password: "", confirmation: "" });
  const [faults, setFaults] = useState<NewPasswordFaults>({});
  const confirmationField = useRef<TextInputInstance>(null);

  // Makes the change handler for one field. Typing clears that field's fault alone; the others
  // stay until the next submit checks everything again.
  const change = (field: keyof NewPassword) => (text: string) => {
    // A password manager fills both fields before the form is drawn again.
    setTyped((held) => ({ ...held, [field]: text }));
    // The key stays behind with the value undefined. That does no harm, because submit counts the
    // keys of a fresh result and not of this state.
    setFaults((held) => ({ ...held, [field]: undefined }));
  };

  const submit = () => {
    const found = newPasswordFaults(typed);
    setFaults(found);
    // A key exists only where a fault was found. The code "12345" with two good passwords gives
    // one key, so the form shows that fault and sends nothing.
    if (Object.keys(found).length > 0) return;
    // The finish call must stay behind the await: when the platform refuses the code, the
    // rejection skips it, and the form stays open with its texts.
    request.send(async () => {
      await api.resetPasswordWithOtp({ phone, otp: typed.code, password: typed.password });
      request.finish(t("suite.restaurant.staffAuth.resetDone"));
    });
  };

  // What both password fields have in common. Each caller adds its label and its return key: the
  // first field moves on to the confirmation, the second submits.
  const passwordField = (field: "password" | "confirmation") => ({
    value: typed[field],
    error: faults[field] && t(faults[field]),
    onChangeText: change(field),
    placeholder: t("suite.auth.passwordPlaceholder"),
    autoComplete: "new-password" as const,
    editable: !request.isBusy,
  });

  return (
    <>
      {/* No wider than the boxes, so that they start where the texts and the other fields do. */}
      <View style={{ gap: space[8], width: "100%", maxWidth: 336 }}>
        <SuiteText variant="caption">{t("suite.auth.enterCode")}</SuiteText>
        <SuiteOtpField
          value={typed.code}
          onChange={change("code")}
          accessibilityLabel={t("suite.auth.enterCode")}
          accessibilityDigitLabel={(digit, length) => t("suite.auth.otpDigit", { digit, length })}
          disabled={request.isBusy}
          error={faults.code !== undefined}
        />
        {faults.code && <SuiteErrorText>{t(faults.code)}</SuiteErrorText>}
      </View>
      <PasswordField
        {...passwordField("password")}
        label={t("suite.restaurant.staffAuth.newPassword")}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => confirmationField.current?.focus()}
      />
      <PasswordField
        {...passwordField("confirmation")}
        ref={confirmationField}
        label={t("suite.restaurant.staffAuth.confirmPassword")}
        returnKeyType="go"
        onSubmitEditing={submit}
      />
      <SuiteButton
        fullWidth
        label={t("suite.restaurant.staffAuth.resetSubmit")}
        loading={request.isBusy}
        onPress={submit}
      />
    </>
  );
}
