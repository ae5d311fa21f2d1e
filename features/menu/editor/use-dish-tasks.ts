/*
 * Runs the two long jobs of the dish editor, saving and fetching a photo, and turns their outcomes
 * into messages, field errors or a return to the menu. Both go through the same `run`, and `task`
 * tells which of them the busy flag stands for. A save checks the draft, looks up a missing
 * currency, and notes the draft in the form before anything is sent. The form belongs to
 * `useDishForm`, whose functions are passed in to change it.
 */
import { useSuiteToast } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { useState } from "react";
import { useLeaveGuard } from "@/kit/use-leave-guard";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { resolveBranchCurrency } from "@/lib/branch/branch-currency";
import { useTranslation } from "@/lib/i18n";
import { popTo, routes } from "@/navigation/routes";
import { skuFromName } from "../model";
import { pickMenuPhoto, uploadMenuPhoto } from "../pick-photo";
import type { ItemDraft } from "./item-draft";
import { type ItemFieldErrors, itemFieldErrors } from "./item-field-errors";
import { hasChanges } from "./read-dish";
import { createDish, updateDish } from "./save-dish";
import type { DishFormState } from "./use-dish-form";

/** Saves the dish, or fetches a photo for it: never both at once, and neither is left halfway. */
export function useDishTasks(
  { form, dishId, edit, hold, noteSent, noteGroups, noteCreated, showErrors }: DishFormState,
  focusField: (errors: ItemFieldErrors) => boolean,
) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const router = useRouter();
  const { isBusy, run, complain } = useOneAtATime();
  // Means something just while `isBusy` is true, so the initial value is of no consequence.
  const [task, setTask] = useState<"save" | "photo">("save");
  const { guard, leave } = useLeaveGuard({ hasChanges: !isBusy && hasChanges(form), isBusy });

  const tell = (tone: "success" | "warning" | "danger", title: string) =>
    (tone === "success" ? toast.show : complain)({ tone, title });

  /** Shows what is wrong, and answers whether nothing is. */
  function accepts(draft: ItemDraft, errors = itemFieldErrors(draft, form?.held.currency ?? null)) {
    showErrors(errors);
    if (!focusField(errors) && errors.allergens) tell("warning", t(errors.allergens));
    return Object.keys(errors).length === 0;
  }

  async function write(currency: string) {
    if (!form) return;
    // `sent` is read before `noteSent` adds this draft, so on a first attempt it is empty and
    // `createDish` doesn't search for the dish.
    const { draft, loaded, sent, canEditOptions, groupsBefore } = form;
    // The next attempt has to send the same one.
    const sku = form.held.sku || skuFromName(draft.name);
    // Both notes come before the request: if it fails, the form still has the sku by which a retry
    // finds the dish, and the draft that may have been written in part.
    hold({ sku });
    noteSent(draft);
    const held = { ...form.held, sku, currency };
    const dish = { draft, held, canEditOptions, groupsBefore };
    const outcome =
      dishId === null
        ? await createDish(dish, sent.length === 0)
        : await updateDish(dishId, dish, [loaded, ...sent], noteGroups);
    if (outcome.kind === "toReview") {
      // Nothing was written; the merged draft replaces the typed one, so the errors refer to what
      // is shown.
      edit(outcome.draft);
      accepts(outcome.draft, outcome.errors);
    } else if (outcome.kind === "partlyCreated") {
      tell("warning", t("suite.restaurant.menu.optionSavePartial"));
      // Gives the form an id, so the next save updates this dish instead of creating a second one.
      noteCreated(outcome.itemId);
    } else {
      tell("success", t("suite.restaurant.menu.saved"));
      leave(() => popTo(router, routes.menu));
    }
  }

  /** A new dish may have been opened before its branch could be read. */
  async function findCurrency(): Promise<string | undefined> {
    // The lookup is made for a new dish alone; an existing one without a currency goes straight to
    // the warning.
    const currency = dishId === null ? await resolveBranchCurrency() : undefined;
    if (currency) hold({ currency });
    else tell("warning", t("suite.restaurant.menu.needCurrency"));
    return currency;
  }

  async function pickPhoto() {
    // A picker that throws gives undefined and gets a message, whereas a kind other than "denied"
    // or "picked" ends without one.
    const pick = await pickMenuPhoto().catch(() => undefined);
    if (!pick) tell("danger", t("suite.restaurant.menu.photoPickerFailed"));
    if (pick?.kind === "denied") tell("warning", t("suite.restaurant.menu.photoDenied"));
    if (pick?.kind !== "picked") return;
    const photoUrl = await uploadMenuPhoto(pick.file);
    if (!photoUrl) return tell("danger", t("suite.restaurant.menu.photoFailed"));
    // Goes into the draft; the dish itself gets the photo with the next save.
    edit({ photoUrl });
    tell("success", t("suite.restaurant.menu.photoAdded"));
  }

  return {
    guard,
    isSaving: isBusy && task === "save",
    isPhotoBusy: isBusy && task === "photo",

    onSave: () => {
      if (!form || isBusy) return;
      const { draft, held } = form;
      // With a known currency, errors show before the job starts. Otherwise the check has to wait
      // for the lookup.
      if (held.currency !== null && !accepts(draft)) return;
      setTask("save");
      run(async () => {
        const currency = held.currency ?? (await findCurrency());
        if (!currency) return;
        // The found currency is passed explicitly because `form` here still holds null.
        if (held.currency !== null || accepts(draft, itemFieldErrors(draft, currency))) {
          await write(currency);
        }
      });
    },

    onPickPhoto: () => {
      if (isBusy) return;
      setTask("photo");
      run(pickPhoto);
    },
  };
}
