/** Weeks of a restaurant in London, for tests that pass at any hour. */

const days = [0, 1, 2, 3, 4, 5, 6];

const weekOf = (openTime: string, closeTime: string) =>
  days.map((dayOfWeek) => ({ dayOfWeek, openTime, closeTime, closed: false, extraRanges: [] }));

export const openAllWeek = () => weekOf("00:00", "00:00");

/** Open each day between two times, given in minutes from now. */
export function openBetween(start: number, end: number, now = Date.now()) {
  const clockIn = (ahead: number) =>
    new Date(now + ahead * 60_000).toLocaleTimeString("en-GB", {
      timeZone: "Europe/London",
      hour: "2-digit",
      minute: "2-digit",
    });
  return weekOf(clockIn(start), clockIn(end));
}

/** Closed since ten minutes ago; it opens with the full minute that comes after `minutes`. */
export const closedForMinutes = (minutes: number, now?: number) =>
  openBetween(minutes + 1, -10, now);
