/**
 * Keeps a read from running twice at once. A call joins the run under way; one that needs a fresh
 * answer shares a single further run, which starts when that one has ended.
 */
export function singleFlight(run: (fresh: boolean) => Promise<void>) {
  let running: Promise<void> | null = null;
  let following: Promise<void> | null = null;

  function start(fresh: boolean): Promise<void> {
    const own = run(fresh).finally(() => {
      if (running === own) running = null;
    });
    running = own;
    return own;
  }

  return {
    isRunning: () => running !== null,
    request(fresh: boolean): Promise<void> {
      if (!running) return start(fresh);
      if (!fresh) return running;
      const next = () => {
        following = null;
        return start(true);
      };
      following ??= running.then(next, next);
      return following;
    },
  };
}
