import { useContext, useEffect, useId } from "react";
import { ToastColumn } from "./toast-column";
import { ToastStageContext } from "./toast-context";

/**
 * Put last inside a modal window, it shows the toasts there while the window is open: a system
 * window covers everything that the app draws in its own.
 */
export function SuiteToastViewport() {
  const { modals, openModal } = useContext(ToastStageContext);
  const id = useId();
  useEffect(() => openModal(id), [openModal, id]);
  return modals.at(-1) === id ? <ToastColumn /> : null;
}
