/*
 * Draws two cards of the dish editor, one for dietary tags and one for allergens, over a shared
 * row of chips. Neither keeps state: both read the form's draft and hand a patch to edit, which
 * brings the new draft back through the props. The two are tied together, since a tag can
 * contradict an allergen; that is why a change of tags also names "allergens" to edit, the field
 * under which such an error is shown.
 */
import { SuiteCard, SuiteErrorText, SuiteSectionHeader, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { ChoiceChip } from "@/kit/choice-chip";
import { type MessageKey, useTranslation } from "@/lib/i18n";
import { ALLERGEN_IDS, ALLERGEN_LABELS, DIETARY_TAG_IDS, DIETARY_TAG_LABELS } from "../model";
import { hasDietaryAllergenConflict } from "./item-draft";
import { SwitchRow } from "./switch-row";
import type { EditorPartProps } from "./use-dish-form";

/**
 * Makes a new list and leaves the draft's own untouched. ["HALAL"] with "VEGAN" becomes ["HALAL",
 * "VEGAN"], and once more ["HALAL"]. Ids that no chip stands for, such as "Low carb", pass
 * through, so a press on a chip doesn't lose them.
 */
const toggled = (ids: string[], id: string) =>
  ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id];

/** Whom the dish suits. */
export function DietaryCard({ form, edit, disabled }: EditorPartProps) {
  const { t } = useTranslation();
  const { dietary } = form.draft;
  return (
    <SuiteCard>
      <SuiteSectionHeader size="title" title={t("suite.restaurant.menu.dietary")} />
      <Chips
        ids={DIETARY_TAG_IDS}
        labels={DIETARY_TAG_LABELS}
        chosen={dietary}
        disabled={disabled}
        onToggle={(id) => edit({ dietary: toggled(dietary, id) }, "allergens")}
      />
    </SuiteCard>
  );
}

/** What the dish holds. A changed list has to be confirmed anew. */
export function AllergensCard({ form, errors, edit, disabled }: EditorPartProps) {
  const { t } = useTranslation();
  const { colors, space } = useSuiteTheme();
  const { allergens, allergensDeclared, dietary } = form.draft;
  // Confirming isn't enough while a tag and an allergen clash: with GLUTEN_FREE and GLUTEN both
  // chosen, turning the switch on changes the draft but doesn't name "allergens" to edit. Turning
  // it off doesn't either.
  const isSettled = !hasDietaryAllergenConflict(dietary, allergens);
  return (
    <SuiteCard style={{ gap: space[12] }}>
      <View>
        <SuiteSectionHeader size="title" title={t("suite.restaurant.menu.allergens")} />
        <Chips
          ids={ALLERGEN_IDS}
          labels={ALLERGEN_LABELS}
          chosen={allergens}
          disabled={disabled}
          onToggle={(id) =>
            edit({ allergens: toggled(allergens, id), allergensDeclared: false }, "allergens")
          }
        />
      </View>
      <SuiteCard
        variant="flat"
        padded={false}
        style={{
          padding: space[12],
          borderWidth: 1,
          borderColor: errors.allergens ? colors.danger : colors.border,
        }}
      >
        <SwitchRow
          title={t("suite.restaurant.menu.allergensReviewed")}
          body={t("suite.restaurant.menu.allergensReviewedBody")}
          value={allergensDeclared}
          disabled={disabled}
          onValueChange={(declared) =>
            edit(
              { allergensDeclared: declared },
              ...(declared && isSettled ? ["allergens" as const] : []),
            )
          }
        />
      </SuiteCard>
      {errors.allergens && <SuiteErrorText>{t(errors.allergens)}</SuiteErrorText>}
    </SuiteCard>
  );
}

/**
 * Id ties the three together: each id in the list needs a label, and onToggle gets back one of
 * these ids and no other text.
 */
type ChipsProps<Id extends string> = {
  ids: readonly Id[];
  labels: Record<Id, MessageKey>;
  /**
   * Wider than Id on purpose of the draft's type: it may hold tags that aren't in ids, and those
   * get no chip.
   */
  chosen: string[];
  disabled: boolean;
  onToggle: (id: Id) => void;
};

function Chips<Id extends string>({ ids, labels, chosen, disabled, onToggle }: ChipsProps<Id>) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  return (
    <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[8] }}>
      {ids.map((id) => (
        <ChoiceChip
          key={id}
          density="compact"
          label={t(labels[id])}
          selected={chosen.includes(id)}
          disabled={disabled}
          onPress={() => onToggle(id)}
        />
      ))}
    </View>
  );
}
