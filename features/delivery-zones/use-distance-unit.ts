import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";

const KEYS = { mi: "suite.restaurant.zones.unitMi", km: "suite.restaurant.zones.unitKm" } as const;

/** In which unit a branch's distances are shown; its market's when it has none of its own. */
export function useDistanceUnit(ownUnit: string | undefined) {
  const { t } = useTranslation();
  const marketUnit = useMarketSnapshot((market) => market.distanceUnit);
  const unitOf = (text: string | undefined) => (text?.toLowerCase() === "mi" ? "mi" : "km");
  const unit = unitOf(ownUnit ?? marketUnit);
  return {
    unit,
    label: t(KEYS[unit]),
    /** Fees are counted in the branch's own unit, whatever the market's is. */
    feeLabel: t(KEYS[unitOf(ownUnit)]),
  };
}
