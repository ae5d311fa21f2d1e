/*
 * Holds the toasts and the open modal windows for everything below it. `show` and `hide` change
 * the list, the stage context hands it to whichever window draws it, and a timer beside the
 * content ends each toast. The main window draws toasts only while no modal is open; otherwise the
 * viewport of the last opened one does.
 */
import { type ReactNode, useState } from "react";
import { type SuiteHapticKind, suiteHaptic } from "../signals/haptics";
import { useScreenReader } from "../signals/screen-reader";
import {
  addToast,
  type ShownToast,
  type SuiteToastTone,
  toastDisplayMs,
  withoutToast,
} from "./toast";
import { type SuiteToast, ToastContext, ToastStageContext } from "./toast-context";
import { ToastTimer } from "./toast-timer";
import { ToastWindow } from "./toast-window";

export type SuiteToastProviderProps = { children: ReactNode; dismissLabel?: string };

export function SuiteToastProvider({
  children,
  dismissLabel = "Dismiss notification",
}: SuiteToastProviderProps) {
  const [toasts, setToasts] = useState<ShownToast[]>([]);
  const [modals, setModals] = useState<string[]>([]);
  const hasScreenReader = useScreenReader();

  // Made once: components below take these as they are and are drawn again if they change.
  const [toast] = useState<SuiteToast>(() => ({
    show(message) {
      // The haptic is outside the state updater, because React may run an updater twice.
      suiteHaptic(haptics[message.tone ?? "default"]);
      // A repeated message gets a new id too, so its card and timer start afresh.
      setToasts((shown) => addToast(shown, { ...message, id: newId() }));
    },
    hide: (message) => setToasts((shown) => withoutToast(shown, message)),
  }));
  const [actions] = useState(() => ({
    dismiss: (id: string) => setToasts((shown) => shown.filter((other) => other.id !== id)),
    markAnnounced: (id: string) =>
      setToasts((shown) =>
        shown.map((other) => (other.id === id ? { ...other, isAnnounced: true } : other)),
      ),
    openModal(id: string) {
      setModals((open) => [...open, id]);
      // `SuiteToastViewport` returns this from its effect, so closing or unmounting takes the
      // window off the list, even from the middle.
      return () => setModals((open) => open.filter((other) => other !== id));
    },
  }));

  return (
    <ToastContext value={toast}>
      <ToastStageContext value={{ toasts, modals, dismissLabel, ...actions }}>
        <ToastWindow showsToasts={modals.length === 0}>{children}</ToastWindow>
      </ToastStageContext>
      {toasts.map((shown) => (
        <ToastTimer
          // A change of the screen reader starts the time afresh.
          key={`${shown.id} ${hasScreenReader}`}
          id={shown.id}
          displayMs={toastDisplayMs(shown, hasScreenReader)}
          dismiss={actions.dismiss}
        />
      ))}
    </ToastContext>
  );
}

/**
 * `show` reads this only when called, after the module has loaded, so it may stand below the
 * component.
 */
const haptics: Record<SuiteToastTone, SuiteHapticKind> = {
  default: "selection",
  success: "success",
  warning: "selection",
  danger: "medium",
};

function newId() {
  // The random part keeps apart toasts shown within the same millisecond.
  return `${Date.now()}-${Math.random().toString(36).slice(2, 8)}`;
}
