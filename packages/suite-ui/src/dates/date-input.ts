import { partsOf } from "./date-time-format";

/** Whether a text is a real day in the form "YYYY-MM-DD". */
export function isSuiteDateString(text: string): boolean {
  return /^\d{4}-\d{2}-\d{2}$/.test(text) && utcText(text) === text;
}

function utcText(text: string) {
  const [year = 0, month = 0, day = 0] = text.split("-").map(Number);
  return new Date(Date.UTC(year, month - 1, day)).toISOString().slice(0, 10);
}

/** Puts the dashes in while someone types a date. */
export function formatSuiteDateInput(typed: string): string {
  const digits = typed.replace(/\D/g, "").slice(0, 8);
  return [digits.slice(0, 4), digits.slice(4, 6), digits.slice(6)].filter(Boolean).join("-");
}

/**
 * The instant at which a typed day starts or ends in a zone, without one in the phone's. Undefined
 * when the text is no date, the zone is unknown, or clocks skip that very time.
 */
export function suiteDateInputToIso(
  text: string,
  timeZone?: string,
  isEndOfDay = false,
): string | undefined {
  const day = text.trim();
  if (!isSuiteDateString(day)) return undefined;
  const wallClock = `${day}T${isEndOfDay ? "23:59:59" : "00:00:00"}`;
  if (!timeZone?.trim()) return new Date(wallClock).toISOString();
  try {
    return instantOf(Date.parse(`${wallClock}Z`), timeZone)?.toISOString();
  } catch {
    return undefined;
  }
}

/** Finds when clocks in the zone show a time, which is given as if it were UTC. */
function instantOf(wallClock: number, timeZone: string): Date | undefined {
  const clock = new Intl.DateTimeFormat("en-US", {
    timeZone,
    year: "numeric",
    month: "numeric",
    day: "numeric",
    hour: "numeric",
    minute: "numeric",
    second: "numeric",
    hourCycle: "h23",
  });
  let guess = wallClock;
  // The offset differs before and after a change of the clocks, so one correction may not do.
  for (let pass = 0; pass < 4; pass++) guess += wallClock - shown(clock, guess);
  return shown(clock, guess) === wallClock ? new Date(guess) : undefined;
}

function shown(clock: Intl.DateTimeFormat, instant: number): number {
  const part = partsOf(clock, instant);
  return Date.UTC(
    part("year"),
    part("month") - 1,
    part("day"),
    // Some phones write midnight as 24.
    part("hour") % 24,
    part("minute"),
    part("second"),
  );
}
