const READ_CACHE_TTL_MS = 150;
const READ_CACHE_MAX_ENTRIES = 128;

export type ReadSharing = ReturnType<typeof createReadSharing>;

/**
 * Screens ask for the same things within moments of each other. Such reads share one exchange
 * or a very recent answer, but never one that a change on the server may have overtaken.
 */
export function createReadSharing() {
  const recent = new Map<string, { expiresAt: number; value: unknown }>();
  const underWay = new Map<string, Promise<unknown>>();
  let changes = 0;
  /** Moves at the start and at the end of every change, so a read can tell whether it met one. */
  let generation = 0;

  function moveOn() {
    generation += 1;
    recent.clear();
  }

  /** Runs a call that changes something on the server. */
  async function change<Result>(run: () => Promise<Result>): Promise<Result> {
    changes += 1;
    moveOn();
    try {
      return await run();
    } finally {
      changes -= 1;
      moveOn();
    }
  }

  /** Runs a read, or joins one of the same key. */
  function read(key: string, run: () => Promise<unknown>): Promise<unknown> {
    const known = recent.get(key);
    if (known && known.expiresAt > performance.now()) return Promise.resolve(known.value);
    recent.delete(key);

    const startedIn = generation;
    const underWayKey = `${startedIn} ${key}`;
    const joined = underWay.get(underWayKey);
    if (joined) return joined;

    const outcome = run()
      .then((value) => {
        if (changes === 0 && generation === startedIn) keep(key, value);
        return value;
      })
      .finally(() => underWay.delete(underWayKey));
    underWay.set(underWayKey, outcome);
    return outcome;
  }

  function keep(key: string, value: unknown) {
    recent.set(key, { expiresAt: performance.now() + READ_CACHE_TTL_MS, value });
    for (const oldest of recent.keys()) {
      if (recent.size <= READ_CACHE_MAX_ENTRIES) break;
      recent.delete(oldest);
    }
  }

  return { change, read };
}
