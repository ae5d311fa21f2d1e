const COUNTED_EVERY_MS = 30_000;
const FINAL_COUNT = 10;

/**
 * Counts refusals of a refresh token that may be a gateway's, not the platform's: they are final
 * once they have kept coming for minutes. Many may come within a second.
 */
export function createRefusalCount() {
  /** `at` is in milliseconds since the epoch, by a clock that also runs while the device sleeps. */
  let counted: { refreshToken: string; times: number; at: number } | undefined;

  return {
    startAnew() {
      counted = undefined;
    },

    /** Answers whether the refusal is final. */
    add(refreshToken: string): boolean {
      if (counted?.refreshToken !== refreshToken) {
        counted = { refreshToken, times: 0, at: Number.NEGATIVE_INFINITY };
      }
      const passed = Date.now() - counted.at;
      // Less than nothing has passed when the device's clock was set back.
      if (passed < 0 || passed >= COUNTED_EVERY_MS) {
        counted.times += 1;
        counted.at = Date.now();
      }
      return counted.times >= FINAL_COUNT;
    },
  };
}
