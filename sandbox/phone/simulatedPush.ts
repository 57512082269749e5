/*
 * Delivers simulated push messages and token changes to the handlers that the app installs. A
 * `push` event says where the app is at that moment; this sets the app state and, through `where`,
 * tells the delivery whether the app is in front. Messages for an app that isn't in front wait
 * until `onBackgroundMessage` has been called.
 */
import { createDelivery } from '../../platform/createDelivery';
import type { Push, PushHandler, PushMessage } from '../../platform/push';
import { phone } from './phone';
import { onPhone, type Where } from './phoneEvents';

let where: Where = 'front';
const states = { front: 'active', background: 'background', notRunning: 'killed' } as const;
const delivery = createDelivery<PushMessage>(() => where === 'front');
const tokenListeners = new Set<(token: string) => void>();

/**
 * Resolves `handlersInstalled`. Background push messages wait for this promise, because the app must install its
 * message handler first.
 */
let installed: (handler: PushHandler) => void;
const handlersInstalled = new Promise<PushHandler>((resolve) => {
  installed = resolve;
});

onPhone('push', async ({ where: from = 'front', ...message }) => {
  if (from !== 'front') await handlersInstalled;
  // Set only after the wait, so a message that still waits for its handler doesn't change the
  // state of the running app.
  where = from;
  phone.appState = states[from];
  // The app returns to the foreground after it has handled the message.
  await delivery.deliver(message.messageId, message).finally(() => {
    phone.appState = 'active';
  });
});

onPhone('sdk', ({ event, payload }) => {
  if (event !== 'pushToken') return;
  // Stored before the listeners run, so a listener that calls `getToken` gets the new token.
  phone.pushToken = String(payload);
  for (const listener of tokenListeners) listener(phone.pushToken);
});

/**
 * Maps the answer to a number: granted is 1, not asked yet is -1, and other answers are 0.
 */
const permission = () => {
  const answer = phone.permissions.POST_NOTIFICATIONS;
  return answer === 'granted' ? 1 : answer === 'ask' ? -1 : 0;
};

export const simulatedPush: Push = {
  onBackgroundMessage(fn) {
    delivery.background = fn;
    installed(fn);
  },
  onMessage(fn) {
    delivery.front = fn;
    return () => {
      delivery.front = undefined;
    };
  },
  onTokenRefresh(fn) {
    tokenListeners.add(fn);
    return () => tokenListeners.delete(fn);
  },
  async getToken() {
    if (phone.pushToken === null) throw new Error('The phone refuses a push token');
    return phone.pushToken;
  },
  hasPermission: async () => permission(),
  requestPermission: async () => permission(),
  getInstallationId: async () => phone.installationId,
};
