/*
 * Holds both steps of a password reset on one page: the contact first, then the new password once
 * a code was texted. Both forms get the same request object, so they share one busy state, and the
 * header's back button is locked while either of them sends. A reset by mail never reaches the
 * second form.
 */
import {
  SuiteAuthFormSurface,
  SuiteEnter,
  SuiteScreenHeader,
  useSuiteLayout,
} from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { useState } from "react";
import { ScrollingPage } from "@/kit/scrolling-page";
import { useTranslation } from "@/lib/i18n";
import { backOrReplace, routes } from "@/navigation/routes";
import { ContactForm } from "./contact-form";
import { NewPasswordForm } from "./new-password-form";
import { useResetRequest } from "./use-reset-request";

/** Asks the platform to reset a password; a code that it texts to a phone is used right here. */
export function ForgotScreen() {
  const { t } = useTranslation();
  const router = useRouter();
  const { overlayMaxWidth } = useSuiteLayout();
  const request = useResetRequest();
  // Null means the first step. The number that ContactForm reports swaps the forms and is then the
  // one the code is checked against.
  const [textedPhone, setTextedPhone] = useState<string | null>(null);
  return (
    <ScrollingPage keyboard contentMaxWidth={Math.min(overlayMaxWidth, 560)}>
      <SuiteScreenHeader
        title={t("suite.restaurant.staffAuth.forgotTitle")}
        backVariant="white"
        backLabel={t("common.back")}
        backDisabled={request.isBusy}
        onBack={() => backOrReplace(router, routes.login)}
      />
      <SuiteEnter index={1}>
        <SuiteAuthFormSurface>
          {textedPhone === null ? (
            <ContactForm request={request} onTexted={setTextedPhone} />
          ) : (
            <NewPasswordForm request={request} phone={textedPhone} />
          )}
        </SuiteAuthFormSurface>
      </SuiteEnter>
    </ScrollingPage>
  );
}
