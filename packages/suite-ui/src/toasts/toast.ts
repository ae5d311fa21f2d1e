export type SuiteToastTone = "default" | "success" | "warning" | "danger";

export type SuiteToastMessage = {
  title: string;
  body?: string;
  tone?: SuiteToastTone;
  /** 0 or less keeps the toast until it is dismissed. */
  durationMs?: number;
  /** The link shows only when there is something to do, too. */
  actionLabel?: string;
  onAction?: () => void;
  actionAccessibilityHint?: string;
  dismissLabel?: string;
};

/** `isAnnounced` once it has been on screen, so that it isn't read out again where it moves to. */
export type ShownToast = SuiteToastMessage & { id: string; isAnnounced?: boolean };

/** A repeated message takes the place of the old one, and no more than two are shown. */
export function addToast(shown: ShownToast[], toast: ShownToast): ShownToast[] {
  return [...withoutToast(shown, toast), toast].slice(-2);
}

export function withoutToast(shown: ShownToast[], message: SuiteToastMessage): ShownToast[] {
  return shown.filter(
    ({ title, body, tone }) =>
      title !== message.title || body !== message.body || tone !== message.tone,
  );
}

export function toastDisplayMs(toast: SuiteToastMessage, hasScreenReader: boolean): number {
  if (toast.durationMs !== undefined) return toast.durationMs;
  const ms = toast.tone === "danger" || toast.tone === "warning" ? 5000 : 3400;
  return hasScreenReader ? Math.max(8000, ms) : ms;
}
