/** Less than this is a slow answer rather than a wrong clock. */
const TOLERATED_MS = 60_000;
/** Few enough to notice soon that the device's clock goes wrong bit by bit. */
const KEPT_ANSWERS = 5;

/** How far the device was ahead of the last answers. */
let leads: number[] = [];

/** The device's clock against one that nobody can set: only a jump, or sleep, moves it much. */
const clockOffset = () => Date.now() - performance.now();
let offsetOfLeads = clockOffset();

/** What was known of the device's clock is worth nothing once somebody, or the network, has set it. */
function forgetAfterJump() {
  const offset = clockOffset();
  if (Math.abs(offset - offsetOfLeads) <= TOLERATED_MS) return;
  leads = [];
  offsetOfLeads = offset;
}

/** To be told the date that stands on each of the platform's answers. */
export function noteServerDate(date: string | null) {
  forgetAfterJump();
  const lead = Date.now() - Date.parse(date ?? "");
  if (Number.isFinite(lead)) leads = [...leads, lead].slice(-KEPT_ANSWERS);
}

/**
 * The time by the platform's clock, in milliseconds since the epoch. Some kitchens set theirs
 * ahead on purpose, and then every new order would seem to be long over.
 */
export function serverNow(): number {
  forgetAfterJump();
  // The smallest is the truest: a slow answer, or one from a cache, has a date of long ago.
  const lead = leads.length > 0 ? Math.min(...leads) : 0;
  return Date.now() - (Math.abs(lead) > TOLERATED_MS ? lead : 0);
}

/**
 * False from a jump of the device's clock until the platform's next answer. Meanwhile nothing that
 * stays may follow from `serverNow`: an order that seems to be over may have just come.
 */
export function isServerTimeKnown(): boolean {
  forgetAfterJump();
  return leads.length > 0;
}
