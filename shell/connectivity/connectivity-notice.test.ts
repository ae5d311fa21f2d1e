/*
 * Checks which notice connectivityNotice picks, by changing one field at a time in a situation
 * that would show "offline".
 */
import { connectivityNotice } from "./connectivity-notice";

const offline = {
  phase: "offline" as const,
  offlineReason: "device" as const,
  bypassQueue: false,
  hasSession: true,
  segments: [] as string[],
};

// A tab group without a screen counts as usable, while "+not-found" stands in neither list of
// usable routes and is covered like the base case.
test.each([
  { change: {}, notice: "offline" },
  { change: { offlineReason: "service" as const }, notice: "service" },
  { change: { phase: "reconnecting" as const }, notice: "reconnecting" },
  { change: { phase: "online" as const }, notice: undefined },
  { change: { hasSession: false }, notice: undefined },
  { change: { segments: ["(auth)", "login"] }, notice: undefined },
  { change: { segments: ["(tabs)", "orders"] }, notice: undefined },
  { change: { segments: ["(tabs)"] }, notice: undefined },
  { change: { segments: ["order", "[orderNumber]"] }, notice: undefined },
  { change: { segments: ["+not-found"] }, notice: "offline" },
])("$change shows $notice", ({ change, notice }) => {
  expect(connectivityNotice({ ...offline, ...change })).toBe(notice);
});
