/*
 * Simulates the notification service: it keeps shown and scheduled notifications on `phone` and
 * reports what happens to them to the app's handlers. `display` puts a notification in the tray
 * and raises "delivered"; a `notification` event of the phone then raises "press", "action" or
 * "dismissed". The app must have registered its handlers before, because an event without a
 * handler is dropped.
 */
import type {
  AppNotification,
  AppNotifications,
  NotificationEvent,
  NotificationEventHandler,
} from '../../platform/notifications';
import { permissions } from '../../platform/permissions';
import { refreshBanners } from './banners';
import { phone } from './phone';
import { onPhone, type Where } from './phoneEvents';

const handlers: { background?: NotificationEventHandler; front?: NotificationEventHandler } = {};
/**
 * Notification that started the app, kept until `getInitialNotification` fetches it or `cancelAll`
 * clears it.
 */
let launchedBy: NotificationEvent['detail'] | null = null;
let lastId = 0;

/**
 * "background" and "notRunning" both go to the background handler. The handler's promise is
 * awaited, so `send` resolves after the app has dealt with the event.
 */
const raise = async (event: NotificationEvent, where: Where = 'front') =>
  (where === 'front' ? handlers.front : handlers.background)?.(event);

/**
 * Without an action, this is the press action of the notification itself. For a button that the
 * notification doesn't define, such as "later", the result is just `{ id: 'later' }`.
 */
function pressActionOf({ android }: AppNotification, action?: string) {
  if (!action) return android?.pressAction;
  return (
    android?.actions?.find(({ pressAction }) => pressAction.id === action)?.pressAction ?? { id: action }
  );
}

const isShown = (id?: string) => phone.shownNotifications.find((each) => each.id === id);

function leaveTray(id?: string) {
  phone.shownNotifications = phone.shownNotifications.filter((each) => each.id !== id);
  refreshBanners();
}

// The default value looks up `id` in the tray, so `id` must stay before `notification` in this
// pattern.
onPhone('notification', async ({ id, notification = isShown(id), action, dismissed, where }) => {
  if (!notification) throw new Error(`The phone shows no notification ${id}`);
  if (dismissed) {
    leaveTray(id);
    return raise({ type: 'dismissed', detail: { notification } }, where);
  }
  const detail = { notification, pressAction: pressActionOf(notification, action) };
  // A tap on a notification removes it, but a tap on one of its buttons doesn't. Real phones do the same.
  if (!action) leaveTray(id);
  // Set before the event is raised, so that a handler which asks for the initial notification
  // already finds it.
  if (where === 'notRunning') launchedBy = detail;
  await raise({ type: action ? 'action' : 'press', detail }, where);
});

async function display(notification: AppNotification): Promise<string> {
  const id = notification.id ?? `notification-${++lastId}`;
  const shown = { ...notification, id };
  // A notification with a known id replaces the older one and moves to the end of the tray.
  phone.shownNotifications = [...phone.shownNotifications.filter((each) => each.id !== id), shown];
  refreshBanners();
  await raise({ type: 'delivered', detail: { notification: shown } });
  return id;
}

export const simulatedNotifications: AppNotifications = {
  async createChannel({ id }) {
    // An existing channel is left alone, so one that is blocked stays blocked when the app creates
    // it again.
    if (!phone.channels.some((each) => each.id === id)) phone.channels.push({ id, blocked: false });
  },
  getChannels: async () => phone.channels,
  setCategories: async () => {},
  onBackgroundEvent(fn) {
    handlers.background = fn;
  },
  onForegroundEvent(fn) {
    handlers.front = fn;
    return () => {
      handlers.front = undefined;
    };
  },
  display,
  async cancel(id) {
    phone.scheduledNotifications = phone.scheduledNotifications.filter((each) => each.notification.id !== id);
    leaveTray(id);
  },
  async cancelAll() {
    launchedBy = null;
    phone.scheduledNotifications = [];
    phone.shownNotifications = [];
    refreshBanners();
  },
  async schedule(notification, at) {
    // Shares the counter with `display`, so generated ids of shown and scheduled notifications
    // don't clash. This method records the notification and its time, but raises no event.
    const id = notification.id ?? `notification-${++lastId}`;
    phone.scheduledNotifications.push({ notification: { ...notification, id }, at });
    return id;
  },
  async setBadge(count) {
    phone.badge = count;
  },
  getSettings: async () => ({ authorized: phone.permissions.POST_NOTIFICATIONS === 'granted' }),
  requestPermission: async () => ({
    authorized: (await permissions.request('POST_NOTIFICATIONS')) === 'granted',
  }),
  async getInitialNotification() {
    // Handed out once: a second call returns null, so the app doesn't handle the same tap twice.
    const detail = launchedBy;
    launchedBy = null;
    return detail;
  },
};
