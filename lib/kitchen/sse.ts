import { asJsonObject, type JsonObject, parseJson } from "@tamzo/api-client";

/** What the server sent, or `{ type, payload: { raw } }` for data that is no JSON object. */
export type SseEvent = JsonObject;

export type SseChunkResult = {
  events: SseEvent[];
  /** The unfinished frame at the end, to be put before the next chunk. */
  remainder: string;
  /** Frames with data, heartbeats included: the stream is alive. */
  activityCount: number;
};

/** Cuts the text of an event stream into its events. */
export function parseSseChunk(text: string): SseChunkResult {
  const frames = text.replaceAll("\r\n", "\n").split("\n\n");
  const remainder = frames.pop() ?? "";
  const events: SseEvent[] = [];
  let activityCount = 0;
  for (const frame of frames) {
    const { name, data } = readFrame(frame);
    if (!data) continue;
    activityCount += 1;
    const isSignOfLife = name === "connected" || name === "heartbeat" || data === "[heartbeat]";
    if (!isSignOfLife) events.push(readEvent(name, data));
  }
  return { events, remainder, activityCount };
}

function readFrame(frame: string): { name: string; data: string } {
  const lines = frame.split("\n");
  const name = lines.find((line) => line.startsWith("event:")) ?? "";
  const data = lines
    .filter((line) => line.startsWith("data:"))
    .map((line) => line.slice("data:".length).trimStart());
  return {
    name: name.slice("event:".length).trim().toLowerCase(),
    data: data.join("\n").trim(),
  };
}

function readEvent(name: string, data: string): SseEvent {
  const event = asJsonObject(parseJson(data));
  if (!event) return { type: name || "raw", payload: { raw: data } };
  return event.type || !name ? event : { ...event, type: name };
}
