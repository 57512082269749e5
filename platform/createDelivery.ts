type Handler<Event> = (event: Event) => Promise<void> | void;

const REMEMBERED = 50;

/**
 * Passes each event, such as a push message, to one handler exactly once, even if the system reports the event several
 * times. For a repeated event, `deliver` returns the promise of the first call. The system can suspend a background
 * process as soon as the returned promise settles, so the promise must not settle before the handler has finished.
 */
export function createDelivery<Event>(isInFront: () => boolean) {
  const handled = new Map<string, Promise<void>>();

  return {
    background: undefined as Handler<Event> | undefined,
    front: undefined as Handler<Event> | undefined,

    /** Events without an id can't be compared, so each one counts as new. */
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
