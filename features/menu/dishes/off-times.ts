import { suiteDateInputToIso } from "@tamzo/suite-ui";
import type { MessageKey } from "@/lib/i18n";
import { isoDate } from "@/lib/sales/report-range";

const MINUTE = 60_000;

type OffTime = {
  label: MessageKey;
  /** When the dish comes back by itself; null for never. */
  until: (now: number, timeZone: string | undefined) => string | null;
};

const after = (minutes: number) => (now: number) => new Date(now + minutes * MINUTE).toISOString();

/** For how long a dish can be off the menu, in the order in which staff are asked. */
export const OFF_TIMES: OffTime[] = [
  { label: "suite.restaurant.menu.eightySix30", until: after(30) },
  { label: "suite.restaurant.menu.eightySix60", until: after(60) },
  { label: "suite.restaurant.menu.eightySixToday", until: endOfDay },
  { label: "suite.restaurant.menu.eightySixOff", until: () => null },
];

/** The end of the market's day; of the device's, where the market's can't be told. */
function endOfDay(now: number, timeZone: string | undefined): string | null {
  const endIn = (zone?: string) => suiteDateInputToIso(isoDate(new Date(now), zone), zone, true);
  return endIn(timeZone?.trim()) ?? endIn() ?? null;
}
