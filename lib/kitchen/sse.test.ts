/*
 * Feeds parseSseChunk whole frames and cut streams, and compares the events, the remainder and the
 * count of frames with data. The tables add the blank line that ends a frame, so nothing is left
 * over there. The last test acts as a caller that puts the remainder before the next chunk.
 */
import { parseSseChunk } from "./sse";

test.each([
  [
    "an object names its own type",
    'event: X\ndata: {"type":"ORDER","n":1}',
    { type: "ORDER", n: 1 },
  ],
  [
    "the event's name fills a missing type",
    'event: New-Order \ndata:{"type":"","n":1}',
    { type: "new-order", n: 1 },
  ],
  ["lines of data belong together", 'data: {"n":\ndata: 1}', { n: 1 }],
  ["a list is kept as text", "event: x\nid: 7\ndata: [1]", { type: "x", payload: { raw: "[1]" } }],
  ["so is plain text", "data: a \ndata:  b", { type: "raw", payload: { raw: "a \nb" } }],
])("%s", (_rule, frame, event) => {
  expect(parseSseChunk(`${frame}\n\n`)).toEqual({
    events: [event],
    remainder: "",
    activityCount: 1,
  });
});

test.each([
  ["event: heartbeat\ndata: {}", 1],
  ["event: connected\ndata: hello", 1],
  ["data: [heartbeat]", 1],
  ["event: order", 0],
  ["event: order\ndata:  ", 0],
  [": a comment\nDATA: 1\n data: 1", 0],
])("%j is no event, but activity %i", (frame, activityCount) => {
  expect(parseSseChunk(`${frame}\n\n`)).toEqual({ events: [], remainder: "", activityCount });
});

test("events come out whole wherever the stream is cut", () => {
  const stream = 'event: a\r\ndata: {"n":1}\r\n\r\n\r\ndata: {"n":2}\r\n\r\ndata: {"n":';
  const events = [{ type: "a", n: 1 }, { n: 2 }];
  // Some cuts fall between a \r and its \n: the lone \r must survive in the remainder, so that the
  // pair is whole again in the second call.
  for (let cut = 0; cut <= stream.length; cut += 1) {
    const first = parseSseChunk(stream.slice(0, cut));
    const second = parseSseChunk(first.remainder + stream.slice(cut));
    expect([...first.events, ...second.events]).toEqual(events);
    expect(second.remainder).toBe('data: {"n":');
  }
});
