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
