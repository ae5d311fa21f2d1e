type WallClock = {
  year: number;
  /** 1 to 12 */
  month: number;
  day: number;
  /** 0 is Sunday */
  weekday: number;
  /** since midnight */
  minutes: number;
};

/** What a clock on the wall shows in a time zone; without a usable zone, the device's clock. */
export function zonedClock(instant: Date, timeZone: string | undefined): WallClock {
  const wall = wallTime(instant.getTime(), timeZone);
  if (wall === undefined) {
    return {
      year: instant.getFullYear(),
      month: instant.getMonth() + 1,
      day: instant.getDate(),
      weekday: instant.getDay(),
      minutes: instant.getHours() * 60 + instant.getMinutes(),
    };
  }
  const shown = new Date(wall);
  return {
    year: shown.getUTCFullYear(),
    month: shown.getUTCMonth() + 1,
    day: shown.getUTCDate(),
    weekday: shown.getUTCDay(),
    minutes: shown.getUTCHours() * 60 + shown.getUTCMinutes(),
  };
}

/** The instant at which a zone's clock shows the given time; a day beyond its month runs on. */
export function zonedLocalToUtc(
  timeZone: string | undefined,
  year: number,
  month: number,
  day: number,
  hour: number,
  minute: number,
): Date {
  const target = Date.UTC(year, month - 1, day, hour, minute);
  let guess = target;
  // Around a clock change the first correction may land on the wrong side of it.
  for (let round = 0; round < 4; round += 1) {
    const wall = wallTime(guess, timeZone);
    if (wall === undefined) return new Date(year, month - 1, day, hour, minute);
    guess -= wall - target;
  }
  return new Date(guess);
}

export function dayOfWeekInTimeZone(timeZone: string | undefined, instant = new Date()): number {
  return zonedClock(instant, timeZone).weekday;
}

/** A zone's wall clock at an instant, written as if it were UTC; nothing for an unusable zone. */
function wallTime(instant: number, timeZone: string | undefined): number | undefined {
  const clock = timeZone ? clockOf(timeZone) : undefined;
  if (!clock || Number.isNaN(instant)) return undefined;
  const shown: Record<string, number> = {};
  for (const part of clock.formatToParts(instant)) shown[part.type] = Number(part.value);
  const { year = 0, month = 1, day = 1, hour = 0, minute = 0, second = 0 } = shown;
  // Some phones write midnight as 24.
  return Date.UTC(year, month - 1, day, hour % 24, minute, second);
}

/** Building a formatter costs far more than using it, and the next opening asks dozens of times. */
const clocks = new Map<string, Intl.DateTimeFormat | undefined>();

function clockOf(timeZone: string): Intl.DateTimeFormat | undefined {
  if (!clocks.has(timeZone)) clocks.set(timeZone, buildClock(timeZone));
  return clocks.get(timeZone);
}

function buildClock(timeZone: string): Intl.DateTimeFormat | undefined {
  try {
    return new Intl.DateTimeFormat("en-US", {
      timeZone,
      hourCycle: "h23",
      year: "numeric",
      month: "2-digit",
      day: "2-digit",
      hour: "2-digit",
      minute: "2-digit",
      second: "2-digit",
    });
  } catch {
    return undefined;
  }
}
