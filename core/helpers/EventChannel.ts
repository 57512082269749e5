import type { Unsubscribe } from '../../platform/Unsubscribe';

type Listener<Payload> = (payload?: Payload) => void;

/** Typed event emitter for events within the app: `new EventChannel<{ open: Transaction; postClose: undefined }>()`. */
export class EventChannel<Events extends object> {
  private readonly listeners = new Map<keyof Events, Set<Listener<never>>>();

  addListener<Name extends keyof Events>(name: Name, listener: Listener<Events[Name]>): Unsubscribe {
    const own = this.listeners.get(name) ?? new Set();
    this.listeners.set(name, own.add(listener));
    return () => own.delete(listener);
  }

  emitEvent<Name extends keyof Events>(name: Name, payload?: Events[Name]): void {
    // This cast is safe, because `addListener` only accepts listeners with the payload type of the event.
    for (const listener of [...(this.listeners.get(name) ?? [])] as Listener<Events[Name]>[])
      listener(payload);
  }
}
