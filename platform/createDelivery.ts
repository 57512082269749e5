type Handler<Event> = (event: Event) => Promise<void> | void;

const REMEMBERED = 50;

/**
 * Hands each event to one handler, once, however often and by whichever road the system reports it. All
 * reporters get the handler's promise: the system keeps a background process awake until it settles.
 */
export function createDelivery<Event>(isInFront: () => boolean) {
  const handled = new Map<string, Promise<void>>();

  return {
    background: undefined as Handler<Event> | undefined,
    front: undefined as Handler<Event> | undefined,

    /** Events without an id can't be told apart, so each counts as new. */
    deliver(id: string | undefined, event: Event): Promise<void> {
      const before = id === undefined ? undefined : handled.get(id);
      if (before) return before;

      const handler = isInFront() ? this.front : this.background;
      const handling = Promise.resolve(handler?.(event));
      if (id !== undefined) {
        handled.set(id, handling);
        const [oldest] = handled.keys();
        if (handled.size > REMEMBERED && oldest !== undefined) handled.delete(oldest);
      }
      return handling;
    },
  };
}
