/*
 * Lists the option groups of a dish as cards, with actions to add, edit and remove them. The
 * groups belong to the form's draft: the sheet and the delete dialog both hand a whole new array
 * to `edit`, and nothing is written to the platform from here. The state of the sheet comes from
 * `useOptionSheet` and is passed on to `OptionSheet`, while the group about to be removed is kept
 * in the card itself. When the groups can't be edited, the add action gives way to a banner that
 * offers to load them again.
 */
import {
  SuiteBanner,
  SuiteCard,
  SuiteDivider,
  SuitePressable,
  SuiteSectionHeader,
  SuiteText,
  useSuiteLineLimit,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useState } from "react";
import { View } from "react-native";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { DeleteDialog } from "../delete-dialog";
import { TrashGlyph } from "../glyphs";
import { type MenuModifierGroup, majorToMinor, moneyLabel, signedMoneyLabel } from "../model";
import { isRequired } from "./option-draft";
import { OptionSheet } from "./option-sheet";
import type { EditorPartProps } from "./use-dish-form";
import { useOptionSheet } from "./use-option-sheet";

/**
 * `onReload` is what the banner's retry action calls.
 */
type OptionsCardProps = EditorPartProps & { onReload: () => void };

/** What customers choose with the dish. */
export function OptionsCard({ form, edit, disabled, onReload }: OptionsCardProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const { draft, held, canEditOptions } = form;
  const { groups } = draft;
  const sheet = useOptionSheet(groups, held.currency, (changed) => edit({ groups: changed }));
  // The group that the delete dialog asks about; undefined when none is. Cancelling and confirming
  // both set it back.
  const [toRemove, askToRemove] = useState<MenuModifierGroup>();
  // The heading keeps a distance from what follows it.
  const isEmpty = canEditOptions && groups.length === 0;
  // What is typed may not make a finite number yet, and there may be no currency to convert it
  // with. In both cases the cards get 0, so a required option then shows the price differences of
  // its choices alone.
  const typedPrice = majorToMinor(draft.price, held.currency);
  return (
    <SuiteCard variant="tinted">
      <SuiteSectionHeader
        size="title"
        title={t("suite.restaurant.menu.customizations")}
        actionLabel={canEditOptions ? t("suite.restaurant.menu.addOption") : undefined}
        onAction={disabled ? undefined : sheet.openNew}
      />
      <View style={{ gap: space[12], ...(isEmpty && { marginTop: -space[12] }) }}>
        {!canEditOptions && (
          <SuiteBanner
            compact
            tone="warning"
            title={t("suite.restaurant.menu.customizationsUnavailable")}
            actionLabel={t("suite.restaurant.menu.retry")}
            actionDisabled={disabled}
            onAction={onReload}
          />
        )}
        {groups.map((group) => (
          <OptionCard
            key={group.localId}
            group={group}
            price={held.currency !== null && Number.isFinite(typedPrice) ? typedPrice : 0}
            currency={held.currency}
            disabled={disabled}
            onEdit={() => sheet.openGroup(group)}
            onRemove={() => askToRemove(group)}
          />
        ))}
      </View>
      <OptionSheet sheet={sheet} disabled={disabled} />
      <DeleteDialog
        kind="option"
        subject={toRemove}
        onClose={() => askToRemove(undefined)}
        onConfirm={() => {
          // Compares `localId` because `id` is null for each group that the platform doesn't have
          // yet, and two of those couldn't be told apart by it.
          edit({ groups: groups.filter(({ localId }) => localId !== toRemove?.localId) });
          askToRemove(undefined);
        }}
      />
    </SuiteCard>
  );
}

/**
 * Side length of the trash glyph. Its button is at least `control.touch` wide, which leaves empty
 * space on both sides of the glyph; the negative margin below pulls the button outwards by one
 * such space, so that the glyph itself lines up with the card's padding. With a touch size of 44
 * the margin is (18 - 44) / 2 = -13.
 */
const BIN = 18;

type OptionCardProps = {
  group: MenuModifierGroup;
  /** Of the dish, in minor units. */
  price: number;
  /**
   * Null while the currency isn't known; the amounts are then still passed to the label functions.
   */
  currency: string | null;
  disabled: boolean;
  onEdit: () => void;
  onRemove: () => void;
};

/**
 * Displays one group and reports taps on its two actions; the group itself is changed by the
 * parent.
 */
function OptionCard({ group, price, currency, disabled, onEdit, onRemove }: OptionCardProps) {
  const { t } = useTranslation();
  const { colors, control, fonts, space } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  const locale = useMarketSnapshot((market) => market.locale);
  const { name, modifiers } = group;
  // Decides how choices are priced. In a required option each shows the dish price plus its own
  // difference, in an optional one just the signed difference. With a dish at 1000 and a choice at
  // 150, the label is made from 1150 in the first case and from 150 in the second.
  const required = isRequired(group);
  // Shared by both buttons. `as const` keeps values such as "center" from widening to plain
  // strings, which the style props don't accept. The delete button sets a `style` after spreading
  // this, which replaces the shared one, so it has to list `action.style` again.
  const action = {
    disabled,
    haptic: "selection",
    style: {
      minWidth: control.touch,
      minHeight: control.touch,
      alignItems: "center",
      justifyContent: "center",
    },
  } as const;
  // A choice without an id gets its position as key, such as "new 2", which can't equal a numeric
  // id. In each row the name may shrink and wrap, while the price keeps to one line and at most
  // half the width, scaling its text down to 0.7 if needed.
  return (
    <SuiteCard padded={false} style={{ padding: space[12], gap: space[8] }}>
      <View style={{ flexDirection: "row", alignItems: "center", gap: space[4] }}>
        <SuiteText numberOfLines={lineLimit(2)} style={{ flex: 1, fontFamily: fonts.bodyBold }}>
          {required
            ? t("suite.restaurant.menu.optionRequired", { name })
            : t("suite.restaurant.menu.optionOptional", { name })}
        </SuiteText>
        <SuitePressable
          {...action}
          accessibilityLabel={t("suite.restaurant.menu.editOption", { name })}
          onPress={onEdit}
        >
          <SuiteText tone="primary" style={{ fontFamily: fonts.bodySemi }}>
            {t("suite.restaurant.menu.editOptionAction")}
          </SuiteText>
        </SuitePressable>
        <SuitePressable
          {...action}
          accessibilityLabel={t("suite.restaurant.menu.deleteOption", { name })}
          onPress={onRemove}
          style={[action.style, { marginRight: (BIN - control.touch) / 2 }]}
        >
          <TrashGlyph size={BIN} color={colors.coral} />
        </SuitePressable>
      </View>
      <SuiteDivider />
      {modifiers.map((choice, place) => (
        <View
          key={choice.id ?? `new ${place}`}
          style={{ flexDirection: "row", justifyContent: "space-between", gap: space[12] }}
        >
          <SuiteText tone="inkSecondary" numberOfLines={lineLimit(2)} style={{ flexShrink: 1 }}>
            {choice.name}
          </SuiteText>
          <SuiteText
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.7}
            style={{ flexShrink: 0, maxWidth: "50%" }}
          >
            {required
              ? moneyLabel(price + choice.priceDeltaPence, currency, locale)
              : signedMoneyLabel(choice.priceDeltaPence, currency, locale)}
          </SuiteText>
        </View>
      ))}
    </SuiteCard>
  );
}
