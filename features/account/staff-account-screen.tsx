/*
 * Lays out the account page: who is signed in, rows for the language page and the data export, and
 * buttons to sign out or delete the account. The work and its state live in useAccountActions; the
 * screen draws them and passes presses on. Signing out and deleting take two steps: the button
 * calls ask, which opens the matching ConfirmSheet, and the sheet's confirm button starts the
 * action. The export starts at once, without a question. While an action runs, the rows, the
 * buttons and the way back are disabled.
 */
import { SuiteButton, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { View } from "react-native";
import { OpsIcon } from "@/kit/icons/ops-icon";
import { ScrollingPage } from "@/kit/scrolling-page";
import { ConfirmSheet, SettingsBackHeader, SettingsCard } from "@/kit/settings";
import { fitsTwoColumns } from "@/kit/window-size";
import { useTranslation } from "@/lib/i18n";
import { backOrReplace, routes } from "@/navigation/routes";
import { AccountActionRow } from "./account-action-row";
import { AccountGlyph } from "./account-glyph";
import { IdentityCard } from "./identity-card";
import { useAccountActions } from "./use-account-actions";

/** About the person who is signed in, not about the restaurant. */
export function StaffAccountScreen() {
  const { t } = useTranslation();
  const { colors, space } = useSuiteTheme();
  const router = useRouter();
  // Decides between two layouts: the card and the actions side by side within 820, or one above
  // the other within 640.
  const isWide = fitsTwoColumns(useSuiteLayout());
  // `running` names the action under way and `asked` the question that is open. As `asked` holds a
  // single value, the two sheets can't be open together: "delete" shows the second one, and null
  // closes both. What remains in `actions` are the functions that start the work.
  const { running, asked, ask, ...actions } = useAccountActions();
  // One running action blocks the others too: during an export, nobody can ask to delete the
  // account. The export row also looks at which action it is, to show its progress text in place
  // of its title.
  const isBusy = running !== undefined;
  // Gives both columns an equal share of the width when they stand side by side. Otherwise it is
  // false, which React Native takes as no style, so that each part keeps its natural height.
  const column = isWide && { flex: 1 };
  return (
    <ScrollingPage contentMaxWidth={isWide ? 820 : 640}>
      <SettingsBackHeader
        title={t("suite.restaurant.account.title")}
        backLabel={t("common.back")}
        backDisabled={isBusy}
        onBack={() => backOrReplace(router, routes.settings)}
      />
      <View style={{ flexDirection: isWide ? "row" : "column", gap: space[16] }}>
        <View style={column}>
          <IdentityCard style={{ flexGrow: 1 }} />
        </View>
        <View style={[{ justifyContent: "center", gap: space[16] }, column]}>
          <SettingsCard padding={0} gap={0} style={{ overflow: "hidden" }}>
            <AccountActionRow
              title={t("suite.restaurant.account.language")}
              subtitle={t("suite.restaurant.language.current")}
              icon={<AccountGlyph name="globe" size={14} color={colors.primary} />}
              disabled={isBusy}
              onPress={() => router.navigate(routes.language)}
            />
            <AccountActionRow
              divided
              title={
                running === "export"
                  ? t("suite.restaurant.account.exportingData")
                  : t("suite.restaurant.account.exportData")
              }
              icon={<OpsIcon name="download" size={16} />}
              disabled={isBusy}
              onPress={actions.exportData}
            />
          </SettingsCard>
          <View
            style={{
              flexDirection: "row",
              flexWrap: "wrap",
              justifyContent: "center",
              gap: space[12],
            }}
          >
            <SuiteButton
              size="sm"
              variant="secondary"
              label={t("suite.restaurant.settings.signOut")}
              disabled={isBusy}
              onPress={() => ask("signOut")}
            />
            <SuiteButton
              size="sm"
              variant="destructive"
              label={t("suite.restaurant.account.deleteAccount")}
              disabled={isBusy}
              onPress={() => ask("delete")}
            />
          </View>
        </View>
      </View>
      <ConfirmSheet
        visible={asked === "signOut"}
        title={t("suite.restaurant.settings.signOutTitle")}
        body={t("suite.restaurant.settings.signOutBody")}
        confirmLabel={t("suite.restaurant.settings.signOut")}
        cancelLabel={t("suite.restaurant.settings.cancel")}
        destructive
        busy={isBusy}
        onConfirm={actions.signOut}
        onClose={() => ask(null)}
      />
      <ConfirmSheet
        visible={asked === "delete"}
        title={t("suite.restaurant.account.deleteTitle")}
        body={t("suite.restaurant.account.deleteBody")}
        confirmLabel={t("suite.restaurant.account.deleteConfirm")}
        cancelLabel={t("suite.restaurant.settings.cancel")}
        destructive
        busy={isBusy}
        onConfirm={actions.deleteAccount}
        onClose={() => ask(null)}
      />
    </ScrollingPage>
  );
}
