/*
 * Draws the text fields and the section picker of the dish editor. Values come from the form's
 * draft as typed text, and each change goes to edit as a patch, with the name of the field where
 * an error can be shown. The keyboard's next key leads from name to price to preparation time
 * through refs that the parent owns. The description stays out of that chain, since its return key
 * has to start a new line.
 */
import {
  SuiteButton,
  SuiteCard,
  SuiteField,
  SuiteSelect,
  SuiteText,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import type { RefObject } from "react";
import { type TextInputInstance, View } from "react-native";
import { useTranslation } from "@/lib/i18n";
import { routes } from "@/navigation/routes";
import type { EditorPartProps } from "./use-dish-form";

/**
 * Created by the parent and attached here. A ref is null until its field is mounted, hence the
 * optional calls to focus.
 */
export type FieldRefs = Record<"name" | "price" | "prep", RefObject<TextInputInstance | null>>;

type FieldsCardProps = EditorPartProps & { fields: FieldRefs; isWide: boolean };

/** What a dish is called, where it stands in the menu, what it costs and how long it takes. */
export function FieldsCard(props: FieldsCardProps) {
  const { form, errors, edit, disabled, fields, isWide } = props;
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  // The draft is what staff can edit; of the held values the currency alone is read here, for the
  // price label, which does without one while it is null.
  const { draft, held } = form;
  // Sets price and preparation time side by side. On a narrow row of 300 each starts at 138, which
  // leaves 24 for the gap before both grow; at 50% the gap would push the second onto a line of
  // its own. The const assertion keeps "46%" a literal, as the style's type wants a percentage and
  // not just a string.
  const half = isWide
    ? { flexGrow: 1, flexBasis: 150 }
    : ({ flexGrow: 1, flexBasis: "46%" } as const);
  // Errors are kept as message keys and translated on drawing. Without an error this gives
  // undefined, and the field shows none.
  const errorAt = (field: keyof typeof errors) => {
    const message = errors[field];
    return message && t(message);
  };
  return (
    <SuiteCard style={{ gap: space[12] }}>
      <SuiteField
        ref={fields.name}
        label={t("suite.restaurant.menu.itemName")}
        value={draft.name}
        onChangeText={(name) => edit({ name }, "name")}
        error={errorAt("name")}
        maxLength={256}
        editable={!disabled}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => fields.price.current?.focus()}
      />
      <SuiteField
        label={t("suite.restaurant.menu.description")}
        value={draft.description}
        onChangeText={(description) => edit({ description })}
        maxLength={2000}
        multiline
        editable={!disabled}
        style={{ minHeight: 88 }}
      />
      <SectionField {...props} error={errorAt("section")} />
      <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[12] }}>
        <SuiteField
          ref={fields.price}
          label={
            held.currency === null
              ? t("suite.restaurant.menu.price")
              : t("suite.restaurant.menu.priceWithCurrency", { currency: held.currency })
          }
          value={draft.price}
          onChangeText={(price) => edit({ price }, "price")}
          error={errorAt("price")}
          keyboardType="decimal-pad"
          maxLength={12}
          editable={!disabled}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => fields.prep.current?.focus()}
          containerStyle={half}
        />
        <SuiteField
          ref={fields.prep}
          label={t("suite.restaurant.menu.prepTime")}
          value={draft.prep}
          onChangeText={(prep) => edit({ prep }, "prep")}
          error={errorAt("prep")}
          keyboardType="number-pad"
          maxLength={4}
          editable={!disabled}
          returnKeyType="done"
          containerStyle={half}
        />
      </View>
    </SuiteCard>
  );
}

/**
 * Takes its error already translated, beside the form props that it shares with the card.
 */
function SectionField({ form, edit, disabled, error }: EditorPartProps & { error?: string }) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const router = useRouter();
  const { draft, sections } = form;
  // With no section there is nothing to pick, so a button to the screen for sections takes the
  // place of an empty select.
  if (sections.length === 0) {
    return (
      <View style={{ gap: space[8] }}>
        <SuiteText variant="label" tone="inkSecondary">
          {t("suite.restaurant.menu.category")}
        </SuiteText>
        <SuiteText tone="inkMuted">{t("suite.restaurant.menu.noCategories")}</SuiteText>
        <SuiteButton
          label={t("suite.restaurant.menu.addCategory")}
          variant="secondary"
          fullWidth
          disabled={disabled}
          onPress={() => router.navigate(routes.menuCategories)}
        />
      </View>
    );
  }
  // The select deals in texts, so ids are turned both ways: 12 goes in as "12" and comes back as
  // 12. A draft without a section passes undefined, which brings up the placeholder.
  return (
    <SuiteSelect
      label={t("suite.restaurant.menu.category")}
      placeholder={t("suite.restaurant.menu.chooseCategory")}
      emptyLabel={t("common.noOptions")}
      options={sections.map(({ id, name }) => ({ value: String(id), label: name }))}
      value={draft.sectionId === null ? undefined : String(draft.sectionId)}
      error={error}
      disabled={disabled}
      onChange={(id) => edit({ sectionId: Number(id) }, "section")}
    />
  );
}
