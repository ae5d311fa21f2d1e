/*
 * Edits the three delivery settings in one sheet. The draft lives with the caller: every keystroke
 * sends back a whole new draft with one field replaced, and the values stay text while they are
 * typed. The keyboard's key leads from radius to minimum order to preparation time, and from there
 * it saves.
 */
import { SuiteField } from "@tamzo/suite-ui";
import { useRef } from "react";
import type { TextInputInstance } from "react-native";
import { EditSheet } from "@/kit/settings";
import { useTranslation } from "@/lib/i18n";
import { useSheetTexts } from "../use-sheet-texts";
import type { HubSheet } from "./use-hub";

/** How far the branch delivers, from which amount, and how long its kitchen takes. */
export function DeliverySheet({ edit, isDirty, isBusy, change, save, close }: HubSheet) {
  const { t } = useTranslation();
  const texts = useSheetTexts();
  // Targets for the keyboard's next key. The fields before them use submitBehavior "submit", which
  // keeps the focus until it is moved here, so the keyboard doesn't close in between.
  const minOrderField = useRef<TextInputInstance>(null);
  const prepField = useRef<TextInputInstance>(null);
  const draft = edit?.draft;
  // An edit can be for another target, such as the phone; this sheet then renders nothing. The
  // check also narrows the draft's type for the fields below, and it has to come after the hooks,
  // which must run on every render.
  if (draft?.target !== "delivery") return null;
  return (
    <EditSheet
      {...texts}
      visible={edit?.isOpen === true}
      title={t("suite.restaurant.settings.deliveryTitle")}
      busy={isBusy}
      dirty={isDirty}
      onSave={save}
      onClose={close}
    >
      <SuiteField
        label={t("suite.restaurant.settings.radiusLabel")}
        keyboardType="decimal-pad"
        maxLength={12}
        returnKeyType="next"
        submitBehavior="submit"
        value={draft.radius}
        onChangeText={(radius) => change({ ...draft, radius })}
        onSubmitEditing={() => minOrderField.current?.focus()}
      />
      <SuiteField
        ref={minOrderField}
        label={t("suite.restaurant.settings.minOrderLabel")}
        // Many phones' number pads lack the point that an amount may need.
        keyboardType="decimal-pad"
        maxLength={12}
        returnKeyType="next"
        submitBehavior="submit"
        value={draft.minOrder}
        onChangeText={(minOrder) => change({ ...draft, minOrder })}
        onSubmitEditing={() => prepField.current?.focus()}
      />
      <SuiteField
        ref={prepField}
        label={t("suite.restaurant.settings.prepLabel")}
        keyboardType="number-pad"
        maxLength={4}
        returnKeyType="done"
        value={draft.prep}
        onChangeText={(prep) => change({ ...draft, prep })}
        onSubmitEditing={save}
      />
    </EditSheet>
  );
}
