/** The code after an edit, and the box that gets the focus. */
type Edit = { code: string; focus: number };

export const digitsOf = (text: string, length: number) => text.replace(/\D/g, "").slice(0, length);

/** The box at `index` now holds `text`: a digit, nothing, or a whole code that was pasted. */
export function enterDigits(digits: string, index: number, text: string, length: number): Edit {
  const entered = digitsOf(text, length);
  if (entered.length > 1) return { code: entered, focus: Math.min(entered.length, length - 1) };
  // A code has no holes, so a digit in a box further on lands right behind the others.
  return {
    code: digits.slice(0, index) + entered + digits.slice(index + 1),
    focus: entered ? Math.min(index + 1, length - 1) : index,
  };
}

/** The person goes back from an empty box. */
export const eraseBefore = (digits: string, index: number): Edit => ({
  code: digits.slice(0, index - 1) + digits.slice(index),
  focus: index - 1,
});
