/** Those who want to hear of a change, as `useSyncExternalStore` signs them on, and what they are told of it. */
export function createListeners<News extends unknown[] = []>() {
  type Listener = (...news: News) => void;
  const listeners = new Set<Listener>();
  return {
    subscribe(listener: Listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    tell: (...news: News) => listeners.forEach((listener) => listener(...news)),
  };
}
