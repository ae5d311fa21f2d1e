/*
 * Hands a component the toast functions of the nearest provider above it.
 */
import { useContext } from "react";
import { type SuiteToast, ToastContext } from "./toast-context";

export function useSuiteToast(): SuiteToast {
  return useContext(ToastContext);
}
