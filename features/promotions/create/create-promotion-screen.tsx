import {
  SuiteButton,
  SuiteScreen,
  SuiteScreenHeader,
  SuiteStickyBar,
  useSuiteLayout,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { Platform, ScrollView, View } from "react-native";
import { useTranslation } from "@/lib/i18n";
import { popTo, routes } from "@/navigation/routes";
import { OfferDetails } from "./offer-details";
import { OfferPreview } from "./offer-preview";
import { OfferRules } from "./offer-rules";
import { usePromotionForm } from "./use-promotion-form";

export function CreatePromotionScreen() {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const { isTablet, pageGutter } = useSuiteLayout();
  const router = useRouter();
  const editor = usePromotionForm();
  return (
    <SuiteScreen keyboard fullBleed padded={false} includeBottomInset={false}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={Platform.OS === "web" ? "none" : "on-drag"}
        showsVerticalScrollIndicator={false}
        style={{ flex: 1 }}
        contentContainerStyle={{
          alignSelf: "center",
          width: "100%",
          maxWidth: isTablet ? 760 : undefined,
          paddingHorizontal: pageGutter,
          paddingBottom: space[24],
          gap: space[16],
        }}
      >
        <SuiteScreenHeader
          title={t("suite.restaurant.promos.create")}
          backLabel={t("suite.restaurant.ops.back")}
          backVariant="white"
          backDisabled={editor.isBusy}
          onBack={() => popTo(router, routes.promotions)}
        />
        <View style={{ gap: space[16], pointerEvents: editor.isBusy ? "none" : "auto" }}>
          <OfferPreview editor={editor} />
          <OfferDetails editor={editor} />
          <OfferRules editor={editor} />
        </View>
      </ScrollView>
      <SuiteStickyBar contentMaxWidth={isTablet ? Math.max(0, 760 - 2 * pageGutter) : undefined}>
        <SuiteButton
          fullWidth
          label={t("suite.restaurant.promos.create")}
          loading={editor.isBusy}
          onPress={editor.submit}
        />
      </SuiteStickyBar>
      {editor.guard}
    </SuiteScreen>
  );
}
