/*
 * Shows the brand marks, a sign-in form and single fields in their special states. The email and
 * password are controlled by state here, while the fields below the form start from a default
 * value or a placeholder and report nothing back. No input leaves the page: the sign-in button has
 * no handler and the token handler does nothing.
 */
import {
  SuiteAuthFormSurface,
  SuiteBrandLockup,
  SuiteBrandMark,
  SuiteButton,
  SuiteField,
  SuiteOAuthButtons,
  SuiteRegistrationStepHeader,
  useSuiteToast,
} from "@tamzo/suite-ui";
import { useState } from "react";
import { Section, Shelf } from "../section";

export function Forms() {
  // Errors from the sign-in buttons arrive as a title and are shown as a danger toast, so this
  // component has to be rendered where toasts are provided.
  const toast = useSuiteToast();
  const [email, setEmail] = useState("");
  // Filled from the start, so the reveal control has text to show and hide before anybody types.
  const [password, setPassword] = useState("mise en place");
  return (
    <Section title="Forms">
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
    </Section>
  );
}
