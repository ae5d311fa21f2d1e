/** Less than this is a slow answer rather than a wrong clock. */
const TOLERATED_MS = 60_000;

let deviceIsAheadBy = Number.POSITIVE_INFINITY;

/** To be told the date that stands on each of the platform's answers. */
export function noteServerDate(date: string | null) {
  const ahead = Date.now() - Date.parse(date ?? "");
  // The smallest is the truest: a slow answer, or one from a cache, has a date of long ago.
  if (ahead < deviceIsAheadBy) deviceIsAheadBy = ahead;
}

/**
 * The time by the platform's clock, in milliseconds since the epoch. Some kitchens set theirs
 * ahead on purpose, and then every new order would seem to be long over.
 */
export function serverNow(): number {
  const isWrong = Number.isFinite(deviceIsAheadBy) && Math.abs(deviceIsAheadBy) > TOLERATED_MS;
  return Date.now() - (isWrong ? deviceIsAheadBy : 0);
}
