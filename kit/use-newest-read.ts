import { useRef, useState } from "react";

/** What a read brings: everything, or how it follows from what the screen holds. */
export type ReadAnswer<Data extends object> = Data | ((held: Data | undefined) => Data);

type Held<Data, Kind> = { data?: Data; running?: Kind; error?: unknown };

/**
 * Runs reads of which only the newest counts. What an earlier one brought stays when a later one
 * fails.
 */
export function useNewestRead<Data extends object, Kind extends string>() {
  const newest = useRef(0);
  const [held, setHeld] = useState<Held<Data, Kind>>({});

  /**
   * Ends with the read, whether its answer still counts or not; it never throws. A long read may
   * ask whether it is still wanted.
   */
  async function load(kind: Kind, read: (isWanted: () => boolean) => Promise<ReadAnswer<Data>>) {
    newest.current += 1;
    const own = newest.current;
    const isWanted = () => own === newest.current;
    const settle = (next: (data: Data | undefined) => Held<Data, Kind>) => {
      if (isWanted()) setHeld(({ data }) => next(data));
    };
    settle((data) => ({ data, running: kind }));
    await read(isWanted).then(
      (answer) =>
        settle((data) => ({ data: typeof answer === "function" ? answer(data) : answer })),
      (error: unknown) => settle((data) => ({ data, error })),
    );
  }

  return {
    ...held,
    load,
    /** Shows at once what staff did. A read under way still has the last word. */
    change: (next: (data: Data) => Data) =>
      setHeld((before) => (before.data ? { ...before, data: next(before.data) } : before)),
    /** The answer of a read under way no longer counts. */
    drop: () => {
      newest.current += 1;
      setHeld(({ data, error }) => ({ data, error }));
    },
  };
}
