/*
 * Plays a short vibration for a kind of feedback, without making the caller wait or handle a
 * failure.
 */
import * as Haptics from "expo-haptics";

export type SuiteHapticKind = "none" | "selection" | "light" | "medium" | "success";

export function suiteHaptic(kind: SuiteHapticKind) {
  if (kind === "none") return;
  // A phone without a vibration motor refuses, and nobody misses it.
  play(kind).catch(() => {});
}

function play(kind: SuiteHapticKind) {
  switch (kind) {
    case "selection":
      return Haptics.selectionAsync();
    case "success":
      return Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success);
    case "medium":
      return Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Medium);
    // Stands for "light"; "none" would land here too, so `suiteHaptic` has to return before.
    default:
      return Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light);
  }
}
