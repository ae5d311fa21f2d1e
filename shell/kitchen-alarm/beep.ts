const RATE = 8000;
const TONE_HZ = 880;
const SAMPLES = 1440;
const HEAD_BYTES = 44;

/**
 * A short tone as a WAV file: one channel of eight-bit samples, made here so that it can't be
 * missing. A rhythm has an "x" for each tone, and anything else for a pause as long as that.
 */
export function beepFile(rhythm = "x"): Uint8Array {
  const samples = SAMPLES * rhythm.length;
  const file = new Uint8Array(HEAD_BYTES + samples);
  const view = new DataView(file.buffer);
  const text = (at: number, letters: string) => {
    for (let i = 0; i < letters.length; i += 1) view.setUint8(at + i, letters.charCodeAt(i));
  };
  text(0, "RIFF");
  view.setUint32(4, file.length - 8, true);
  text(8, "WAVEfmt ");
  view.setUint32(16, 16, true);
  view.setUint16(20, 1, true);
  view.setUint16(22, 1, true);
  view.setUint32(24, RATE, true);
  view.setUint32(28, RATE, true);
  view.setUint16(32, 1, true);
  view.setUint16(34, 8, true);
  text(36, "data");
  view.setUint32(40, samples, true);
  for (let i = 0; i < samples; i += 1) {
    const isTone = rhythm[Math.floor(i / SAMPLES)] === "x";
    const level = isTone ? Math.sin((2 * Math.PI * TONE_HZ * i) / RATE) * 0.45 : 0;
    file[HEAD_BYTES + i] = Math.floor((level + 0.5) * 255);
  }
  return file;
}

export function tinyBeepDataUri(rhythm?: string): string {
  const letters = Array.from(beepFile(rhythm), (byte) => String.fromCharCode(byte));
  return `data:audio/wav;base64,${btoa(letters.join(""))}`;
}
