import { createContext } from "react";
import type { BarHeights } from "./bar-heights";
import type { ShownToast, SuiteToastMessage } from "./toast";

export type SuiteToast = {
  show: (message: SuiteToastMessage) => void;
  /** Takes a message away that is no longer true. */
  hide: (message: SuiteToastMessage) => void;
};

/** It never changes, so whoever shows toasts isn't drawn again when one comes or goes. */
export const ToastContext = createContext<SuiteToast>({ show: () => {}, hide: () => {} });

const noBars: BarHeights = { set: () => {}, remove: () => {} };

/** What toasts keep clear of in one window, by kind. */
export type ToastAvoidance = Record<"navigation" | "sticky" | "overlay", BarHeights>;

export const ToastAvoidanceContext = createContext<ToastAvoidance>({
  navigation: noBars,
  sticky: noBars,
  overlay: noBars,
});

export type ToastStage = {
  toasts: ShownToast[];
  /** The open modal windows in the order of their opening: the last one shows the toasts. */
  modals: string[];
  dismissLabel: string;
  openModal: (id: string) => () => void;
  markAnnounced: (id: string) => void;
  dismiss: (id: string) => void;
};

/** For whatever draws toasts. */
export const ToastStageContext = createContext<ToastStage>({
  toasts: [],
  modals: [],
  dismissLabel: "",
  openModal: () => () => {},
  markAnnounced: () => {},
  dismiss: () => {},
});
