import type { MessageKey } from "@/lib/i18n";
import { type MenuModifierGroup, majorToMinor, minorToMajor } from "../model";
import { sameName } from "./same-name";

/** A choice as it is typed. */
export type ChoiceDraft = {
  name: string;
  price: string;
  /** The platform's choice that it came from. */
  modifierId: number | null;
};

/** An option group as its sheet holds it. */
export type OptionDraft = {
  /** The group that is edited; null for a new one. */
  localId: string | null;
  name: string;
  required: boolean;
  choices: ChoiceDraft[];
};

export const blankChoice: ChoiceDraft = { name: "", price: "", modifierId: null };

export const blankOption: OptionDraft = {
  localId: null,
  name: "",
  required: true,
  choices: [blankChoice, blankChoice],
};

export const isRequired = ({ minSelect }: MenuModifierGroup) => minSelect >= 1;

export function optionDraftOf(group: MenuModifierGroup, currency: string): OptionDraft {
  const choices = group.modifiers.map(({ id, name, priceDeltaPence }) => ({
    name,
    price: minorToMajor(priceDeltaPence, currency),
    modifierId: id,
  }));
  return {
    localId: group.localId,
    name: group.name,
    required: isRequired(group),
    choices: choices.length > 0 ? choices : blankOption.choices,
  };
}

/** Blanks around what was typed don't count as changes. */
export const optionSnapshot = ({ name, required, choices }: OptionDraft) =>
  JSON.stringify({
    name: name.trim(),
    required,
    choices: choices.map((choice) => ({
      name: choice.name.trim(),
      price: choice.price.trim(),
      modifierId: choice.modifierId,
    })),
  });

/** What is wrong, and the field to mend it in: the option's name, or a part of one of its choices. */
export type OptionFault = {
  message: MessageKey;
  at: "name" | { row: number; part: "name" | "price" };
};

type OptionResult = { group: MenuModifierGroup } | { fault: OptionFault };

/** The group that the sheet describes, to take its place among the dish's other groups. */
export function readOption(
  option: OptionDraft,
  groups: MenuModifierGroup[],
  currency: string,
): OptionResult {
  const name = option.name.trim();
  const fault = (message: MessageKey, at: OptionFault["at"]) => ({ fault: { message, at } });
  if (!name) return fault("suite.restaurant.menu.needOptionName", "name");
  const others = groups.filter(({ localId }) => localId !== option.localId);
  if (others.some((group) => sameName(group.name, name))) {
    return fault("suite.restaurant.menu.duplicateOptionName", "name");
  }

  const rows = option.choices.map((choice, row) => ({ ...choice, row, name: choice.name.trim() }));
  const nameless = rows.find((choice) => !choice.name && choice.price.trim());
  if (nameless) {
    return fault("suite.restaurant.menu.needChoiceName", { row: nameless.row, part: "name" });
  }
  const named = rows.filter((choice) => choice.name);
  if (named.length === 0) {
    return fault("suite.restaurant.menu.needChoice", { row: 0, part: "name" });
  }
  const repeated = named.find((choice, at) =>
    named.slice(0, at).some((earlier) => sameName(earlier.name, choice.name)),
  );
  if (repeated) {
    return fault("suite.restaurant.menu.duplicateChoiceName", { row: repeated.row, part: "name" });
  }
  const priced = named.map((choice) => ({
    ...choice,
    priceDeltaPence: majorToMinor(choice.price.trim() || "0", currency),
  }));
  const unpriced = priced.find(({ priceDeltaPence }) => !Number.isFinite(priceDeltaPence));
  if (unpriced) {
    return fault("suite.restaurant.menu.invalidChoicePrice", { row: unpriced.row, part: "price" });
  }

  const edited = groups.find(({ localId }) => localId === option.localId);
  const modifiers = priced.map(({ modifierId, name, priceDeltaPence }) => ({
    id: modifierId,
    name,
    priceDeltaPence,
  }));
  return {
    group: {
      id: edited?.id ?? null,
      localId: edited?.localId ?? `draft-${Date.now()}`,
      name,
      ...selectionBounds(option.required, modifiers.length, edited),
      modifiers,
    },
  };
}

/** How many of its choices a customer picks: at least `minSelect`, at most `maxSelect`. */
export function selectionBounds(
  required: boolean,
  count: number,
  edited?: Pick<MenuModifierGroup, "minSelect" | "maxSelect"> & { modifiers: unknown[] },
) {
  if (!edited || required !== edited.minSelect >= 1) {
    return required ? { minSelect: 1, maxSelect: 1 } : { minSelect: 0, maxSelect: count };
  }
  const { minSelect, maxSelect } = edited;
  const allowedAll = maxSelect >= Math.max(1, edited.modifiers.length);
  // "Choose 1" goes on meaning that, however many choices there are.
  const isChooseOne = required && maxSelect === 1;
  const most =
    allowedAll && !isChooseOne ? count : Math.min(count, Math.max(maxSelect, minSelect, 1));
  // A customer could not satisfy a group that asks for more than it has.
  return { minSelect: Math.min(minSelect, most), maxSelect: most };
}
