/*
 * Edits one text of the restaurant in a sheet, with tables that give each target its title,
 * placeholder and keyboard settings. The draft lives with the caller: each keystroke passes a new
 * draft to change, and the field shows what comes back in edit. Being Records over TextTarget, the
 * tables must cover a new target before the code type-checks.
 */
import {
  SuiteField,
  type SuiteFieldProps,
  SuiteSwitch,
  SuiteText,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { View } from "react-native";
import { EditSheet } from "@/kit/settings";
import { type MessageKey, useTranslation } from "@/lib/i18n";
import { useSheetTexts } from "../use-sheet-texts";
import type { TextTarget } from "./hub-draft";
import type { HubSheet } from "./use-hub";

const TITLES: Record<TextTarget, MessageKey> = {
  name: "suite.restaurant.settings.nameTitle",
  bio: "suite.restaurant.settings.bioTitle",
  phone: "suite.restaurant.settings.phoneTitle",
  address: "suite.restaurant.settings.addressTitle",
  cuisine: "suite.restaurant.settings.cuisineTitle",
};

/**
 * The titles are spread first, so the three entries below replace theirs, while phone and address
 * keep their title as placeholder.
 */
const PLACEHOLDERS: Record<TextTarget, MessageKey> = {
  ...TITLES,
  name: "suite.restaurant.settings.namePlaceholder",
  bio: "suite.restaurant.settings.bioPlaceholder",
  cuisine: "suite.restaurant.settings.cuisinePlaceholder",
};

/**
 * The done key of a one-line field also saves, through onSubmitEditing.
 */
const oneLine: SuiteFieldProps = { returnKeyType: "done" };
/**
 * Here the return key has to write a line break, so these fields don't save on submit.
 */
const manyLines: SuiteFieldProps = { multiline: true, returnKeyType: "default" };
/**
 * Keeps the system from offering stored personal details. Both settings are needed, as
 * textContentType is for iOS alone.
 */
const unfilled: SuiteFieldProps = { autoComplete: "off", textContentType: "none" };

/**
 * These are spread after the default autoCapitalize, so the phone's "none" wins over "sentences".
 * The value, label and handlers come after the spread and can't be overridden from here.
 */
const FIELDS: Record<TextTarget, SuiteFieldProps> = {
  name: {
    ...oneLine,
    maxLength: 256,
    autoComplete: "organization",
    textContentType: "organizationName",
  },
  bio: { ...manyLines, ...unfilled, maxLength: 500 },
  phone: {
    ...oneLine,
    maxLength: 32,
    keyboardType: "phone-pad",
    autoCapitalize: "none",
    autoCorrect: false,
    autoComplete: "tel",
    textContentType: "telephoneNumber",
  },
  address: { ...manyLines, ...unfilled, maxLength: 300 },
  cuisine: { ...oneLine, ...unfilled, maxLength: 256 },
};

/** One text about the restaurant; for its cuisine also whether it is halal. */
export function TextSheet({ edit, isDirty, isBusy, change, save, close }: HubSheet) {
  const { t } = useTranslation();
  const texts = useSheetTexts();
  const draft = edit?.draft;
  // A delivery draft belongs to the other sheet, which gets the same props. A closed edit may
  // still hold its draft, so visibility follows isOpen and not the draft's presence.
  if (!draft || draft.target === "delivery") return null;
  // Changes are sent as a copy of the whole draft with one part replaced, so typing keeps the
  // halal value and the switch keeps the text.
  const { target, text } = draft;
  const field = FIELDS[target];
  const title = t(TITLES[target]);
  return (
    <EditSheet
      {...texts}
      visible={edit.isOpen}
      title={title}
      busy={isBusy}
      dirty={isDirty}
      onSave={save}
      onClose={close}
    >
      <SuiteField
        key={target}
        autoCapitalize="sentences"
        {...field}
        accessibilityLabel={title}
        placeholder={t(PLACEHOLDERS[target])}
        editable={!isBusy}
        value={text}
        onChangeText={(changed) => change({ ...draft, text: changed })}
        onSubmitEditing={field.multiline ? undefined : save}
      />
      {target === "cuisine" && (
        <>
          <SuiteText variant="caption" tone="inkMuted" numberOfLines={3}>
            {t("suite.restaurant.settings.cuisineHint")}
          </SuiteText>
          <HalalSwitch
            value={draft.halal}
            disabled={isBusy}
            onChange={(halal) => change({ ...draft, halal })}
          />
        </>
      )}
    </EditSheet>
  );
}

type HalalSwitchProps = { value: boolean; disabled: boolean; onChange: (value: boolean) => void };

function HalalSwitch({ value, disabled, onChange }: HalalSwitchProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  // The visible text and the switch are separate elements, so the switch needs the same label for
  // screen readers.
  const label = t("suite.restaurant.settings.halal");
  return (
    <View style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}>
      <SuiteText variant="bodyLg" style={{ flex: 1 }}>
        {label}
      </SuiteText>
      <SuiteSwitch
        accessibilityLabel={label}
        value={value}
        disabled={disabled}
        onValueChange={onChange}
      />
    </View>
  );
}
