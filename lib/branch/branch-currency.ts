import { usePrefsStore } from "@/lib/account/prefs";
import { filledText } from "@/lib/json";
import { isLiveStaffSession } from "@/lib/live";
import { loadRestaurantBranches } from "./restaurant-branches";
import { pickSelectedBranch } from "./selected-branch";

/** In which currency the selected branch sells; undefined while that can't be told. */
export async function resolveBranchCurrency(): Promise<string | undefined> {
  if (!isLiveStaffSession()) return undefined;
  try {
    const branches = await loadRestaurantBranches();
    return currencyCode(
      pickSelectedBranch(branches, usePrefsStore.getState().selectedBranchId)?.currency,
    );
  } catch {
    return undefined;
  }
}

function currencyCode(value: unknown): string | undefined {
  const code = filledText(value)?.toUpperCase() ?? "";
  // XXX is the code for no currency.
  return /^[A-Z]{3}$/.test(code) && code !== "XXX" ? code : undefined;
}
