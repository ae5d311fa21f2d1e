import { useEffect, useState } from "react";

const SEEN_AFTER_MS = 600;

/**
 * Whether what has this name has been up long enough to be seen. A press before was meant for what
 * it has just taken the place of.
 */
export function useIsSeen(name: string | undefined): boolean {
  const [seen, setSeen] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setSeen(name), SEEN_AFTER_MS);
    return () => {
      clearTimeout(timer);
      setSeen(undefined);
    };
  }, [name]);
  return name !== undefined && seen === name;
}

/**
 * Whether something else has just taken the place of what was there: a press on its way was meant
 * for that. What is there from the start counts as seen.
 */
export function useHasJustChanged(name: string | undefined): boolean {
  const [seen, setSeen] = useState(name);
  useEffect(() => {
    if (name === seen) return;
    const timer = setTimeout(() => setSeen(name), SEEN_AFTER_MS);
    return () => clearTimeout(timer);
  }, [name, seen]);
  return name !== seen;
}
