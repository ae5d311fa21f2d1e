/*
 * Draws the fields that limit a promotion: least order, number of redemptions, first and last day,
 * and whether it is active. Values and changes pass through the shared editor. The limits set on
 * the fields only help while typing; readForm decides whether the form is accepted.
 */
import {
  SuiteCard,
  SuiteDateField,
  SuiteField,
  SuiteSwitch,
  SuiteText,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { View } from "react-native";
import { InColumns } from "@/kit/in-columns";
import { OpsSectionTitle } from "@/kit/ops-section-title";
import { useTranslation } from "@/lib/i18n";
import type { PromotionEditor } from "./use-promotion-form";

/** For which orders the offer holds, how often and when. */
export function OfferRules({ editor }: { editor: PromotionEditor }) {
  const { form, locale, isBusy, edit, textField, dayField, leadTo } = editor;
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  // Both date fields share these props. They are spread before dayField's, so the editor's props
  // win where names meet.
  const day = {
    placeholder: t("suite.restaurant.promos.datePlaceholder"),
    invalidMessage: t("suite.restaurant.promos.dateInvalid"),
    locale,
  };
  // A blank limit means no limit, while a least order of "0" is sent as 0. Redemptions take nine
  // characters, so at most 999999999. The last day may not come before the first, but can equal
  // it, since it counts to its end; with no first day, the empty text becomes undefined and sets
  // no lower bound.
  return (
    <SuiteCard style={{ gap: space[16] }}>
      <OpsSectionTitle>{t("suite.restaurant.promos.rules")}</OpsSectionTitle>
      <InColumns>
        <SuiteField
          {...textField("minOrder")}
          {...leadTo("maxRedemptions")}
          label={t("suite.restaurant.promos.minOrder")}
          maxLength={12}
          keyboardType="decimal-pad"
        />
        <SuiteField
          {...textField("maxRedemptions")}
          label={t("suite.restaurant.promos.maxRedemptions")}
          maxLength={9}
          keyboardType="number-pad"
          returnKeyType="done"
        />
      </InColumns>
      <InColumns>
        <SuiteDateField
          {...day}
          {...dayField("startsAt")}
          label={t("suite.restaurant.promos.startsAt")}
        />
        <SuiteDateField
          {...day}
          {...dayField("endsAt")}
          label={t("suite.restaurant.promos.endsAt")}
          min={form.startsAt || undefined}
          rangeMessage={t("suite.restaurant.promos.dateOrderInvalid")}
        />
      </InColumns>
      <View
        style={{
          flexDirection: "row",
          alignItems: "center",
          justifyContent: "space-between",
          gap: space[12],
        }}
      >
        <SuiteText variant="bodyLg" style={{ flex: 1 }}>
          {t("suite.restaurant.promos.activeLabel")}
        </SuiteText>
        <SuiteSwitch
          accessibilityLabel={t("suite.restaurant.promos.activeLabel")}
          value={form.active}
          onValueChange={(active) => edit({ active })}
          disabled={isBusy}
        />
      </View>
    </SuiteCard>
  );
}
