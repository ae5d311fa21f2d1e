/*
 * Shows the current language as one selected row, under a header with a back button. There is
 * nothing to choose: the row gets no press handler, and the screen keeps no state of its own. Back
 * names the account route itself as its target, instead of asking for whichever page came before.
 */
import { SuiteIconTile, SuiteListRow, useSuiteTheme } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { ScrollingPage } from "@/kit/scrolling-page";
import { SettingsBackHeader } from "@/kit/settings";
import { useTranslation } from "@/lib/i18n";
import { popTo, routes } from "@/navigation/routes";
import { AccountGlyph } from "./account-glyph";

/** Shows the app's only language. */
export function LanguageScreen() {
  const { t } = useTranslation();
  const { colors, control, radius } = useSuiteTheme();
  const router = useRouter();
  return (
    <ScrollingPage contentMaxWidth={560}>
      <SettingsBackHeader
        title={t("suite.restaurant.language.title")}
        backLabel={t("common.back")}
        onBack={() => popTo(router, routes.account)}
      />
      <SuiteListRow
        title={t("suite.restaurant.language.current")}
        selected
        leading={
          <SuiteIconTile side={control.touch} radius={radius.lg} color={colors.primarySurface}>
            <AccountGlyph name="languages" size={20} color={colors.primary} />
          </SuiteIconTile>
        }
      />
    </ScrollingPage>
  );
}
