import { useIsFocused } from "expo-router";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useNewestRead } from "@/kit/use-newest-read";
import { useOnReconnection } from "@/kit/use-on-reconnection";
import { useSessionStore } from "@/lib/account/session";
import type { MenuModifierGroup } from "../model";
import type { HeldValues, ItemDraft } from "./item-draft";
import type { ItemFieldErrors } from "./item-field-errors";
import {
  type DishForm,
  hasChanges,
  readDish,
  readNewDish,
  readSections,
  sectionAmong,
} from "./read-dish";

export type DishFormState = ReturnType<typeof useDishForm>;

/** What each part of the editor works with. */
export type EditorPartProps = Pick<DishFormState, "errors" | "edit"> & {
  form: DishForm;
  disabled: boolean;
};

/** The form of one dish, or of a new one without an id, which begins with the wanted section. */
export function useDishForm(itemId: number | null, wantedSection: number | null) {
  const { data: form, error, load: read, change } = useNewestRead<DishForm, "load">();
  const [errors, setErrors] = useState<ItemFieldErrors>({});

  const load = () => {
    setErrors({});
    if (itemId === null) return read("load", () => readNewDish(wantedSection));
    change((shown) => ({ ...shown, canEditOptions: false }));
    return read("load", () => readDish(itemId, hasChanges(form)));
  };

  const isSignedIn = useSessionStore((store) => store.hydrated && store.session !== null);
  const open = useEffectEvent(load);
  useEffect(() => {
    if (isSignedIn) void open();
  }, [isSignedIn]);
  useOnReconnection(() => {
    if (error) void load();
  });

  useSectionsOnReturn((sections) =>
    change((shown) => {
      const sectionId = sectionAmong(sections, shown.draft.sectionId, wantedSection);
      const draft = { ...shown.draft, sectionId };
      // A new dish has nothing to lose but what somebody entered.
      const loaded = itemId === null && !hasChanges(shown) ? draft : shown.loaded;
      return { ...shown, sections, draft, loaded };
    }),
  );

  return {
    form,
    /** Null while the platform doesn't have the dish. */
    dishId: itemId ?? form?.createdId ?? null,
    error,
    errors,
    load,
    showErrors: setErrors,
    /** Changes the draft; the errors that it settles are no longer shown. */
    edit: (patch: Partial<ItemDraft>, ...settled: (keyof ItemFieldErrors)[]) => {
      change((shown) => ({ ...shown, draft: { ...shown.draft, ...patch } }));
      setErrors((shown) => {
        const left = { ...shown };
        for (const field of settled) delete left[field];
        return left;
      });
    },
    /** To be called before a save, of which nobody knows how far it gets. */
    noteSent: (draft: ItemDraft) => change((shown) => ({ ...shown, sent: [...shown.sent, draft] })),
    /** To be called before a save writes option groups: none of these is its own. */
    noteGroups: (groups: MenuModifierGroup[]) =>
      change((shown) => ({ ...shown, groupsBefore: shown.groupsBefore ?? groups })),
    /** From now on the form changes that dish. */
    noteCreated: (createdId: number) =>
      change((shown) => ({ ...shown, createdId, groupsBefore: [] })),
    hold: (values: Partial<HeldValues>) =>
      change((shown) => ({ ...shown, held: { ...shown.held, ...values } })),
  };
}

/** Staff may come back from the screen on which they have just added a section. */
function useSectionsOnReturn(take: (sections: Awaited<ReturnType<typeof readSections>>) => void) {
  const isFocused = useIsFocused();
  const wasLeft = useRef(false);
  const takeNewest = useEffectEvent(take);
  useEffect(() => {
    if (!isFocused) {
      wasLeft.current = true;
      return;
    }
    if (!wasLeft.current) return;
    let isHere = true;
    readSections().then(
      (sections) => {
        if (isHere) takeNewest(sections);
      },
      // The list that is shown still serves.
      () => {},
    );
    return () => {
      isHere = false;
    };
  }, [isFocused]);
}
