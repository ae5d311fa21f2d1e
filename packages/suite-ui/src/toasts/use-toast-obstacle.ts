import { useContext, useEffect, useId, useRef } from "react";
import { useIsInFront } from "../signals/screen-in-front";
import { type ToastAvoidance, ToastAvoidanceContext } from "./toast-context";

/** Keeps toasts above something in its window: tell the returned function how high that reaches. */
export function useToastObstacle(kind: keyof ToastAvoidance, enabled = true) {
  const obstacles = useContext(ToastAvoidanceContext)[kind];
  // On a phone a covered screen keeps its layout, and would lift the toasts of the one above it.
  const counts = useIsInFront() && enabled;
  const id = useId();
  const height = useRef(0);

  useEffect(() => {
    if (!counts) return;
    obstacles.set(id, height.current);
    return () => obstacles.remove(id);
  }, [obstacles, id, counts]);

  return (reached: number) => {
    height.current = reached;
    if (counts) obstacles.set(id, reached);
  };
}
