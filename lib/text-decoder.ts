const REPLACEMENT = 0xfffd;
const BYTE_ORDER_MARK = 0xfeff;

/** By a letter's first byte: how many follow, and the bits that the byte itself gives. */
function readLead(byte: number): { following: number; bits: number } | undefined {
  if (byte >= 0xc2 && byte <= 0xdf) return { following: 1, bits: byte & 0x1f };
  if (byte >= 0xe0 && byte <= 0xef) return { following: 2, bits: byte & 0x0f };
  if (byte >= 0xf0 && byte <= 0xf4) return { following: 3, bits: byte & 0x07 };
  return undefined;
}

/** What the second byte may be after these first ones; elsewhere any byte from 80 to BF. */
const secondBytes: Record<number, [least: number, most: number]> = {
  224: [0xa0, 0xbf],
  237: [0x80, 0x9f],
  240: [0x90, 0xbf],
  244: [0x80, 0x8f],
};

/** Reads UTF-8, also in pieces that end within a letter, as browsers do. */
export class Utf8Decoder {
  readonly encoding = "utf-8";
  readonly fatal = false;
  readonly ignoreBOM: boolean;

  #bits = 0;
  #missing = 0;
  #range: [least: number, most: number] = [0x80, 0xbf];
  #isAtStart = true;

  constructor(_label?: string, { ignoreBOM = false }: TextDecoderOptions = {}) {
    this.ignoreBOM = ignoreBOM;
  }

  decode(input?: ArrayBuffer | ArrayBufferView, { stream = false }: TextDecodeOptions = {}) {
    let text = "";
    const write = (letter: number) => {
      const isMark = this.#isAtStart && letter === BYTE_ORDER_MARK && !this.ignoreBOM;
      this.#isAtStart = false;
      if (!isMark) text += String.fromCodePoint(letter);
    };
    for (const byte of bytesOf(input)) this.#read(byte, write);
    if (stream) return text;
    if (this.#missing > 0) write(REPLACEMENT);
    this.#missing = 0;
    this.#isAtStart = true;
    return text;
  }

  #read(byte: number, write: (letter: number) => void) {
    if (this.#missing > 0) {
      const [least, most] = this.#range;
      this.#range = [0x80, 0xbf];
      if (byte >= least && byte <= most) {
        this.#bits = (this.#bits << 6) | (byte & 0x3f);
        this.#missing -= 1;
        if (this.#missing === 0) write(this.#bits);
        return;
      }
      // The letter broke off; this byte begins another.
      this.#missing = 0;
      write(REPLACEMENT);
    }
    const lead = readLead(byte);
    if (!lead) return write(byte < 0x80 ? byte : REPLACEMENT);
    this.#bits = lead.bits;
    this.#missing = lead.following;
    this.#range = secondBytes[byte] ?? [0x80, 0xbf];
  }
}

function bytesOf(input: ArrayBuffer | ArrayBufferView = new Uint8Array()): Uint8Array {
  if (!ArrayBuffer.isView(input)) return new Uint8Array(input);
  return new Uint8Array(input.buffer, input.byteOffset, input.byteLength);
}

// The framework leaves decoding to the phone's script engine, whose compiler knows an encoder only.
// Until a phone has shown a decoder of its own, the app brings one: without it no order would arrive
// by itself.
globalThis.TextDecoder ??= Utf8Decoder;
