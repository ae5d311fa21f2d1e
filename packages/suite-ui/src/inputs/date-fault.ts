import { isSuiteDateString } from "../dates/date-input";

type DateFaultOptions = { min?: string; max?: string; touched: boolean };

/** What is wrong with a typed date; a half-typed one is left alone until the person has left it. */
export function dateFault(text: string, { min, max, touched }: DateFaultOptions) {
  if (!text) return null;
  if (!isSuiteDateString(text)) return touched || text.length >= 10 ? "invalid" : null;
  return (min && text < min) || (max && text > max) ? "outOfRange" : null;
}
