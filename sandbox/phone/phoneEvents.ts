import type { AppNotification } from '../../platform/notifications';
import type { PushMessage } from '../../platform/push';

export type Where = 'front' | 'background' | 'notRunning';

/** Events of the phone, by the `kind` that `phone.send` accepts. */
export interface PhoneEvents {
  push: PushMessage & { where?: Where };
  link: { url: string };
  /**
   * Tap on a notification, or on its button `action`. Pass `id` for a visible notification, or `notification` for any
   * other one.
   */
  notification: {
    id?: string;
    notification?: AppNotification;
    action?: string;
    dismissed?: boolean;
    where?: Where;
  };
  /** Event of a native module or an SDK, such as "installStatus" with 11. */
  sdk: { event: string; payload?: unknown };
  /** Call state: "Call_Connected", "Call_Already_Connected", or any other text after the call has ended. */
  call: string;
  network: 'online' | 'offline';
  /** The app moves to the background or back to the foreground. */
  appState: 'background' | 'active';
  /** Location services are switched on or off. */
  location: 'on' | 'off';
  /** Text of a QR code that is held in front of the camera. */
  code: string;
  /** Number of SIM cards in the phone. The second SIM card has another number. */
  sim: boolean | number;
  /** Result for an open biometric prompt. */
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

/** Sends an event. Resolves when all listeners are done. */
export async function send<Kind extends PhoneEvent>(kind: Kind, payload: PhoneEvents[Kind]): Promise<void> {
  await Promise.all([...listenersOf(kind)].map((listener) => listener(payload)));
}
