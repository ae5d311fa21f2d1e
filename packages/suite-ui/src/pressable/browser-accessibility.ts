import type {
  AccessibilityRole,
  AccessibilityState,
  AccessibilityValue,
  KeyDownEvent,
} from "react-native";

/** The same facts as attributes, the only form that a browser hears; it refuses some on some roles. */
export function browserAccessibility(
  role: AccessibilityRole,
  state: AccessibilityState,
  value: AccessibilityValue | undefined,
) {
  const canBeChecked = role === "checkbox" || role === "radio" || role === "switch";
  const range = role === "adjustable" ? value : undefined;
  return {
    "aria-busy": state.busy,
    "aria-checked": canBeChecked ? state.checked : undefined,
    "aria-disabled": state.disabled,
    "aria-expanded": state.expanded,
    "aria-selected": role === "tab" ? state.selected : undefined,
    "aria-valuemin": range?.min,
    "aria-valuemax": range?.max,
    "aria-valuenow": range?.now,
    "aria-valuetext": range?.text,
  };
}

/** A browser knows no selected buttons, only pressed ones. */
export const pressedInBrowser = (selected: boolean) => ({ "aria-pressed": selected });

const PRESSED_BY_SPACE = new Set<string | null>(["checkbox", "radio", "switch", "tab"]);

/** In a browser the toolkit heeds the space key on buttons alone; it works these controls too. */
export function pressWithSpace(event: KeyDownEvent) {
  const control = event.currentTarget as unknown as HTMLElement;
  const { key, repeat } = event.nativeEvent as unknown as KeyboardEvent;
  if (key !== " " || !PRESSED_BY_SPACE.has(control.role)) return;
  // Else the page would scroll.
  event.preventDefault();
  if (!repeat) control.click();
}
