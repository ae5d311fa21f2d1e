import type { AccessibilityRole, AccessibilityState, AccessibilityValue } from "react-native";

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
