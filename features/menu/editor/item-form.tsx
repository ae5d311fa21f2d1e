/*
 * Lays out the controls of a loaded dish and sends what is changed here back through `edit`,
 * keeping no state of its own. The props that the cards have in common travel as one bundle, while
 * refs, photo handling and reload go just to the parts that use them. On wide windows the photo
 * stands beside the fields and the two switches share a row; otherwise everything is stacked.
 */
import { SuiteBanner, SuiteCard, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { isWideWindow } from "@/kit/window-size";
import { useTranslation } from "@/lib/i18n";
import { isSoldOut } from "../model";
import { AllergensCard, DietaryCard } from "./diet-cards";
import { type FieldRefs, FieldsCard } from "./fields-card";
import { OptionsCard } from "./options-card";
import { PhotoArea } from "./photo-area";
import { SwitchRow } from "./switch-row";
import type { EditorPartProps } from "./use-dish-form";

type ItemFormProps = EditorPartProps & {
  fields: FieldRefs;
  isPhotoBusy: boolean;
  onPickPhoto: () => void;
  onReload: () => void;
};

/** Everything about a dish that staff can change. */
export function ItemForm(props: ItemFormProps) {
  // Taking these four out leaves in `part` what the cards are spread with, so a prop added to
  // EditorPartProps reaches them without a change here.
  const { fields, isPhotoBusy, onPickPhoto, onReload, ...part } = props;
  // `edit` takes the changed fields, then names of errors. Switching availability off also passes
  // "allergens", because itemFieldErrors demands the declaration just for an available dish.
  const { form, edit, disabled } = part;
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const { width } = useSuiteLayout();
  const isWide = isWideWindow({ width });
  // The switches and the photo show `draft`; the sold-out banner reads the stock count from
  // `held`, so changing the draft's availability doesn't decide whether it appears.
  const { draft, held } = form;
  const beside = { flexDirection: isWide ? "row" : "column", gap: space[16] } as const;
  // On narrow windows this is false, which React Native ignores as a style, so stacked cards keep
  // their natural height.
  const share = isWide && { flex: 1 };
  return (
    <>
      <View style={beside}>
        <View style={isWide && { width: "38%" }}>
          <PhotoArea
            photoUrl={draft.photoUrl}
            busy={isPhotoBusy}
            disabled={disabled}
            isWide={isWide}
            onPick={onPickPhoto}
            onRemove={() => edit({ photoUrl: null })}
          />
        </View>
        <View style={share}>
          <FieldsCard {...part} fields={fields} isWide={isWide} />
        </View>
      </View>
      <OptionsCard {...part} onReload={onReload} />
      <DietaryCard {...part} />
      <AllergensCard {...part} />
      <View style={beside}>
        <View style={share}>
          <SuiteCard>
            <SwitchRow
              title={t("suite.restaurant.menu.ageRestricted")}
              body={t("suite.restaurant.menu.ageRestrictedBody")}
              value={draft.ageRestricted}
              disabled={disabled}
              onValueChange={(ageRestricted) => edit({ ageRestricted })}
            />
          </SuiteCard>
        </View>
        <View style={share}>
          <SuiteCard>
            <SwitchRow
              title={t("suite.restaurant.menu.markAvailable")}
              accessibilityLabel={t("suite.restaurant.menu.availableA11y")}
              accessibilityHint={t("suite.restaurant.menu.markAvailableBody")}
              value={draft.available}
              disabled={disabled}
              onValueChange={(available) =>
                edit({ available }, ...(available ? [] : ["allergens" as const]))
              }
            />
          </SuiteCard>
        </View>
      </View>
      {isSoldOut(held.stockCount) && (
        <SuiteBanner
          compact
          tone="warning"
          title={t("suite.restaurant.menu.soldOutPublishedHint")}
        />
      )}
    </>
  );
}
