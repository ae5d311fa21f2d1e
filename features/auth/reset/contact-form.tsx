/*
 * Asks for the email address or phone number to which a password reset should go and sends the
 * request. submit checks the input locally, then hands the call to the shared request object,
 * whose isBusy locks the form. A texted code moves the flow on through onTexted; any other answer
 * ends it with the message given to request.finish.
 */
import { SuiteButton, SuiteField, SuiteSegmented, useSuiteToast } from "@tamzo/suite-ui";
import { useRef, useState } from "react";
import type { TextInputInstance, TextInputProps } from "react-native";
import { api } from "@/lib/api";
import { type MessageKey, useTranslation } from "@/lib/i18n";
import { contactFault, type RecoveryMethod } from "./reset-faults";
import type { ResetRequest } from "./use-reset-request";

type ContactFormProps = {
  request: ResetRequest;
  /** The platform has texted a code to this number. */
  onTexted: (phone: string) => void;
};

export function ContactForm({ request, onTexted }: ContactFormProps) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const [method, setMethod] = useState<RecoveryMethod>("EMAIL");
  // One text per method, so switching to phone and back brings the typed email address back.
  const [typed, setTyped] = useState({ EMAIL: "", PHONE: "" });
  // Holds a message key, not a text, so the error is translated on each render and follows a
  // change of language.
  const [fault, setFault] = useState<MessageKey>();
  const field = useRef<TextInputInstance>(null);

  const submit = () => {
    const contact = typed[method].trim();
    const found = contactFault(method, contact);
    // Stored even when undefined, which clears an earlier fault before the request goes out.
    setFault(found);
    if (found) return;
    // The call runs inside send. method and contact are those of the moment of submitting,
    // captured by the closure.
    request.send(async () => {
      const isPhone = method === "PHONE";
      const answer = await api.requestPasswordReset(
        isPhone ? { phone: contact } : { email: contact },
      );
      // Only a phone request that is answered with this status has a code to enter. The trimmed
      // number is passed on, the same one the platform was given.
      if (isPhone && answer?.status === "OTP_RESET_SENT") {
        toast.show({ tone: "success", title: t("suite.auth.resetCodeSent") });
        onTexted(contact);
      } else {
        request.finish(t("suite.restaurant.staffAuth.resetSentEmail"));
      }
    });
  };

  return (
    <>
      <SuiteSegmented
        density="compact"
        accessibilityLabel={t("suite.auth.recoveryMethod")}
        items={[
          { key: "EMAIL", label: t("suite.auth.email") },
          { key: "PHONE", label: t("suite.auth.phone") },
        ]}
        value={method}
        disabled={request.isBusy}
        onChange={(chosen) => {
          setMethod(chosen);
          setFault(undefined);
          // Focus is requested on the next frame, after this handler has returned, so that the
          // chosen method's state can be applied first.
          requestAnimationFrame(() => field.current?.focus());
        }}
      />
      <SuiteField
        ref={field}
        {...INPUTS[method]}
        label={t(method === "EMAIL" ? "suite.auth.email" : "suite.auth.phone")}
        placeholder={t(
          method === "EMAIL" ? "suite.auth.emailPlaceholder" : "suite.auth.phonePlaceholder",
        )}
        value={typed[method]}
        error={fault && t(fault)}
        editable={!request.isBusy}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="go"
        onSubmitEditing={submit}
        onChangeText={(text) => {
          // The computed key changes only the active method's text; the spread keeps the other.
          setTyped({ ...typed, [method]: text });
          setFault(undefined);
        }}
      />
      <SuiteButton
        fullWidth
        label={t("suite.restaurant.staffAuth.forgotPasswordCta")}
        loading={request.isBusy}
        onPress={submit}
      />
    </>
  );
}

/**
 * Spread into the field before its other props, so those would win over an equal name here. Each
 * method brings its own keyboard, autofill hint and length limit: 254 characters for an email
 * address, 32 for a number.
 */
const INPUTS: Record<RecoveryMethod, TextInputProps> = {
  EMAIL: { keyboardType: "email-address", autoComplete: "email", maxLength: 254 },
  PHONE: { keyboardType: "phone-pad", autoComplete: "tel", maxLength: 32 },
};
