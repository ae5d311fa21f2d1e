/** One subscription to the platform for all listeners; it lasts while anyone listens. */
export function shareSubscription(connect: (notify: () => void) => () => void) {
  const listeners = new Set<() => void>();
  let disconnect: (() => void) | undefined;

  function notify() {
    for (const listener of listeners) listener();
  }

  return function subscribe(listener: () => void) {
    disconnect ??= connect(notify);
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
      if (listeners.size > 0) return;
      disconnect?.();
      disconnect = undefined;
    };
  };
}
