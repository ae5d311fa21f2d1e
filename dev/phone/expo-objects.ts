/**
 * Passes events to listeners at once and in the order in which they were added; a listener added
 * twice for one event is called once.
 */
type Listener = (...details: unknown[]) => void;

/** What the framework's native modules and objects are made of. */
export class EventEmitter {
  listeners = new Map<string, Set<Listener>>();

  addListener(event: string, listener: Listener) {
    const listeners = this.listeners.get(event) ?? new Set();
    this.listeners.set(event, listeners.add(listener));
    return { remove: () => listeners.delete(listener) };
  }
  removeListener(event: string, listener: Listener) {
    this.listeners.get(event)?.delete(listener);
  }
  removeAllListeners(event: string) {
    this.listeners.delete(event);
  }
  emit(event: string, ...details: unknown[]) {
    // Goes through a copy, so that a listener may remove itself or add another without changing
    // who hears this event.
    for (const listener of [...(this.listeners.get(event) ?? [])]) listener(...details);
  }
}

export class NativeModule extends EventEmitter {}

export class SharedObject extends EventEmitter {
  release() {}
}

export class SharedRef extends SharedObject {}
