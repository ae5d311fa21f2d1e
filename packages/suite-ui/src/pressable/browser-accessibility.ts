import {
  type AccessibilityRole,
  type AccessibilityState,
  type AccessibilityValue,
  type KeyDownEvent,
  Platform,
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

/**
 * What is said after a control's name: a phone takes it from the value and the hint, a browser from
 * an attribute that the toolkit doesn't know.
 */
export function describeInBrowser(...texts: (string | undefined)[]) {
  if (Platform.OS !== "web") return undefined;
  const description = texts.filter(Boolean).join(". ");
  if (!description) return undefined;
  let control: HTMLElement | undefined;
  return {
    ref(target: unknown) {
      control?.removeAttribute("aria-description");
      control = (target as HTMLElement | null) ?? undefined;
      control?.setAttribute("aria-description", description);
    },
  };
}

/** A browser knows no selected buttons, only pressed ones. */
export const pressedInBrowser = (selected: boolean) => ({ "aria-pressed": selected });

const KEYS: Partial<Record<string, string>> = {
  checkbox: " ",
  radio: " ",
  switch: " ",
  tab: " ",
  link: "Enter",
  button: "Enter",
};

/**
 * In a browser the toolkit leaves some controls without a key that people know for them, and the
 * browser itself presses a button again and again while the key is held.
 */
export function pressWithKey(event: KeyDownEvent) {
  const control = event.currentTarget as unknown as HTMLElement;
  const { key, repeat } = event.nativeEvent as unknown as KeyboardEvent;
  if (key !== KEYS[control.role ?? ""]) return;
  // Else the page would scroll.
  event.preventDefault();
  if (!repeat) control.click();
}
