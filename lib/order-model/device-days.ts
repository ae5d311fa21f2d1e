/** Days and times of day as the device's own clock has them, unlike the market's days. */

/** The day as "YYYY-MM-DD". */
export function dayKey(date: Date): string {
  const parts = [date.getMonth() + 1, date.getDate()].map((part) => String(part).padStart(2, "0"));
  return [String(date.getFullYear()).padStart(4, "0"), ...parts].join("-");
}

export function addDays(date: Date, days: number): Date {
  const moved = new Date(date);
  moved.setDate(moved.getDate() + days);
  return moved;
}

export function isoDayStart(date: Date): string {
  return new Date(new Date(date).setHours(0, 0, 0, 0)).toISOString();
}

export function isoDayEnd(date: Date): string {
  return new Date(new Date(date).setHours(23, 59, 59, 999)).toISOString();
}
