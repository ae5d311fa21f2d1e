import { SuiteField, type SuiteFieldProps } from "@tamzo/suite-ui";
import { useTranslation } from "@/lib/i18n";

export function PasswordField(props: SuiteFieldProps) {
  const { t } = useTranslation();
  return (
    <SuiteField
      secureTextEntry
      // Once it is shown, the keyboard would treat it as a sentence.
      autoCapitalize="none"
      autoCorrect={false}
      maxLength={128}
      revealPasswordLabel={t("suite.auth.showPassword")}
      hidePasswordLabel={t("suite.auth.hidePassword")}
      {...props}
    />
  );
}
