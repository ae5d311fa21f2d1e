/**
 * Feeds answers of various ages to the server clock, with the device's time faked, and checks the
 * time it derives and when that counts as known. The clock keeps its state in the module, so each
 * test must load a fresh copy after the fake time is set.
 */
const minutes = (count: number) => count * 60_000;
const now = Date.parse("2026-05-08T20:00:00Z");

beforeEach(() => {
  jest.resetModules();
  jest.useFakeTimers({ now });
});

// The smallest lead of the last five counts, if it exceeds one minute: 20 seconds change nothing,
// and in the last row the sixth answer pushes out the -10 minutes.
test.each([
  { answers: [], ahead: 0 },
  { answers: [minutes(10)], ahead: minutes(10) },
  { answers: [minutes(-10)], ahead: minutes(-10) },
  { answers: [20_000], ahead: 0 },
  // The first came from a cache.
  { answers: [minutes(55), minutes(0)], ahead: 0 },
  { answers: [minutes(0), minutes(55)], ahead: 0 },
  // The network sets the clock of a tablet that has just been switched on.
  { answers: [minutes(-10), 0, 0, 0, 0, 0], ahead: 0 },
])("answers that seem $answers ms old put the device ahead by $ahead", ({ answers, ahead }) => {
  const clock = require("./server-clock") as typeof import("./server-clock");
  clock.noteServerDate(null);
  clock.noteServerDate("soon");
  for (const age of answers) clock.noteServerDate(new Date(now - age).toUTCString());
  expect(clock.serverNow()).toBe(now - ahead);
});

test("after a jump of the device's clock the time is unknown until the next answer", () => {
  const clock = require("./server-clock") as typeof import("./server-clock");
  // performance.now doesn't follow setSystemTime, so these dates stay the platform's time after
  // the jump.
  const answer = () => clock.noteServerDate(new Date(now + performance.now()).toUTCString());
  expect(clock.isServerTimeKnown()).toBe(false);
  for (let count = 0; count < 5; count += 1) answer();
  expect(clock.isServerTimeKnown()).toBe(true);
  jest.setSystemTime(Date.now() + minutes(10));
  expect(clock.isServerTimeKnown()).toBe(false);
  answer();
  expect(clock.isServerTimeKnown()).toBe(true);
  expect(clock.serverNow()).toBe(now + performance.now());
});
