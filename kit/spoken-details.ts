/**
 * What a screen reader says after a control's own name. The name hides the texts inside the
 * control, and is often the same on every row.
 */
export function spokenDetails(...texts: (string | false | undefined)[]) {
  return { accessibilityValue: { text: texts.filter(Boolean).join(". ") || undefined } };
}
