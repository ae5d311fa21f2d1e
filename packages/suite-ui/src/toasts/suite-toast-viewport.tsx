import { type ReactNode, useContext, useEffect, useId } from "react";
import { ToastStageContext } from "./toast-context";
import { ToastWindow } from "./toast-window";

/**
 * Put around all that a modal window holds, it shows the toasts there while the window is open: a
 * system window covers everything that the app draws in its own.
 */
export function SuiteToastViewport({ children }: { children?: ReactNode }) {
  const { modals, openModal } = useContext(ToastStageContext);
  const id = useId();
  useEffect(() => openModal(id), [openModal, id]);
  return <ToastWindow showsToasts={modals.at(-1) === id}>{children}</ToastWindow>;
}
