/*
 * Checks what openStateAt answers for two moments against the same daily hours, one inside and one
 * outside them. Each row lays changes over a shared base of known facts, then compares the one
 * word that comes back. The rows also fix the order of the rules: hours decide before the switch,
 * and a missing profile gives "unknown" only where the hours have not already said "closed".
 */
import { defaultHours } from "@/lib/branch/opening-hours";
import { openStateAt } from "./open-state";

const hours = defaultHours().map((row) => ({
  ...row,
  closed: false,
  openTime: "10:00",
  closeTime: "22:00",
}));
/**
 * Read in UTC, as passed below, noon lies within 10:00 to 22:00 and 23:30 past closing; another
 * zone could move either across the border.
 */
const [noon, night] = [Date.parse("2026-03-04T12:00:00Z"), Date.parse("2026-03-04T23:30:00Z")];
const open = { hours, hoursKnown: true, profile: { storeOpen: true }, branch: null };
const byHand = { ...open, branch: { autoPauseKitchen: false } };

test.each([
  { what: "open", now: noon, known: open },
  { what: "paused", now: noon, known: { ...open, profile: { storeOpen: false } } },
  { what: "paused", now: noon, known: { ...open, branch: { storeOpen: false } } },
  { what: "closed", now: night, known: open },
  // Outside its hours the restaurant is closed, whatever its switch says.
  { what: "closed", now: night, known: { ...open, profile: { storeOpen: false } } },
  { what: "closed", now: night, known: { ...open, profile: null } },
  { what: "unknown", now: noon, known: { ...open, profile: null } },
  { what: "unknown", now: night, known: { ...open, hours: [], hoursKnown: false } },
  { what: "closed", now: night, known: { ...open, branch: { autoPauseKitchen: true } } },
  // Where staff open and close by hand, it is their switch alone that counts.
  { what: "open", now: night, known: byHand },
  { what: "open", now: noon, known: { ...byHand, hours: [], hoursKnown: false } },
  { what: "paused", now: night, known: { ...byHand, profile: { storeOpen: false } } },
  { what: "unknown", now: night, known: { ...byHand, profile: null } },
])("the restaurant is $what", ({ what, now, known }) => {
  expect(openStateAt(now, known, "UTC")).toBe(what);
});
