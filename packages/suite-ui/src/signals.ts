/** Apart from the main entry: who only tells staff something, or asks if they look, loads no component. */
export { useSuiteAppActive } from "./signals/app-active";
export type { SuiteToastMessage, SuiteToastTone } from "./toasts/toast";
export type { SuiteToast } from "./toasts/toast-context";
export { useSuiteToast } from "./toasts/use-suite-toast";
