import { useSyncExternalStore } from 'react';

/**
 * Reference to a single value, similar to a React ref. Read and write element 0. The array itself is never replaced.
 */
export type Cell<T> = [T];

export const isCell = (value: unknown): value is Cell<unknown> => Array.isArray(value) && value.length === 1;

const listeners = new Set<() => void>();

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

function notify(): void {
  for (const listener of listeners) listener();
}

function watched<T extends object>(target: T): T {
  return new Proxy(target, {
    set(fields, key, value) {
      const changed = !Object.is(Reflect.get(fields, key), value);
      const written = Reflect.set(fields, key, value);
      if (changed) notify();
      return written;
    },
    deleteProperty(fields, key) {
      const deleted = Reflect.deleteProperty(fields, key);
      notify();
      return deleted;
    },
  });
}

/**
 * Copies an object, so that `useObserved` can observe the copy. `useObserved` notices changes of the copy's fields and
 * of each `Cell`, but not changes inside nested objects.
 */
export function observable<T extends object>(record: T): T {
  const fields = Object.entries(record).map(([key, value]) => [key, isCell(value) ? watched(value) : value]);
  return watched(Object.fromEntries(fields) as T);
}

/** Reads observable objects in a component, and renders the component again if the result of `read` changes. */
export function useObserved<T>(read: () => T): T {
  return useSyncExternalStore(subscribe, read, read);
}
