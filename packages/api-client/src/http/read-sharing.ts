const READ_CACHE_TTL_MS = 150;
const READ_CACHE_MAX_ENTRIES = 128;

export type ReadSharing = ReturnType<typeof createReadSharing>;

/**
 * Screens ask for the same things within moments of each other. Such reads share one exchange
 * or a very recent answer, but never one that a change on the server may have overtaken.
 */
export function createReadSharing() {
  const readCache = new Map<string, { expiresAt: number; value: unknown }>();
  const inFlightReads = new Map<string, Promise<unknown>>();
  let mutationsInFlight = 0;
  /** Moves at the start and at the end of every change, so a read can tell whether it met one. */
  let requestGeneration = 0;

  /** Makes every answer old, also those still under way. */
  function moveOn() {
    requestGeneration += 1;
    readCache.clear();
  }

  /** Runs a call that changes something on the server. */
  async function change<Result>(run: () => Promise<Result>): Promise<Result> {
    mutationsInFlight += 1;
    moveOn();
    try {
      return await run();
    } finally {
      mutationsInFlight -= 1;
      moveOn();
    }
  }

  /** Runs a read, or joins one of the same key. */
  function read(key: string, run: () => Promise<unknown>): Promise<unknown> {
    const known = readCache.get(key);
    if (known && known.expiresAt > performance.now()) return Promise.resolve(known.value);
    readCache.delete(key);

    const startedIn = requestGeneration;
    const inFlightKey = `${startedIn} ${key}`;
    const joined = inFlightReads.get(inFlightKey);
    if (joined) return joined;

    const outcome = run()
      .then((value) => {
        if (mutationsInFlight === 0 && requestGeneration === startedIn) keep(key, value);
        return value;
      })
      .finally(() => inFlightReads.delete(inFlightKey));
    inFlightReads.set(inFlightKey, outcome);
    return outcome;
  }

  function keep(key: string, value: unknown) {
    readCache.set(key, { expiresAt: performance.now() + READ_CACHE_TTL_MS, value });
    for (const oldest of readCache.keys()) {
      if (readCache.size <= READ_CACHE_MAX_ENTRIES) break;
      readCache.delete(oldest);
    }
  }

  return { change, moveOn, read };
}
