import { useCallback, useLayoutEffect, useRef } from "react";

/**
 * The very same function at each drawing, which does what the newest callback says. Children that
 * are drawn again only for new props rely on it.
 */
export function useSteadyCallback<Args extends unknown[], Answer>(
  callback: (...args: Args) => Answer,
) {
  const newest = useRef(callback);
  useLayoutEffect(() => {
    newest.current = callback;
  });
  return useCallback((...args: Args) => newest.current(...args), []);
}
