/**
 * What to print for characters that have no plain letter under an accent. Receipt printers agree
 * on printable ASCII alone: which letter a higher byte prints depends on the model and its switches.
 */
const SPELLINGS = new Map(
  Object.entries({
    "-": "‐‒–—―−",
    "'": "‘’‚‹›′",
    '"': "“”„«»",
    "|": "·•",
    "/": "⁄",
    "": "¡¿®©°",
    ...{ x: "×", GBP: "£", EUR: "€" },
    ...{ ss: "ß", SS: "ẞ", ae: "æ", Ae: "Æ", oe: "œ", Oe: "Œ", th: "þ", Th: "Þ" },
    ...{ o: "ø", O: "Ø", d: "đð", D: "ĐÐ", l: "ł", L: "Ł", h: "ħ", H: "Ħ", i: "ı" },
  }).flatMap(([printed, characters]) => Array.from(characters, (each) => [each, printed] as const)),
);

/** Stands for what can't be printed, so that nobody takes the rest for the whole. */
const UNPRINTABLE = "[?]";

const LINE_ENDS = /[\n\v\f\r\u0085\u2028\u2029]/;

/**
 * The text in the characters that every receipt printer has, accents folded to their letters. It
 * has no line ends: a customer who writes "2x Lamb kofta" on one of its own would have it cooked.
 */
export function printerText(text: string | undefined): string {
  return (text ?? "").split(LINE_ENDS).map(printerLine).filter(Boolean).join(" / ");
}

const printerLine = (line: string) =>
  line
    // Or "1½" would become "11/2".
    .replace(/(\d)(?=\p{No})/gu, "$1 ")
    .normalize("NFKD")
    .replace(/\t/g, " ")
    .replace(/[^ -~]/g, (character) => SPELLINGS.get(character) ?? character)
    // Accents, controls and other marks that show nothing by themselves.
    .replace(/[\p{M}\p{Cc}\p{Cf}]/gu, "")
    .replace(/[^ -~]+(?: +[^ -~]+)*/g, UNPRINTABLE)
    // Many blanks, too, would push what follows onto a line of its own.
    .replace(/ +/g, " ")
    .trim();

/** Whether letters are missing from what is printed of the text; an emoji is no letter. */
export function losesLetters(text: string): boolean {
  return printerText(text.replace(/[^\p{L}]+/gu, " ")).includes(UNPRINTABLE);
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
