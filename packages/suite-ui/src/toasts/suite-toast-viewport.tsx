import { type ReactNode, useContext, useEffect, useId } from "react";
import { ToastStageContext } from "./toast-context";
import { ToastWindow } from "./toast-window";

type SuiteToastViewportProps = {
  children?: ReactNode;
  /** A browser keeps the content while the window fades out; a toast shown now isn't for it. */
  isOpen: boolean;
};

/**
 * Put around all that a modal window holds, it shows the toasts there while the window is open: a
 * system window covers everything that the app draws in its own.
 */
export function SuiteToastViewport({ children, isOpen }: SuiteToastViewportProps) {
  const { modals, openModal } = useContext(ToastStageContext);
  const id = useId();
  useEffect(() => (isOpen ? openModal(id) : undefined), [isOpen, openModal, id]);
  return <ToastWindow showsToasts={isOpen && modals.at(-1) === id}>{children}</ToastWindow>;
}
