/*
 * Draws the first group of fields of a new promotion: code, description, kind of discount and its
 * value. It keeps no state of its own; the editor supplies each field's props and takes the
 * changes. The chosen kind decides whether a value is asked for and how its field is labelled.
 */
import { formatMinorUnits, SuiteCard, SuiteField, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { ChoiceChip } from "@/kit/choice-chip";
import { OpsSectionTitle } from "@/kit/ops-section-title";
import { useTranslation } from "@/lib/i18n";
import { DISCOUNT_TYPES, hasValue } from "./promotion-form";
import type { PromotionEditor } from "./use-promotion-form";

/** What the offer is called, and what it gives. */
export function OfferDetails({ editor }: { editor: PromotionEditor }) {
  const { form, currency, locale, isBusy, edit, textField, leadTo } = editor;
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  // The example is 100 minor units, which reads as one pound in GBP but as a hundred yen in JPY.
  // When the formatter gives an empty text, the label shows a dash instead.
  const example = formatMinorUnits(100, currency, locale) || t("suite.restaurant.promos.dash");
  // The value field is there only for PERCENT and FIXED. For the other kinds readDiscount doesn't
  // look at the value, so text left in the hidden field can't block the form. Each type is also
  // part of a translation key, so a new one needs its own text under promos.types.
  return (
    <SuiteCard style={{ gap: space[16] }}>
      <OpsSectionTitle>{t("suite.restaurant.promos.details")}</OpsSectionTitle>
      <SuiteField
        {...textField("code")}
        {...leadTo("description")}
        label={t("suite.restaurant.promos.codeLabel")}
        placeholder={t("suite.restaurant.promos.codePlaceholder")}
        maxLength={64}
        autoCapitalize="characters"
        autoCorrect={false}
      />
      <SuiteField
        {...textField("description")}
        label={t("suite.restaurant.promos.descriptionLabel")}
        maxLength={500}
        multiline
      />
      <View style={{ gap: space[8] }}>
        <SuiteText variant="label" tone="inkSecondary">
          {t("suite.restaurant.promos.discountType")}
        </SuiteText>
        <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[8] }}>
          {DISCOUNT_TYPES.map((type) => (
            <ChoiceChip
              key={type}
              label={t(`suite.restaurant.promos.types.${type}`)}
              selected={type === form.type}
              disabled={isBusy}
              onPress={() => edit({ type })}
            />
          ))}
        </View>
      </View>
      {hasValue(form.type) && (
        <SuiteField
          {...textField("value")}
          {...leadTo("minOrder")}
          label={
            form.type === "PERCENT"
              ? t("suite.restaurant.promos.percentValue")
              : t("suite.restaurant.promos.fixedValue", { example })
          }
          maxLength={12}
          keyboardType="decimal-pad"
        />
      )}
    </SuiteCard>
  );
}
