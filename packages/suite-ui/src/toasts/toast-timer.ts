import { useEffect } from "react";
import { useSuiteAppActive } from "../signals/app-active";

type ToastTimerProps = { id: string; displayMs: number; dismiss: (id: string) => void };

/**
 * Ends a toast after its time. It stands beside the toast, not in it, so that a toast which moves
 * to another window keeps its time; nobody sees it in the background, so there no time passes.
 */
export function ToastTimer({ id, displayMs, dismiss }: ToastTimerProps) {
  const isActive = useSuiteAppActive();
  useEffect(() => {
    if (!isActive || displayMs <= 0) return;
    const timer = setTimeout(() => dismiss(id), Math.max(1000, displayMs));
    return () => clearTimeout(timer);
  }, [isActive, displayMs, dismiss, id]);
  return null;
}
