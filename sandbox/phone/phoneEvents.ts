import type { AppNotification } from '../../platform/notifications';
import type { PushMessage } from '../../platform/push';

export type Where = 'front' | 'background' | 'notRunning';

/** Events that tests and developers can send to the simulated phone with `phone.send(kind, payload)`. */
export interface PhoneEvents {
  push: PushMessage & { where?: Where };
  link: { url: string };
  /**
   * The customer taps a notification, or its button `action`. Use `id` for a notification that the phone shows, or
   * `notification` for any other notification.
   */
  notification: {
    id?: string;
    notification?: AppNotification;
    action?: string;
    dismissed?: boolean;
    where?: Where;
  };
  /** Event of a native module or an SDK, for example `{ event: 'installStatus', payload: 11 }`. */
  sdk: { event: string; payload?: unknown };
  /** State of a phone call: "Call_Connected", "Call_Already_Connected", or any other text after the call has ended. */
  call: string;
  network: 'online' | 'offline';
  appState: 'background' | 'active';
  /** The customer switches location services on or off. */
  location: 'on' | 'off';
  /** Text of the QR code that the customer holds in front of the camera. */
  code: string;
  /** Number of SIM cards in the phone: false for none, true for one. The second SIM card has another mobile number. */
  sim: boolean | number;
  /** Result that the open biometric prompt returns to the app. */
  biometrics: BiometricAnswer;
}

export type BiometricAnswer = 'recognised' | 'notRecognised' | 'cancelled' | 'lockedOut';
type PhoneEvent = keyof PhoneEvents;
type Listener<Kind extends PhoneEvent> = (payload: PhoneEvents[Kind]) => Promise<void> | void;

const listeners: { [Kind in PhoneEvent]?: Set<Listener<Kind>> } = {};

function listenersOf<Kind extends PhoneEvent>(kind: Kind): Set<Listener<Kind>> {
  const known: Set<Listener<Kind>> | undefined = listeners[kind];
  if (known) return known;
  const made = new Set<Listener<Kind>>();
  Object.assign(listeners, { [kind]: made });
  return made;
}

export function onPhone<Kind extends PhoneEvent>(kind: Kind, listener: Listener<Kind>): () => void {
  listenersOf(kind).add(listener);
  return () => listenersOf(kind).delete(listener);
}

/** Sends an event to the simulated phone. Resolves when all event listeners are done. */
export async function send<Kind extends PhoneEvent>(kind: Kind, payload: PhoneEvents[Kind]): Promise<void> {
  await Promise.all([...listenersOf(kind)].map((listener) => listener(payload)));
}
