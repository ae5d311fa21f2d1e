/*
 * Sends error records straight away while the hourly limit allows, and keeps the others in a
 * stored queue for a later flush. A report gets a client id, becomes a record and goes through
 * send; if that answers false, the record joins the front of the queue. A flush passes stored
 * records through the same send and removes those that got through. Queue, send times and client
 * id are all changed in turn through changeStorage, while heartbeats follow a path of their own.
 */
import { inTurn } from "@/lib/in-turn";
import { type ClientErrorRecord, type ClientErrorReport, errorRecord } from "./error-record";

export type { ClientErrorReport } from "./error-record";

export type MobileClientTelemetryOptions = {
  app: string;
  storage: {
    getItem: (key: string) => Promise<string | null>;
    setItem: (key: string, value: string) => Promise<void>;
  };
  reportError: (record: ClientErrorRecord) => Promise<unknown>;
  reportHeartbeat: (beat: {
    app: string;
    appVersion: string;
    platform: string;
  }) => Promise<unknown>;
  getAppVersion: () => string;
  getPlatform: () => { os: string; version: string };
  maxQueue?: number;
  maxPerHour?: number;
  queueKey?: string;
  rateKey?: string;
  clientIdKey?: string;
  heartbeatKey?: string;
  heartbeatMinIntervalMs?: number;
};

export type MobileClientTelemetry = {
  flushQueue: () => Promise<void>;
  reportClientError: (report: ClientErrorReport) => Promise<void>;
  sendHeartbeat: () => Promise<void>;
};

const HOUR_MS = 3_600_000;

/** Reports errors and signs of life. Nothing it does ever fails towards its caller. */
export function createMobileClientTelemetry(
  options: MobileClientTelemetryOptions,
): MobileClientTelemetry {
  const {
    app,
    storage,
    maxQueue = 30,
    maxPerHour = 20,
    queueKey = "tamzo_client_error_queue",
    rateKey = "tamzo_client_error_rate",
    clientIdKey = "tamzo_client_error_id",
    heartbeatKey = `tamzo_client_heartbeat_${app}`,
    heartbeatMinIntervalMs = 600_000,
  } = options;

  /** Each change of a stored list starts from the last one's result. Never held across a send. */
  const changeStorage = inTurn();
  // Counts sends under way, whose times aren't stored yet; without it, reports that come at once
  // would all see the same free places.
  let sending = 0;
  let flushing: Promise<void> | null = null;
  let beating: Promise<void> | null = null;
  // Kept in memory too, so the interval still holds in this process when storing the time fails.
  let lastBeat = 0;

  // A missing key, unreadable text and a value that isn't a list all count as an empty list.
  async function readList(key: string): Promise<unknown[]> {
    try {
      const list: unknown = JSON.parse((await storage.getItem(key)) ?? "[]");
      return Array.isArray(list) ? list : [];
    } catch {
      return [];
    }
  }

  const changeList = (key: string, change: (list: unknown[]) => unknown[]) =>
    changeStorage(async () => {
      const list = await readList(key);
      await storage.setItem(key, JSON.stringify(change(list))).catch(() => {});
    });

  // New records go in at the front, so the cut at maxQueue drops the oldest.
  const changeQueue = (change: (queue: unknown[]) => unknown[]) =>
    changeList(queueKey, (queue) => change(queue).slice(0, maxQueue));

  /** A time in the future comes from a clock that was wrong. */
  const isWithin = (milliseconds: number, time: unknown) =>
    typeof time === "number" && time <= Date.now() && Date.now() - time < milliseconds;

  const sentThisHour = (times: unknown[]) => times.filter((time) => isWithin(HOUR_MS, time));

  /** Sends if the hour's limit allows, and answers whether the server has the record. */
  async function send(record: ClientErrorRecord): Promise<boolean> {
    // Counting and claiming a place happen in one turn. With 18 stored times and 2 sends under
    // way, used is 20 and the next record is refused.
    const isAllowed = await changeStorage(async () => {
      const used = sentThisHour(await readList(rateKey)).length + sending;
      if (used >= maxPerHour) return false;
      sending += 1;
      return true;
    });
    if (!isAllowed) return false;
    try {
      await options.reportError(record);
      // The time is stored before the finally block gives up the place, so a finished send is
      // never left uncounted in between. A failed send stores no time and so costs nothing of the
      // limit.
      await changeList(rateKey, (times) => [...sentThisHour(times), Date.now()]);
      return true;
    } catch {
      return false;
    } finally {
      sending -= 1;
    }
  }

  async function flush() {
    // Works on the queue as it is now; records added during the run wait for the next flush.
    const queue = (await changeStorage(() => readList(queueKey))) as ClientErrorRecord[];
    for (const record of queue) {
      // A record that was refused or failed stays stored, and the loop still tries the ones after
      // it.
      if (!(await send(record))) continue;
      const sent = JSON.stringify(record);
      await changeQueue((stored) => {
        // Each read parses new objects, so records are matched by their text. Only the first match
        // goes, which keeps an identical second record; with no match, at is -1 and nothing is
        // removed.
        const at = stored.findIndex((each) => JSON.stringify(each) === sent);
        return stored.filter((_, index) => index !== at);
      });
    }
  }

  async function clientId(): Promise<string> {
    const fresh = `mobile-${Date.now()}`;
    try {
      const stored = await storage.getItem(clientIdKey);
      if (stored) return stored;
      const made = `${fresh}-${Math.random().toString(36).slice(2, 10)}`;
      await storage.setItem(clientIdKey, made);
      return made;
    } catch {
      // Storage failed, so this id serves one report and the next one tries storage again.
      return fresh;
    }
  }

  async function beat() {
    // Nothing stored gives 0 and unreadable text gives NaN; neither falls within the interval, so
    // the beat goes out.
    const stored = Number(await storage.getItem(heartbeatKey).catch(() => null));
    if ([lastBeat, stored].some((time) => isWithin(heartbeatMinIntervalMs, time))) return;
    try {
      const platform = options.getPlatform().os;
      await options.reportHeartbeat({ app, appVersion: options.getAppVersion(), platform });
    } catch {
      // Leaves both times as they were, so the next call may try again at once.
      return;
    }
    lastBeat = Date.now();
    await storage.setItem(heartbeatKey, String(lastBeat)).catch(() => {});
  }

  return {
    flushQueue() {
      // Calls made during a flush share its promise, so no two flushes send the same stored
      // record.
      flushing ??= flush().finally(() => {
        flushing = null;
      });
      return flushing;
    },
    async reportClientError(report) {
      // Taken in turn, so that first reports made at once don't each create an id.
      const id = await changeStorage(clientId);
      const record = errorRecord(report, {
        app,
        clientId: id,
        appVersion: options.getAppVersion(),
        ...options.getPlatform(),
      });
      if (!(await send(record))) await changeQueue((queue) => [record, ...queue]);
    },
    sendHeartbeat() {
      beating ??= beat().finally(() => {
        beating = null;
      });
      return beating;
    },
  };
}
