import type { PlatformPublicConfig } from "@tamzo/api-client";
import { configureSuiteMoney } from "@tamzo/suite-ui/formats";
import { create } from "zustand";
import { currentRestaurantAccountOwner } from "@/lib/account/account-owner";
import { usePrefsStore } from "@/lib/account/prefs";
import { api } from "@/lib/api";
import { filledText } from "@/lib/json";
import { isLiveStaffSession } from "@/lib/live";
import { createReadCache } from "@/lib/read-cache";
import { loadRestaurantBranches } from "./restaurant-branches";
import { pickSelectedBranch } from "./selected-branch";

/** The regional settings by which amounts, dates and distances are shown. */
export type MarketSnapshot = {
  /** ISO 4217 code. */
  currency?: string;
  /** BCP 47 tag that every formatter takes. */
  locale: string;
  /** IANA name. */
  timezone?: string;
  /** "mi" for miles; anything else means kilometres. */
  distanceUnit?: string;
};

/** For components: the compiler keeps what a plain `getMarketSnapshot()` gave at first. */
export const useMarketSnapshot = create<MarketSnapshot>()(() => ({ locale: "en" }));

export const getMarketSnapshot = useMarketSnapshot.getState;
/** No screen calls this: they use the hook above. */
export const subscribeMarketSnapshot = useMarketSnapshot.subscribe;

const loads = createReadCache(0);

/** Loads the market of the selected branch's city. After a failure the last one stays in force. */
export function hydrateMarketMoney(): Promise<void> {
  const scope = currentScope();
  return loads.read(scope, () => loadMarket(scope).catch(() => {}));
}

const currentScope = () =>
  `${currentRestaurantAccountOwner()}:${usePrefsStore.getState().selectedBranchId}`;

async function loadMarket(scope: string) {
  const cityCode = isLiveStaffSession() ? await selectedCityCode() : undefined;
  const { market } = await api.getPlatformPublicConfig(cityCode ? { cityCode } : undefined);
  // Staff may have chosen another branch meanwhile, or another account may have signed in.
  if (scope !== currentScope()) return;
  const currency = market?.currency?.trim() || undefined;
  const locale = usableLocale(market?.locale);
  if (currency) configureSuiteMoney({ currency, locale });
  useMarketSnapshot.setState(
    {
      currency,
      locale,
      timezone: market?.timezone?.trim() || undefined,
      distanceUnit: market?.distanceUnit?.trim() || "km",
    },
    true,
  );
}

async function selectedCityCode() {
  try {
    const branches = await loadRestaurantBranches();
    const branch = pickSelectedBranch(branches, usePrefsStore.getState().selectedBranchId);
    return branch?.cityCode?.trim();
  } catch {
    return undefined;
  }
}

/** A tag that the formatters refuse would throw wherever an amount is drawn. */
function usableLocale(tag: string | null | undefined) {
  const locale = (tag ?? "").trim().replaceAll("_", "-");
  try {
    return Intl.getCanonicalLocales(locale)[0] ?? "en";
  } catch {
    return "en";
  }
}

export function supportContactFromBranding(branding: PlatformPublicConfig["branding"]) {
  const contact = (value: unknown) => filledText(value) ?? null;
  return {
    phone: contact(branding?.supportPhone ?? branding?.phone ?? branding?.contactPhone),
    email: contact(branding?.supportEmail ?? branding?.email),
  };
}

/** The address that dials a number; null for what is too short to be one. */
export function telHref(phone: string | null | undefined): string | null {
  const number = (phone ?? "").replace(/[^\d+]/g, "");
  return number.replaceAll("+", "").length < 8 ? null : `tel:${number}`;
}
