/*
 * Shows the offer while it is being typed, as a code with one line below. The staff's own
 * description wins; while it is blank, a line is made from the kind of discount and its value.
 * Nothing is checked here, so unfinished input still gives a readable card.
 */
import {
  formatMinorUnits,
  parseMajorUnitsInRange,
  SuiteCard,
  SuiteText,
  useSuiteLayout,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { fitsTwoColumns } from "@/kit/window-size";
import { type Translate, useTranslation } from "@/lib/i18n";
import { codeOf } from "./promotion-form";
import type { PromotionEditor } from "./use-promotion-form";

/** The offer as its code and first line will read. */
export function OfferPreview({ editor }: { editor: PromotionEditor }) {
  const { t } = useTranslation();
  const { colors, space } = useSuiteTheme();
  const isWide = fitsTwoColumns(useSuiteLayout());
  return (
    <SuiteCard
      variant="tinted"
      accessible
      accessibilityRole="summary"
      style={{
        justifyContent: "center",
        gap: space[4],
        minHeight: isWide ? 132 : 112,
        borderWidth: 1,
        borderColor: colors.primary,
      }}
    >
      <SuiteText variant="overline" tone="inkMuted">
        {t("suite.restaurant.promos.preview")}
      </SuiteText>
      <SuiteText variant="displayMd" tone="primary" numberOfLines={2}>
        {codeOf(editor.form) || t("suite.restaurant.promos.previewEmptyCode")}
      </SuiteText>
      <SuiteText numberOfLines={3}>
        {editor.form.description.trim() || previewLine(editor, t)}
      </SuiteText>
    </SuiteCard>
  );
}

function previewLine({ form, currency, locale }: PromotionEditor, t: Translate): string {
  // A cleared value field reads as 0, so the sentence never has a gap.
  const value = form.value.trim() || "0";
  // The percentage appears as typed, even outside 1 to 100; readForm is what refuses it.
  if (form.type === "PERCENT") return t("suite.restaurant.promos.previewPercent", { value });
  if (form.type !== "FIXED") return t(`suite.restaurant.promos.types.${form.type}`);
  // With GBP, "2.50" becomes 250 minor units and is then formatted. Text that isn't an amount
  // gives null and shows as zero, and without a currency the typed text stands as it is.
  const amount = currency
    ? formatMinorUnits(parseMajorUnitsInRange(value, currency, locale) ?? 0, currency, locale)
    : value;
  return t("suite.restaurant.promos.previewAmountOff", { amount });
}
