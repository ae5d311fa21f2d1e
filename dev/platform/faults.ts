import type { PlatformRequest } from "./routes.ts";

export type Fault = {
  /** Which calls: a piece of their path, where * stands for anything; all when left out. */
  path?: string;
  method?: string;
  /** How many calls it meets; all until the faults are cleared when left out. */
  times?: number;
  /** How late the answer comes. The call itself takes effect at once. */
  delayMs?: number;
  /** Answered instead of doing what was asked. */
  status?: number;
  /** The sentence that comes with the status. */
  message?: string;
  /**
   * The connection breaks before the call takes effect, or after it, so that just the answer is
   * lost; or half of the answer arrives as if it were all.
   */
  cut?: "before" | "after" | "half-way";
};

export function createFaults() {
  let faults: { fault: Fault; pattern: RegExp; left: number }[] = [];

  return {
    add(fault: Fault) {
      const pieces = (fault.path ?? "").split("*").map((piece) => RegExp.escape(piece));
      const pattern = new RegExp(pieces.join(".*"));
      faults.push({ fault, pattern, left: fault.times ?? Number.POSITIVE_INFINITY });
    },

    clear() {
      faults = [];
    },

    /** The fault that this call meets, counted as met. */
    meet({ method, path }: PlatformRequest): Fault | undefined {
      const met = faults.find(
        ({ fault, pattern, left }) =>
          left > 0 && pattern.test(path) && (!fault.method || fault.method === method),
      );
      if (met) met.left -= 1;
      return met?.fault;
    },
  };
}
