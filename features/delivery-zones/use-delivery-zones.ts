import { useSuiteToast } from "@tamzo/suite-ui";
import { useEffect, useEffectEvent } from "react";
import { type ReadAnswer, useNewestRead } from "@/kit/use-newest-read";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { usePrefsStore } from "@/lib/account/prefs";
import { isLiveStaffSession, useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import { answerOf } from "@/lib/api/settled-read";
import { brandNameFrom, type DeliveryBranch, parseBranch } from "@/lib/branch/delivery-branch";
import { useMarketSnapshot } from "@/lib/branch/market";
import { loadRestaurantBranches } from "@/lib/branch/restaurant-branches";
import { pickSelectedBranch } from "@/lib/branch/selected-branch";
import { useTranslation } from "@/lib/i18n";
import { deliveryZoneSnapshot, saveDelivery } from "./save-delivery";

type Delivery = {
  restaurantName: string;
  /** As last read or saved; none for a restaurant without a branch. */
  saved?: DeliveryBranch;
  /** With what staff changed since. */
  branch?: DeliveryBranch;
  openSheet?: "fees" | "radius";
};

/** What staff are at work on: no read may replace it. */
const isChanged = ({ saved, branch }: Delivery) =>
  !!saved && !!branch && deliveryZoneSnapshot(saved) !== deliveryZoneSnapshot(branch);

export function useDeliveryZones() {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const { isBusy, run } = useOneAtATime();
  const { data, running, error, load, change, drop } = useNewestRead<Delivery, "loading">();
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

  const save = () =>
    run(async () => {
      if (!data?.saved || !data.branch) return;
      const written = await saveDelivery(data.saved, data.branch, session?.tenantId);
      // A read that began before the save would bring back what it changed.
      drop();
      change((held) => ({ ...held, saved: written, branch: written }));
      toast.show({ tone: "success", title: t("suite.restaurant.zones.saved") });
    });

  return {
    ...data,
    isLoading: !!running,
    error,
    reload,
    isSaving: isBusy,
    isChanged: !!data && isChanged(data),
    save,
    /** The rings follow from the new settings: those that the platform kept no longer count. */
    edit: (settings: Partial<DeliveryBranch>) =>
      change((held) => ({
        ...held,
        branch: held.branch && { ...held.branch, ...settings, deliveryZones: undefined },
        openSheet: undefined,
      })),
    showSheet: (openSheet?: Delivery["openSheet"]) => change((held) => ({ ...held, openSheet })),
  };
}

async function readDelivery(): Promise<ReadAnswer<Delivery>> {
  const [branchesRead, brandRead] = await Promise.allSettled([
    loadRestaurantBranches(),
    api.getRestaurantBrand(),
  ]);
  const branches = (answerOf(branchesRead) ?? []).flatMap((record) => parseBranch(record) ?? []);
  const branch = pickSelectedBranch(branches, usePrefsStore.getState().selectedBranchId);
  if (!branch && branchesRead.status === "rejected" && isLiveStaffSession()) {
    throw branchesRead.reason;
  }
  const brandName = brandRead.status === "fulfilled" ? brandNameFrom(brandRead.value) : undefined;

  return (held) =>
    held && (held.openSheet || isChanged(held))
      ? { ...held, restaurantName: brandName ?? held.restaurantName }
      : { restaurantName: brandName ?? branch?.name ?? "", saved: branch, branch };
}
