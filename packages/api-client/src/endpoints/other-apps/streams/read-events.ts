/*
 * Cuts a byte stream into events at blank lines and hands each one on as soon as it is complete.
 * Blocks without a JSON object are skipped silently.
 */
import { asJsonObject, type JsonObject } from "../../../json";
import { parseJson } from "../../../records/values";

/** Reads an event stream until its end and hands on every event that is a JSON object. */
export async function readEvents(
  body: ReadableStream<Uint8Array>,
  onEvent: (event: JsonObject) => void,
): Promise<void> {
  const reader = body.getReader();
  const decoder = new TextDecoder();
  let pending = "";
  for (;;) {
    const { done, value } = await reader.read();
    if (done) return;
    // With stream set, the decoder holds back half a letter until its remaining bytes arrive.
    const blocks = (pending + decoder.decode(value, { stream: true })).split("\n\n");
    // The last piece may be unfinished, so it waits for the next chunk; it is empty when the chunk
    // ended on a blank line.
    pending = blocks.pop() ?? "";
    for (const block of blocks) {
      const event = readEvent(block);
      if (event) onEvent(event);
    }
  }
}

function readEvent(block: string): JsonObject | undefined {
  const line = block.split("\n").find((text) => text.startsWith("data:"));
  return line ? asJsonObject(parseJson(line.slice("data:".length))) : undefined;
}
