/** A list of listeners. `follow` adds one, and returns a function that removes it. */
export function createListeners<Told extends unknown[] = []>() {
  type Listener = (...told: Told) => void;
  const listeners = new Set<Listener>();
  return {
    tell: (...told: Told) => listeners.forEach((listener) => listener(...told)),
    follow(listener: Listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
