/*
 * Runs the telemetry with a Map as device storage and an array as the server. Each test builds its
 * own instance through setUp, drives it with reports, flushes or heartbeats, and then compares
 * what was sent with what is left in the stored queue.
 */
import { createMobileClientTelemetry } from "./client-telemetry";

const QUEUE = "tamzo_client_error_queue";

/**
 * The options are spread last, so a test can replace any default; the stored texts stand for what
 * an earlier run left behind.
 */
function setUp(options: object = {}, stored: Record<string, string> = {}) {
  const values = new Map(Object.entries(stored));
  const sent: string[] = [];
  const telemetry = createMobileClientTelemetry({
    app: "restaurant",
    storage: {
      getItem: async (key) => values.get(key) ?? null,
      setItem: async (key, value) => {
        values.set(key, value);
      },
    },
    reportError: async (record) => {
      sent.push(record.message);
    },
    reportHeartbeat: async () => {
      sent.push("heartbeat");
    },
    getAppVersion: () => "1.0.0",
    getPlatform: () => ({ os: "android", version: "34" }),
    ...options,
  });
  const queue = () =>
    JSON.parse(values.get(QUEUE) ?? "[]").map((record: { message: string }) => record.message);
  return { telemetry, sent, queue, values };
}

const report = (message: string) => ({ severity: "UI" as const, message });
const names = (count: number) => Array.from({ length: count }, (_, at) => `error ${at}`);

test("20 reports leave in an hour, also when they come at once; the rest waits, newest first", async () => {
  const { telemetry, sent, queue } = setUp();
  // All 23 start together: 20 claim a place within the limit, and the last three are each put at
  // the front of the queue, which leaves error 22 first.
  await Promise.all(names(23).map((name) => telemetry.reportClientError(report(name))));
  expect(sent).toHaveLength(20);
  expect(queue()).toEqual(["error 22", "error 21", "error 20"]);
});

test("overlapping flushes and reports send each record once and lose none", async () => {
  let online = false;
  const sent: string[] = [];
  const { telemetry, queue } = setUp({
    reportError: async ({ message }: { message: string }) => {
      if (!online) throw new Error("offline");
      sent.push(message);
    },
  });
  // Each attempt throws, so the record is queued and uses up none of the hour's 20.
  for (const name of names(3)) await telemetry.reportClientError(report(name));
  expect(queue()).toHaveLength(3);
  online = true;
  const late = telemetry.reportClientError(report("late"));
  await Promise.all([telemetry.flushQueue(), telemetry.flushQueue(), late]);
  // Sorted, because the late report and the flush run side by side and their order isn't fixed.
  expect([...sent].sort()).toEqual([...names(3), "late"]);
  expect(queue()).toEqual([]);
});

test("the queue keeps the newest 30", async () => {
  // With a limit of 0 no send is attempted, so each of the 31 reports goes straight to the queue
  // and error 0 drops off its end.
  const { telemetry, queue } = setUp({ maxPerHour: 0 });
  for (const name of names(31)) await telemetry.reportClientError(report(name));
  expect(queue()).toHaveLength(30);
  expect(queue()[0]).toBe("error 30");
  expect(queue()).not.toContain("error 0");
});

test("an unreadable queue counts as empty", async () => {
  const { telemetry, sent } = setUp({}, { [QUEUE]: "[{" });
  await telemetry.flushQueue();
  await telemetry.reportClientError(report("first"));
  expect(sent).toEqual(["first"]);
});

test("reports of a time when the clock was wrong hold up no later one", async () => {
  // Twenty such times would fill the limit if they counted; lying in the future, they are filtered
  // out.
  const inAYear = Date.now() + 365 * 86_400_000;
  const sentThen = JSON.stringify(Array.from({ length: 20 }, () => inAYear));
  const { telemetry, sent } = setUp({}, { tamzo_client_error_rate: sentThen });
  await telemetry.reportClientError(report("now"));
  expect(sent).toEqual(["now"]);
});

test("a heartbeat leaves every ten minutes at most, across restarts, and trusts no future time", async () => {
  const key = "tamzo_client_heartbeat_restaurant";
  // Three minutes ago is inside the ten-minute interval, so this beat is held back.
  const recent = setUp({}, { [key]: String(Date.now() - 180_000) });
  await recent.telemetry.sendHeartbeat();
  expect(recent.sent).toEqual([]);
  const future = setUp({}, { [key]: String(Date.now() + 3_600_000) });
  // The two simultaneous calls share one beat, and the third is stopped by the time that beat has
  // set.
  await Promise.all([future.telemetry.sendHeartbeat(), future.telemetry.sendHeartbeat()]);
  await future.telemetry.sendHeartbeat();
  expect(future.sent).toEqual(["heartbeat"]);
});
