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

/** A notification that the app shows itself. Each system reads its own block. */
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
    /** Any app on the phone can have made this tap up: it may do what a link may, and no more. */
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
  /** Android only; a channel that exists keeps what the customer set for it. */
  createChannel(channel: NotificationChannel): Promise<void>;
  /** Android only; "blocked" is what the customer chose in the phone's settings. */
  getChannels(): Promise<{ id: string; blocked: boolean }[]>;
  /** iOS only; on Android a notification carries its buttons itself. */
  setCategories(categories: NotificationCategory[]): Promise<void>;
  onBackgroundEvent(fn: NotificationEventHandler): void;
  onForegroundEvent(fn: NotificationEventHandler): Unsubscribe;
  /** Shows it now; answers its id. */
  display(notification: AppNotification): Promise<string>;
  cancel(id: string): Promise<void>;
  /** Takes away all that show or are still to come, and forgets the tap that started the app. */
  cancelAll(): Promise<void>;
  /** Shows it later, `at` in milliseconds since the epoch; answers its id. */
  schedule(notification: AppNotification, at: number): Promise<string>;
  setBadge(count: number): Promise<void>;
  getSettings(): Promise<{ authorized: boolean }>;
  requestPermission(): Promise<{ authorized: boolean }>;
  /** The notification whose tap started the app; answered once. */
  getInitialNotification(): Promise<NotificationEvent['detail'] | null>;
}

const delivery = createDelivery<NotificationEvent>(isInForeground);
let listening = false;
let launchedBy: NotificationResponse | null = null;

/** A press on a notification or one of its buttons, by whichever road it comes. */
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
    // What the app shows itself is shown in front too; a push message reaches the app, which decides.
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

/** Now, or at a time in milliseconds since the epoch. */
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
        // Every other button leads to a page.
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
        // Without this option iOS doesn't report that a notification was cleared.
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
    // "MARK AS READ" and clearing a notification also start an iPhone's app, without showing it.
    return type === 'dismissed' || detail.pressAction?.id === 'read' ? null : detail;
  },
};
