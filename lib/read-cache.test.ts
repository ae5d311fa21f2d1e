/*
 * Tests the read cache on a fake clock, with a loader that answers its own call count, so the
 * number read shows whether it ran again.
 */
import { createReadCache } from "./read-cache";

const WINDOW = 3000;

let calls = 0;
const load = jest.fn(async () => ++calls);
const cache = createReadCache(WINDOW);
const read = (force?: boolean) => cache.read("dashboard", load, force);

beforeEach(() => {
  jest.useFakeTimers();
  cache.reset();
  calls = 0;
});
afterEach(() => jest.useRealTimers());

test("reads made together are one call, and its answer serves for a moment more", async () => {
  expect(await Promise.all([read(), read(true)])).toEqual([1, 1]);
  // One millisecond of the window is left here; after the next step none is, and the answer no
  // longer serves.
  jest.advanceTimersByTime(WINDOW - 1);
  expect(await read()).toBe(1);
  jest.advanceTimersByTime(1);
  expect(await read()).toBe(2);
});

test("a forced read, a reset and a clock set back each lead to a new call", async () => {
  await read();
  expect(await read(true)).toBe(2);
  cache.reset();
  expect(await read()).toBe(3);
  // The answer now seems to have 63,000 ms left, more than the window of 3000.
  jest.setSystemTime(Date.now() - 60_000);
  expect(await read()).toBe(4);
});

test("a failure reaches everyone who waited, and nobody after", async () => {
  // This rejection bypasses the counter, so the next successful read answers 1.
  load.mockRejectedValueOnce(new Error("offline"));
  const results = await Promise.allSettled([read(), read()]);
  expect(results.map(({ status }) => status)).toEqual(["rejected", "rejected"]);
  expect(await read()).toBe(1);
});
