import type { AppNotification } from '../../platform/notifications';
import type { PushMessage } from '../../platform/push';

export type Where = 'front' | 'background' | 'notRunning';

/** What can happen to a phone, by the kind that `phone.send` takes. */
export interface PhoneEvents {
  push: PushMessage & { where?: Where };
  link: { url: string };
  /** A tap on a notification or on one of its buttons (`action`): a shown one by its id, or any other record. */
  notification: {
    id?: string;
    notification?: AppNotification;
    action?: string;
    dismissed?: boolean;
    where?: Where;
  };
  /** An event of the app's own native modules and of the SDKs, such as "installStatus" with 11. */
  sdk: { event: string; payload?: unknown };
  /** "Call_Connected", "Call_Already_Connected", or anything else once the call is over. */
  call: string;
  network: 'online' | 'offline';
  /** The app goes behind another one, and comes back. */
  appState: 'background' | 'active';
  /** The phone's location is switched on or off. */
  location: 'on' | 'off';
  /** The text of a QR code comes before the camera. */
  code: string;
  /** How many SIM cards are in the phone; the second one has another number. */
  sim: boolean | number;
  /** Answers an open biometric prompt. */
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

/** Resolves when everyone who listens is done. */
export async function send<Kind extends PhoneEvent>(kind: Kind, payload: PhoneEvents[Kind]): Promise<void> {
  await Promise.all([...listenersOf(kind)].map((listener) => listener(payload)));
}
