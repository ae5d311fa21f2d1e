type Read = {
  answer: Promise<unknown>;
  /** In milliseconds since the epoch; absent while the answer is under way. */
  reusableUntil?: number;
};

/**
 * Joins the same reads that several screens make within moments: whoever asks while one is under
 * way shares it, and its answer serves for `windowMs` more; 0 joins what is under way and no more.
 */
export function createReadCache(windowMs: number) {
  const reads = new Map<string, Read>();

  /** With `force`, only a read under way is shared. */
  function read<Answer>(key: string, load: () => Promise<Answer>, force = false): Promise<Answer> {
    const known = reads.get(key);
    if (known && isReusable(known, force)) return known.answer as Promise<Answer>;
    const answer = load();
    const started: Read = { answer };
    reads.set(key, started);
    answer.then(
      () => {
        started.reusableUntil = Date.now() + windowMs;
      },
      () => {
        if (reads.get(key) === started) reads.delete(key);
      },
    );
    return answer;
  }

  function isReusable({ reusableUntil }: Read, force: boolean) {
    if (reusableUntil === undefined) return true;
    const left = reusableUntil - Date.now();
    // More than the window is left when the clock was set back.
    return !force && left > 0 && left <= windowMs;
  }

  return { read, reset: () => reads.clear() };
}
