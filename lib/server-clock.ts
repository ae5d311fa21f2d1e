/** Less than this is a slow answer rather than a wrong clock. */
const TOLERATED_MS = 60_000;
/** Few enough to notice soon that somebody, or the network, has set the device's clock. */
const KEPT_ANSWERS = 5;

/** How far the device was ahead of the last answers. */
let leads: number[] = [];

/** To be told the date that stands on each of the platform's answers. */
export function noteServerDate(date: string | null) {
  const lead = Date.now() - Date.parse(date ?? "");
  if (Number.isFinite(lead)) leads = [...leads, lead].slice(-KEPT_ANSWERS);
}

/**
 * The time by the platform's clock, in milliseconds since the epoch. Some kitchens set theirs
 * ahead on purpose, and then every new order would seem to be long over.
 */
export function serverNow(): number {
  // The smallest is the truest: a slow answer, or one from a cache, has a date of long ago.
  const lead = leads.length > 0 ? Math.min(...leads) : 0;
  return Date.now() - (Math.abs(lead) > TOLERATED_MS ? lead : 0);
}
