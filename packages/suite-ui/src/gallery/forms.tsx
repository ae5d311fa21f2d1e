/*
 * Lays out the brand marks, a sign-in form and several single fields. Email and password are held
 * in local state, while the fields below the form keep their own text from a default value.
 * Nothing is submitted: the sign-in button has no handler and a received Google token is dropped.
 * Only a Google error has a visible effect, since its title goes to a danger toast.
 */
import { useState } from "react";
import { SuiteAuthFormSurface } from "../auth/suite-auth-form-surface";
import { SuiteOAuthButtons } from "../auth/suite-oauth-buttons";
import { SuiteButton } from "../buttons/suite-button";
import { SuiteField } from "../fields/suite-field";
import { SuiteBrandLockup } from "../other-apps/suite-brand-lockup";
import { SuiteBrandMark } from "../other-apps/suite-brand-mark";
import { SuiteRegistrationStepHeader } from "../other-apps/suite-registration-step-header";
import { useSuiteToast } from "../toasts/use-suite-toast";
import { Shelf } from "./section";

export function Forms() {
  // Taken at the top of the component because hooks can't be called inside the onError callback
  // that uses it.
  const toast = useSuiteToast();
  const [email, setEmail] = useState("");
  // Starts filled, so that the show and hide control has text to act on.
  const [password, setPassword] = useState("mise en place");
  return (
    <>
      <Shelf>
        <SuiteBrandLockup alt="Tamzo" />
        <SuiteBrandMark alt="Tamzo" />
      </Shelf>
      <SuiteAuthFormSurface>
        <SuiteRegistrationStepHeader
          current={2}
          total={4}
          title="Your restaurant"
          accessibilityLabel="Steps"
        />
        <SuiteField
          label="Email or phone"
          placeholder="kitchen@example.com"
          value={email}
          onChangeText={setEmail}
        />
        <SuiteField
          label="Password"
          secureTextEntry
          revealPasswordLabel="Show password"
          hidePasswordLabel="Hide password"
          value={password}
          onChangeText={setPassword}
        />
        <SuiteButton fullWidth label="Sign in" />
        <SuiteOAuthButtons
          googleLabel="Google"
          dividerLabel="or continue with"
          googleNotConfiguredMessage="Google sign-in is not configured for this build."
          googleFailedMessage="Google sign-in did not complete."
          onGoogleToken={async () => {}}
          onError={(title) => toast.show({ tone: "danger", title })}
        />
      </SuiteAuthFormSurface>
      <SuiteField label="Price" defaultValue="12,3x" error="Enter an amount such as 12.30." />
      <SuiteField label="Branch" defaultValue="Old Town" editable={false} />
      <SuiteField label="Note to the courier" placeholder="Ring twice" multiline />
    </>
  );
}
