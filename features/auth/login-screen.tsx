/*
 * Collects staff credentials and hands them to useStaffSignIn, which does the signing in and
 * reports its progress back through busy. The keyboard's go key and the main button both end in
 * submit, which checks the two inputs and calls withPassword only when neither is missing. Google
 * and Apple tokens skip that check and go from SuiteOAuthButtons straight to the hook's handlers.
 * While busy is not null, the fields, checkbox, links and main button are disabled; the OAuth
 * buttons are disabled only during a password sign-in.
 */
import {
  SuiteAuthFormSurface,
  SuiteButton,
  SuiteCheckbox,
  SuiteField,
  SuiteOAuthButtons,
  SuitePressable,
  SuiteScreen,
  SuiteText,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { useRef, useState } from "react";
import { type TextInputInstance, View } from "react-native";
import { GOOGLE_ANDROID_CLIENT_ID, GOOGLE_IOS_CLIENT_ID, GOOGLE_WEB_CLIENT_ID } from "@/lib/env";
import { useTranslation } from "@/lib/i18n";
import { routes } from "@/navigation/routes";
import { authCtaShadow, useAuthFormLayout } from "./auth-form-layout";
import { PasswordField } from "./password-field";
import { useStaffSignIn } from "./use-staff-sign-in";

/**
 * A missing key means that the field has no error. The values are translated messages, ready for
 * display, so they keep the language they were made in until the next submit or edit.
 */
type FieldErrors = { identifier?: string; password?: string };

export function LoginScreen() {
  const { t } = useTranslation();
  const theme = useSuiteTheme();
  const router = useRouter();
  const { compact, maxWidth } = useAuthFormLayout();
  const [identifier, setIdentifier] = useState("");
  const [password, setPassword] = useState("");
  // Starts ticked. The value goes to the hook itself and not to withPassword, so a change of the
  // checkbox reaches the hook with the next render.
  const [persist, setPersist] = useState(true);
  const [errors, setErrors] = useState<FieldErrors>({});
  // Lets the identifier's next key move on to the password. That field uses submitBehavior
  // "submit", which sends the event without blurring, so focus passes directly from one field to
  // the other.
  const passwordField = useRef<TextInputInstance>(null);
  const signIn = useStaffSignIn(persist);
  // Any kind of sign-in counts here, while the main button shows its spinner for "password" only.
  // A Google sign-in in progress therefore greys the button without making it look like the source
  // of the work.
  const isBusy = signIn.busy !== null;
  const gap = theme.space[compact ? 12 : 16];

  // Checks both inputs before storing anything, so both messages can appear at once: an identifier
  // of two spaces and an empty password give two errors and no request. The identifier is trimmed
  // for the check and for sending, but the password is used exactly as typed, since spaces may
  // belong to it.
  const submit = () => {
    const found: FieldErrors = {};
    if (!identifier.trim()) found.identifier = t("suite.restaurant.staffAuth.needIdentifier");
    if (!password) found.password = t("suite.restaurant.staffAuth.needPassword");
    // Replaces the whole object, so messages from an earlier attempt vanish when their field is
    // now filled; with valid input this stores an empty object.
    setErrors(found);
    if (!found.identifier && !found.password) {
      // The promise is deliberately not awaited: progress comes back through signIn.busy, which
      // re-renders the screen.
      void signIn.withPassword(identifier.trim(), password);
    }
  };

  return (
    <SuiteScreen
      scroll
      keyboard
      edges={["top", "left", "right", "bottom"]}
      contentMaxWidth={maxWidth}
      contentStyle={{
        flexGrow: 1,
        justifyContent: "center",
        gap,
        paddingVertical: theme.space[compact ? 8 : 20],
      }}
    >
      <SuiteAuthFormSurface compact={compact}>
        <SuiteField
          label={t("suite.auth.identifier")}
          value={identifier}
          error={errors.identifier}
          editable={!isBusy}
          maxLength={254}
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType="email-address"
          autoComplete="username"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => passwordField.current?.focus()}
          onChangeText={(text) => {
            setIdentifier(text);
            // Only this field's message goes as soon as it is edited. The updater form builds on
            // the latest errors, so a message under the password stays.
            setErrors((held) => ({ ...held, identifier: undefined }));
          }}
        />
        <PasswordField
          ref={passwordField}
          label={t("suite.restaurant.staffAuth.password")}
          value={password}
          error={errors.password}
          editable={!isBusy}
          autoComplete="current-password"
          returnKeyType="go"
          onSubmitEditing={submit}
          onChangeText={(text) => {
            setPassword(text);
            setErrors((held) => ({ ...held, password: undefined }));
          }}
        />
        <View
          style={{
            flexDirection: "row",
            flexWrap: "wrap",
            alignItems: "center",
            justifyContent: "space-between",
            columnGap: theme.space[12],
          }}
        >
          <SuiteCheckbox
            label={t("suite.restaurant.staffAuth.rememberMe")}
            checked={persist}
            disabled={isBusy}
            onChange={setPersist}
          />
          <TextLink
            label={t("suite.restaurant.staffAuth.forgotPassword")}
            disabled={isBusy}
            onPress={() => {
              // A forgotten password must not be waiting here when there is a new one.
              setPassword("");
              // navigate can leave this screen mounted underneath with its state intact, which is
              // why the password is emptied first. The identifier is kept, so it need not be typed
              // again on return.
              router.navigate(routes.forgot);
            }}
          />
        </View>
        <SuiteButton
          label={t("suite.restaurant.staffAuth.signIn")}
          fullWidth
          loading={signIn.busy === "password"}
          disabled={isBusy}
          style={authCtaShadow(theme)}
          onPress={submit}
        />
        <SuiteOAuthButtons
          googleWebClientId={GOOGLE_WEB_CLIENT_ID}
          googleAndroidClientId={GOOGLE_ANDROID_CLIENT_ID}
          googleIosClientId={GOOGLE_IOS_CLIENT_ID}
          googleLabel={t("suite.auth.google")}
          appleLabel={t("suite.auth.apple")}
          dividerLabel={t("suite.auth.orContinue")}
          googleNotConfiguredMessage={t("suite.auth.googleNotConfigured")}
          googleNeedsHttpsMessage={t("suite.auth.googleNeedsHttps")}
          googleFailedMessage={t("suite.auth.googleFailed")}
          appleUnavailableMessage={t("suite.auth.appleUnavailable")}
          appleFailedMessage={t("suite.auth.appleFailed")}
          disabled={signIn.busy === "password"}
          onBusyChange={signIn.google.onBusyChange}
          onGoogleToken={signIn.google.onToken}
          onAppleToken={signIn.apple.onToken}
          onError={signIn.google.onError}
        />
      </SuiteAuthFormSurface>
      <TextLink
        small
        label={t("suite.restaurant.staffAuth.supportLink")}
        disabled={isBusy}
        onPress={() => router.navigate(routes.support)}
      />
    </SuiteScreen>
  );
}

type TextLinkProps = { label: string; small?: boolean; disabled: boolean; onPress: () => void };

/**
 * Draws both links of the screen. The small form is centred, underlined and in caption size; the
 * other leaves its alignment to the row around it. The touch height comes from the theme in both
 * cases, so small text does not mean a small target.
 */
function TextLink({ label, small = false, disabled, onPress }: TextLinkProps) {
  const theme = useSuiteTheme();
  return (
    <SuitePressable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      style={{
        minHeight: theme.control.touch,
        justifyContent: "center",
        alignSelf: small ? "center" : undefined,
        opacity: disabled ? 0.55 : 1,
      }}
    >
      <SuiteText
        variant={small ? "caption" : "body"}
        tone="primary"
        numberOfLines={2}
        style={{
          fontFamily: small ? theme.fonts.bodySemi : theme.fonts.bodyBold,
          textDecorationLine: small ? "underline" : "none",
        }}
      >
        {label}
      </SuiteText>
    </SuitePressable>
  );
}
