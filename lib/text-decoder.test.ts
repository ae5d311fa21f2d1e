/*
 * Compares Utf8Decoder with the global TextDecoder on whole and damaged bytes, with the byte order
 * mark dropped and kept.
 */
import { Utf8Decoder } from "./text-decoder";

const sample = "\ufeffCafé €12.50 – 🍕 \u0000 عشاء 寿司";

/** Whole letters, and those that a fault or another encoding leaves behind. */
const inputs: Record<string, number[]> = {
  text: [...new TextEncoder().encode(sample)],
  "letters that break off": [0xe2, 0x82, 0x41, 0xf0, 0x9f, 0x8d, 0xc3, 0xa9, 0xf0, 0x9f],
  "bytes that begin nothing": [0x80, 0xbf, 0xc0, 0xaf, 0xc1, 0xf5, 0xff, 0x41],
  "overlong letters, halves of pairs and what lies beyond the last letter": [
    0xe0, 0x80, 0xaf, 0xed, 0xa0, 0x80, 0xf0, 0x80, 0x80, 0xaf, 0xf4, 0x90, 0x80, 0x80,
  ],
};

test.each(Object.entries(inputs))("%s: read as a browser reads it, however cut", (_, input) => {
  const bytes = Uint8Array.from(input);
  for (const options of [{}, { ignoreBOM: true }]) {
    const expected = new TextDecoder("utf-8", options).decode(bytes);
    // Cuts also fall within letters. The first call streams, so a letter begun there waits for the
    // second, which ends the text and writes a replacement sign for one left unfinished.
    for (let cut = 0; cut <= bytes.length; cut += 1) {
      const decoder = new Utf8Decoder("utf-8", options);
      const start = decoder.decode(bytes.subarray(0, cut), { stream: true });
      // The copy's buffer is passed so that a bare ArrayBuffer is read as well as a view.
      expect(start + decoder.decode(bytes.slice(cut).buffer)).toBe(expected);
    }
  }
});
