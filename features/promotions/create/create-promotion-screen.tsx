/*
 * Lays out the page on which staff make a promotion. One editor is created here and handed to the
 * preview and both groups of fields, so what is typed in one shows in the others; the button in
 * the footer submits it. While the editor is busy, the way back is locked too.
 */
import { SuiteButton, SuiteScreenHeader, SuiteStickyBar, useSuiteLayout } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { FootedPage } from "@/kit/footed-page";
import { useTranslation } from "@/lib/i18n";
import { popTo, routes } from "@/navigation/routes";
import { OfferDetails } from "./offer-details";
import { OfferPreview } from "./offer-preview";
import { OfferRules } from "./offer-rules";
import { usePromotionForm } from "./use-promotion-form";

export function CreatePromotionScreen() {
  const { t } = useTranslation();
  const { isTablet, contentMaxWidth, pageGutter } = useSuiteLayout();
  const maxWidth = isTablet ? 760 : contentMaxWidth;
  const router = useRouter();
  const editor = usePromotionForm();
  // The bar's content is narrower than the page by both gutters: with a width of 760 and a gutter
  // of 24 it gets 712. Where there is no maximum width, the check passes that on instead of
  // calculating with it.
  return (
    <FootedPage
      maxWidth={maxWidth}
      isBusy={editor.isBusy}
      footer={
        <SuiteStickyBar contentMaxWidth={maxWidth && maxWidth - 2 * pageGutter}>
          <SuiteButton
            fullWidth
            label={t("suite.restaurant.promos.create")}
            loading={editor.isBusy}
            onPress={editor.submit}
          />
        </SuiteStickyBar>
      }
    >
      <SuiteScreenHeader
        title={t("suite.restaurant.promos.create")}
        backLabel={t("suite.restaurant.ops.back")}
        backVariant="white"
        backDisabled={editor.isBusy}
        onBack={() => popTo(router, routes.promotions)}
      />
      <OfferPreview editor={editor} />
      <OfferDetails editor={editor} />
      <OfferRules editor={editor} />
      {editor.guard}
    </FootedPage>
  );
}
