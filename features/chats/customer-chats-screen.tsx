/*
 * Shows a fixed notice in place of a chat inbox. It reads no data and keeps no state; the one
 * thing to do here is to go back to the settings.
 */
import { SuiteEmptyGlyph, SuiteEmptyState, SuiteScreen, useSuiteTheme } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { View } from "react-native";
import { OpsHeader } from "@/kit/ops-header";
import { useTranslation } from "@/lib/i18n";
import { popTo, routes } from "@/navigation/routes";

/** Says that customers can't be written to, and where staff get help with an order. */
export function CustomerChatsScreen() {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const router = useRouter();
  // The screen's own padding is off, so the header isn't inset by it. The view below brings its
  // own padding and fills the remaining height to centre the notice.
  return (
    <SuiteScreen padded={false}>
      <OpsHeader
        title={t("suite.restaurant.chat.inboxTitle")}
        onBack={() => popTo(router, routes.settings)}
      />
      <View style={{ flex: 1, justifyContent: "center", padding: space[16] }}>
        <SuiteEmptyState
          icon={<SuiteEmptyGlyph name="chat" />}
          title={t("suite.restaurant.chat.unavailableTitle")}
          body={t("suite.restaurant.chat.unavailableBody")}
        />
      </View>
    </SuiteScreen>
  );
}
