/**
 * Receipt printers agree on printable ASCII alone: which letter a higher byte prints depends on
 * the model and on its switches.
 */
const SPELLINGS: Record<string, string> = {
  ...{ Æ: "Ae", æ: "ae", Œ: "Oe", œ: "oe", ẞ: "SS", ß: "ss", Þ: "Th", þ: "th" },
  ...{ Ø: "O", ø: "o", Đ: "D", đ: "d", Ð: "D", ð: "d", Ł: "L", ł: "l", Ħ: "H", ħ: "h", ı: "i" },
  ...{ "‐": "-", "–": "-", "—": "-", "−": "-", "⁄": "/", "×": "x", "·": "|", "•": "|" },
  ...{ "“": '"', "”": '"', "„": '"', "«": '"', "»": '"' },
  ...{ "‘": "'", "’": "'", "‚": "'", "‹": "'", "›": "'", "′": "'" },
  ...{ "£": "GBP", "€": "EUR", "¡": "", "¿": "", "®": "", "©": "" },
};

/** Stands for what can't be printed, so that nobody takes the rest for the whole. */
export const UNPRINTABLE = "[?]";

/** The text in the characters that every receipt printer has, accents folded to their letters. */
export function printerText(text: string | undefined): string {
  return (
    (text ?? "")
      // Unfolded signs keep their distance: "1½" is not "11/2".
      .replace(/(\d)(?=\p{No})/gu, "$1 ")
      .normalize("NFKD")
      .replace(/[^\n -~]/g, (character) => SPELLINGS[character] ?? character)
      // Accents, controls and other marks that show nothing by themselves.
      .replace(/(?!\n)[\p{M}\p{Cc}\p{Cf}]/gu, "")
      .replace(/[^\n -~]+(?: +[^\n -~]+)*/g, UNPRINTABLE)
      .replace(/ +\n/g, "\n")
      .trim()
  );
}

/** Breaks a text at blanks into lines of at most `columns` characters, a longer word anywhere. */
export function wrapPrinterLine(text: string, columns: number): string[] {
  const lines: string[] = [];
  let rest = text.trim();
  while (rest.length > columns) {
    const blank = rest.lastIndexOf(" ", columns);
    const cut = blank > 0 ? blank : columns;
    lines.push(rest.slice(0, cut).trimEnd());
    rest = rest.slice(cut).trimStart();
  }
  return rest ? [...lines, rest] : lines;
}
