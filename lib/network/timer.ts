/** A delay of which at most one is under way. */
export function createTimer() {
  let running: ReturnType<typeof setTimeout> | undefined;
  const stop = () => {
    clearTimeout(running);
    running = undefined;
  };
  return {
    stop,
    isRunning: () => running !== undefined,
    start(milliseconds: number, work: () => void) {
      stop();
      running = setTimeout(() => {
        running = undefined;
        work();
      }, milliseconds);
    },
  };
}
