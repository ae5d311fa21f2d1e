import type { SuiteColorName } from "@tamzo/suite-ui";
import type { DeliveryZoneKey } from "@/lib/branch/delivery-zones";

/** On the map and in the list alike. */
export const RING_COLORS: Record<DeliveryZoneKey, SuiteColorName> = {
  core: "primary",
  standard: "warning",
  extended: "gold",
};
