import type { NotificationResponse } from 'expo-notifications';
import { createDelivery } from './createDelivery';
import { isInForeground } from './isInForeground';
import { contentOf, eventOf, recordOf } from './notificationRecords';
import { notificationsLibrary } from './notificationsLibrary';
import type { Unsubscribe } from './Unsubscribe';

export interface NotificationAction {
  title: string;
  pressAction: { id: string; mainComponent?: string };
}

/** Notification that the app creates itself. Android reads `android`, iOS reads `ios`. */
export interface AppNotification {
  id?: string;
  title?: string;
  body?: string;
  data?: Record<string, unknown>;
  android?: {
    channelId?: string;
    smallIcon?: string;
    largeIcon?: string;
    color?: string;
    sound?: string;
    style?: { type: 'BIGTEXT'; text: string };
    pressAction?: { id: string; mainComponent?: string };
    actions?: NotificationAction[];
  };
  ios?: {
    categoryId?: string;
    critical?: boolean;
    sound?: string;
    attachments?: { url: string; thumbnailHidden?: boolean }[];
    foregroundPresentationOptions?: { alert?: boolean; sound?: boolean };
  };
}

export interface NotificationEvent {
  type: 'press' | 'action' | 'delivered' | 'dismissed';
  detail: {
    notification: AppNotification;
    pressAction?: { id: string; mainComponent?: string };
    /** True if another app could have faked this tap. The tap may then only open what a deep link may open. */
    mayBeForged?: true;
  };
}

export type NotificationEventHandler = (event: NotificationEvent) => Promise<void> | void;

export interface NotificationChannel {
  id: string;
  name: string;
  sound?: string;
  importance?: 'high' | 'default' | 'low';
  lights?: boolean;
  vibration?: boolean;
  badge?: boolean;
}

export interface NotificationCategory {
  id: string;
  actions: { id: string; title: string; foreground?: boolean }[];
}

export interface AppNotifications {
  /** Creates a notification channel, on Android only. An existing channel keeps the customer's settings. */
  createChannel(channel: NotificationChannel): Promise<void>;
  /**
   * Returns the notification channels, on Android only. `blocked` is true if the customer has turned off the channel in
   * the phone's settings.
   */
  getChannels(): Promise<{ id: string; blocked: boolean }[]>;
  /** Sets the buttons of notifications, on iOS only. On Android, each notification contains its own buttons. */
  setCategories(categories: NotificationCategory[]): Promise<void>;
  onBackgroundEvent(fn: NotificationEventHandler): void;
  onForegroundEvent(fn: NotificationEventHandler): Unsubscribe;
  /** Shows a notification now and returns its id. */
  display(notification: AppNotification): Promise<string>;
  cancel(id: string): Promise<void>;
  /** Removes all visible and scheduled notifications. Afterwards, `getInitialNotification` returns null. */
  cancelAll(): Promise<void>;
  /** Schedules a notification and returns its id. `at` is in milliseconds since 1970. */
  schedule(notification: AppNotification, at: number): Promise<string>;
  setBadge(count: number): Promise<void>;
  getSettings(): Promise<{ authorized: boolean }>;
  requestPermission(): Promise<{ authorized: boolean }>;
  /** Returns the notification whose tap started the app. Later calls return null. */
  getInitialNotification(): Promise<NotificationEvent['detail'] | null>;
}

const delivery = createDelivery<NotificationEvent>(isInForeground);
let listening = false;
let launchedBy: NotificationResponse | null = null;

/** Passes a tap on a notification or one of its buttons to the handler. Safe to call more than once for one tap. */
export function deliverResponse(response: NotificationResponse): Promise<void> {
  const { request, date } = response.notification;
  return delivery.deliver(`${request.identifier} ${date} ${response.actionIdentifier}`, eventOf(response));
}

function listen() {
  if (listening) return;
  const library = notificationsLibrary();
  listening = true;
  launchedBy = library.getLastNotificationResponse();
  library.setNotificationHandler({
    // While the app is open, the system only shows notifications that the app created. Push messages are passed to the
    // app, which decides what to show.
    handleNotification: async ({ request }) => {
      const own = recordOf(request.content) !== undefined;
      return { shouldShowBanner: own, shouldShowList: own, shouldPlaySound: own, shouldSetBadge: false };
    },
  });
  library.addNotificationResponseReceivedListener(deliverResponse);
  library.addNotificationReceivedListener(({ request }) => {
    const notification = recordOf(request.content);
    if (notification) delivery.deliver(undefined, { type: 'delivered', detail: { notification } });
  });
}

/** Shows a notification now, or at a time in milliseconds since 1970. Returns its id. */
async function post(notification: AppNotification, at?: number): Promise<string> {
  const library = notificationsLibrary();
  const channelId = notification.android?.channelId;
  const content = contentOf(notification);
  const buttons = notification.android?.actions;
  if (buttons?.length && content.categoryIdentifier) {
    await library.setNotificationCategoryAsync(
      content.categoryIdentifier,
      buttons.map(({ title, pressAction }) => ({
        identifier: pressAction.id,
        buttonTitle: title,
        // Only "MARK AS READ" works without opening the app. All other buttons open a page.
        options: { opensAppToForeground: pressAction.id !== 'read' },
      })),
    );
  }
  const now = channelId ? { channelId } : null;
  const { DATE } = library.SchedulableTriggerInputTypes;
  return library.scheduleNotificationAsync({
    identifier: notification.id,
    content,
    trigger: at === undefined ? now : { type: DATE, date: at, channelId },
  });
}

export const notifications: AppNotifications = {
  async createChannel({ id, name, sound = 'default', importance = 'default', lights, vibration, badge }) {
    const { AndroidImportance, setNotificationChannelAsync } = notificationsLibrary();
    const { HIGH, DEFAULT, LOW } = AndroidImportance;
    await setNotificationChannelAsync(id, {
      name,
      sound,
      importance: { high: HIGH, default: DEFAULT, low: LOW }[importance],
      enableLights: lights,
      enableVibrate: vibration,
      showBadge: badge,
    });
  },
  async getChannels() {
    const { AndroidImportance, getNotificationChannelsAsync } = notificationsLibrary();
    const channels = await getNotificationChannelsAsync();
    return channels.map(({ id, importance }) => ({ id, blocked: importance === AndroidImportance.NONE }));
  },
  async setCategories(categories) {
    for (const { id, actions } of categories) {
      await notificationsLibrary().setNotificationCategoryAsync(
        id,
        actions.map((action) => ({
          identifier: action.id,
          buttonTitle: action.title,
          options: { opensAppToForeground: action.foreground ?? false },
        })),
        // Without this option, iOS doesn't report when the customer clears a notification.
        { customDismissAction: true },
      );
    }
  },
  onBackgroundEvent(fn) {
    delivery.background = fn;
    listen();
  },
  onForegroundEvent(fn) {
    delivery.front = fn;
    listen();
    return () => {
      delivery.front = undefined;
    };
  },
  display: (notification) => post(notification),
  async cancel(id) {
    await notificationsLibrary().cancelScheduledNotificationAsync(id);
    await notificationsLibrary().dismissNotificationAsync(id);
  },
  async cancelAll() {
    launchedBy = null;
    const library = notificationsLibrary();
    library.clearLastNotificationResponse();
    await library.cancelAllScheduledNotificationsAsync();
    await library.dismissAllNotificationsAsync();
  },
  schedule: post,
  async setBadge(count) {
    await notificationsLibrary().setBadgeCountAsync(count);
  },
  getSettings: async () => ({ authorized: (await notificationsLibrary().getPermissionsAsync()).granted }),
  requestPermission: async () => ({
    authorized: (await notificationsLibrary().requestPermissionsAsync()).granted,
  }),
  async getInitialNotification() {
    const response = launchedBy;
    launchedBy = null;
    if (!response) return null;
    notificationsLibrary().clearLastNotificationResponse();
    const { type, detail } = eventOf(response);
    // No page opens if the customer has dismissed the notification or pressed "MARK AS READ". On an iPhone, these
    // actions also start the app, but only in the background.
    return type === 'dismissed' || detail.pressAction?.id === 'read' ? null : detail;
  },
};
