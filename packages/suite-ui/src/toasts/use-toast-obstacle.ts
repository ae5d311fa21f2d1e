import { useContext, useEffect, useId, useRef } from "react";
import { type ToastAvoidance, ToastAvoidanceContext } from "./toast-context";

/** Keeps toasts above something in its window: tell the returned function how high that reaches. */
export function useToastObstacle(kind: keyof ToastAvoidance, enabled = true) {
  const obstacles = useContext(ToastAvoidanceContext)[kind];
  const id = useId();
  const height = useRef(0);

  useEffect(() => {
    if (!enabled) return;
    obstacles.set(id, height.current);
    return () => obstacles.remove(id);
  }, [obstacles, id, enabled]);

  return (reached: number) => {
    height.current = reached;
    if (enabled) obstacles.set(id, reached);
  };
}
