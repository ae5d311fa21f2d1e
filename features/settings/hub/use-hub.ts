import { useSuiteToast } from "@tamzo/suite-ui";
import { useState } from "react";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { type MessageKey, useTranslation } from "@/lib/i18n";
import { useKitchenContext } from "@/lib/kitchen";
import { resetKitchenWidgetReadCache } from "@/lib/kitchen/restaurant-reads";
import { isSameValue } from "@/lib/same-value";
import { namingMissingName } from "../explained-failures";
import { patchBrand, type SettingsHub } from "../model";
import { pickBannerPhoto, uploadBannerPhoto } from "../pick-banner";
import { useHubRead } from "../use-hub-read";
import { draftOf, type EditTarget, type HubDraft } from "./hub-draft";
import { checkDraft, saveDraft } from "./save-draft";

/** An edit stays what it was while its sheet fades out. */
type Edit = {
  isOpen: boolean;
  draft: HubDraft;
  /** As the sheet opened, and as each save sent it: one that failed may have arrived. */
  earlier: HubDraft[];
};

export type HubSheet = {
  edit: Edit | undefined;
  isDirty: boolean;
  isBusy: boolean;
  change: (draft: HubDraft) => void;
  save: () => void;
  close: () => void;
};

/** The settings hub: what it shows, and the one edit that may be under way. */
export function useHub() {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const [edit, setEdit] = useState<Edit>();
  const isOpen = edit?.isOpen === true;
  const { data: record, running, error, load, change, write } = useHubRead(isOpen);
  const { isBusy, run } = useOneAtATime();
  const { readBranches } = useKitchenContext();

  const close = () => setEdit((last) => last && { ...last, isOpen: false });

  /** Shows what was saved, and then what the platform makes of it. */
  const settle = async (saved: Partial<SettingsHub>, message: MessageKey) => {
    resetKitchenWidgetReadCache();
    toast.show({ tone: "success", title: t(message) });
    change((shown) => ({ ...shown, ...saved }));
    close();
    await load("pulling");
  };

  const saveEdit = async (hub: SettingsHub, { draft, earlier }: Edit) => {
    checkDraft(hub, draft, t);
    setEdit((last) => last && { ...last, earlier: [...earlier, draft] });
    const saved = await namingMissingName(saveDraft(hub, draft, earlier), t);
    // New orders are offered with the branch's preparation time.
    if (draft.target === "delivery") void readBranches();
    await settle(saved, "suite.restaurant.settings.saved");
  };

  const changeBanner = async (hub: SettingsHub) => {
    // Saving would fail with it, too, but only after the upload.
    if (hub.brandError) throw hub.brandError;
    const pick = await pickBannerPhoto().catch(() => {
      throw new Error(t("suite.restaurant.settings.photoPickerFailed"));
    });
    if (pick.kind === "denied") {
      toast.show({ tone: "warning", title: t("suite.restaurant.settings.photoDenied") });
    }
    if (pick.kind !== "picked") return;
    const coverUrl = await uploadBannerPhoto(pick.file);
    if (!coverUrl) throw new Error(t("suite.restaurant.settings.needPhoto"));
    const saved = await namingMissingName(patchBrand(hub, { coverUrl }), t);
    await settle(saved, "suite.restaurant.settings.bannerUpdated");
  };

  const sheet: HubSheet = {
    edit,
    isDirty: isOpen && edit.earlier.some((before) => !isSameValue(edit.draft, before)),
    isBusy,
    change: (draft) => setEdit((last) => last && { ...last, draft }),
    save: () => {
      if (!record || !isOpen) return;
      run(() => write(() => saveEdit(record, edit)));
    },
    close,
  };

  return {
    record,
    running,
    error,
    isBusy,
    sheet,
    open: () => void load("opening"),
    refresh: () => void load("pulling"),
    edit: (target: EditTarget) => {
      if (!record || isBusy) return;
      const draft = draftOf(record, target);
      setEdit({ isOpen: true, draft, earlier: [draft] });
    },
    changeBanner: () => {
      if (record) run(() => write(() => changeBanner(record)));
    },
  };
}
