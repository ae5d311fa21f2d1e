/*
 * Holds the state behind the delivery zones screen: the branch as last read or saved, the same
 * branch with staff's changes, and which sheet is open. Reads come in through one loader that
 * leaves unfinished work alone, and changes from the sheets replace the edited copy. A save writes
 * that copy over a fresh read of the branch and then makes the result the new starting point.
 */
import { useSuiteToast } from "@tamzo/suite-ui";
import { useEffect, useEffectEvent } from "react";
import { type ReadAnswer, useNewestRead } from "@/kit/use-newest-read";
import { useOnReconnection } from "@/kit/use-on-reconnection";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import { answerOf } from "@/lib/api/settled-read";
import { brandNameFrom, type DeliveryBranch, parseBranch } from "@/lib/branch/delivery-branch";
import { useMarketSnapshot } from "@/lib/branch/market";
import { readSelectedBranch } from "@/lib/branch/selected-branch";
import { useTranslation } from "@/lib/i18n";
import { isLiveStaffSession } from "@/lib/live";
import {
  branchToWrite,
  changedFields,
  deliveryZoneSnapshot,
  type Edit,
  writeDelivery,
} from "./save-delivery";

type Delivery = {
  restaurantName: string;
  /** None for a restaurant without a branch. */
  edit?: Edit;
  openSheet?: "fees" | "radius";
};

/**
 * A failed save counts as unsaved even when its list of tried fields is empty, as when only the
 * rings differed: the platform may hold part of it, so comparing snapshots isn't enough.
 */
const isUnsaved = ({ saved, branch, tried }: Edit) =>
  !!tried || deliveryZoneSnapshot(saved) !== deliveryZoneSnapshot(branch);

export function useDeliveryZones() {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const { isBusy, run } = useOneAtATime();
  const { data, error, load, change, drop } = useNewestRead<Delivery, "loading">();
  const session = useSessionStore((store) => store.session);
  const isHydrated = useSessionStore((store) => store.hydrated);
  const { currency, locale } = useMarketSnapshot();

  const reload = () => load("loading", readDelivery);
  const loadNow = useEffectEvent(reload);
  const dropNow = useEffectEvent(drop);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them may change what is shown.
  useEffect(() => {
    if (!isHydrated) return;
    void loadNow();
    return () => dropNow();
  }, [isHydrated, session, currency, locale]);
  useOnReconnection(() => {
    if (error) void reload();
  });

  const isChanged = !!data?.edit && isUnsaved(data.edit);
  // Storing an edit also closes the open sheet, so the sheets needn't do it after applying.
  const put = (edit: Edit) => change((held) => ({ ...held, edit, openSheet: undefined }));

  const save = (edit: Edit) =>
    run(async () => {
      // This stands outside the catch on purpose: if the fresh read fails, nothing has been sent
      // and no field may be marked as tried.
      const written = await branchToWrite(edit);
      await writeDelivery(written).catch((error) => {
        // The marks are kept before the error goes on, so the next save sends these fields even if
        // staff set them back to the saved values.
        put({ ...edit, tried: changedFields(edit) });
        throw error;
      });
      // A read that began before the save would bring back what it changed.
      drop();
      // Both copies become what was written, including what colleagues changed meanwhile, and the
      // marks of earlier failures go.
      put({ saved: written, branch: written });
      toast.show({ tone: "success", title: t("suite.restaurant.zones.saved") });
    });

  return {
    restaurantName: data?.restaurantName,
    branch: data?.edit?.branch,
    openSheet: data?.openSheet,
    /** Also while the stored session is still to be read. */
    isLoading: !data && !error,
    error,
    reload,
    isSaving: isBusy,
    isChanged,
    save: () => {
      if (data?.edit && isChanged) save(data.edit);
    },
    /** The rings follow from the new settings: those that the platform kept no longer count. */
    edit: (settings: Partial<DeliveryBranch>) => {
      if (!data?.edit) return;
      const branch = { ...data.edit.branch, ...settings, deliveryZones: undefined };
      put({ ...data.edit, branch });
    },
    // Called without a name, it closes the sheet and keeps the edit.
    showSheet: (openSheet?: Delivery["openSheet"]) => change((held) => ({ ...held, openSheet })),
  };
}

async function readDelivery(): Promise<ReadAnswer<Delivery>> {
  // The two reads settle separately, so a failed brand read costs only the name, not the branch.
  const [branchRead, brandRead] = await Promise.allSettled([
    readSelectedBranch(),
    api.getRestaurantBrand(),
  ]);
  if (branchRead.status === "rejected" && isLiveStaffSession()) throw branchRead.reason;
  const record = answerOf(branchRead);
  const branch = record && parseBranch(record);
  const brandName = brandRead.status === "fulfilled" ? brandNameFrom(brandRead.value) : undefined;

  // The answer is a function of the state at the moment it is applied, so an edit that began
  // during the read is respected too. In that case only the restaurant's name is updated.
  return (held) =>
    // Nothing may replace what staff are at work on.
    held?.edit && (held.openSheet || isUnsaved(held.edit))
      ? { ...held, restaurantName: brandName ?? held.restaurantName }
      : {
          restaurantName: brandName ?? branch?.name ?? "",
          edit: branch && { saved: branch, branch },
        };
}
