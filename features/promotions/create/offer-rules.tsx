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
  const { form, locale, isBusy, edit, faultOf, focus, inputRef } = editor;
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const day = {
    placeholder: t("suite.restaurant.promos.datePlaceholder"),
    invalidMessage: t("suite.restaurant.promos.dateInvalid"),
    editable: !isBusy,
    locale,
  };
  return (
    <SuiteCard style={{ gap: space[16] }}>
      <OpsSectionTitle>{t("suite.restaurant.promos.rules")}</OpsSectionTitle>
      <InColumns>
        <SuiteField
          ref={inputRef("minOrder")}
          label={t("suite.restaurant.promos.minOrder")}
          value={form.minOrder}
          onChangeText={(minOrder) => edit({ minOrder })}
          error={faultOf("minOrder")}
          editable={!isBusy}
          maxLength={12}
          keyboardType="decimal-pad"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => focus("maxRedemptions")}
        />
        <SuiteField
          ref={inputRef("maxRedemptions")}
          label={t("suite.restaurant.promos.maxRedemptions")}
          value={form.maxRedemptions}
          onChangeText={(maxRedemptions) => edit({ maxRedemptions })}
          error={faultOf("maxRedemptions")}
          editable={!isBusy}
          maxLength={9}
          keyboardType="number-pad"
          returnKeyType="done"
        />
      </InColumns>
      <InColumns>
        <SuiteDateField
          {...day}
          label={t("suite.restaurant.promos.startsAt")}
          value={form.startsAt}
          onChange={(startsAt) => edit({ startsAt })}
          error={faultOf("startsAt")}
        />
        <SuiteDateField
          {...day}
          label={t("suite.restaurant.promos.endsAt")}
          value={form.endsAt}
          onChange={(endsAt) => edit({ endsAt })}
          error={faultOf("endsAt")}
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
