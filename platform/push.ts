import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import type { NotificationPermissionsStatus, NotificationTaskPayload } from 'expo-notifications';
import { defineTask, isTaskRegisteredAsync } from 'expo-task-manager';
import { Platform } from 'react-native';
import { createDelivery } from './createDelivery';
import { isInForeground } from './isInForeground';
import { deliverResponse } from './notifications';
import { notificationsLibrary } from './notificationsLibrary';
import { requireNativeModule } from './optionalNativeModule';
import { messageOfNotification, messageOfTask } from './pushMessages';
import type { Unsubscribe } from './Unsubscribe';

export interface PushMessage {
  messageId?: string;
  /** Time in seconds for which the message is valid. Undefined on iOS. */
  ttl?: number;
  /** Time at which the message was sent, in milliseconds. Undefined on iOS. */
  sentTime?: number;
  data?: Record<string, string>;
  notification?: { title?: string; body?: string };
}

export type PushHandler = (message: PushMessage) => Promise<void> | void;

export interface Push {
  /**
   * Call `onBackgroundMessage` and `onMessage` while the entry file runs, because a push message can start the app
   * without opening a page.
   */
  onBackgroundMessage(fn: PushHandler): void;
  onMessage(fn: PushHandler): Unsubscribe;
  onTokenRefresh(fn: (token: string) => void): Unsubscribe;
  /**
   * Returns the push token. Rejects if the phone has no push service, has no network or refuses the request. On iOS, a
   * pending call also rejects when a newer call starts, with the code "E_PROMISE_REPLACED".
   */
  getToken(): Promise<string>;
  /** Returns 1 if notifications are allowed, 0 if they are refused, and -1 if the customer hasn't been asked yet. */
  hasPermission(): Promise<-1 | 0 | 1>;
  requestPermission(wanted: { alert?: boolean; badge?: boolean; sound?: boolean }): Promise<-1 | 0 | 1>;
  getInstallationId(): Promise<string | null>;
}

const TASK = 'push-message';

/** Native module of `expo-notifications` that fetches the push token. */
interface TokenModule {
  getDevicePushTokenAsync(): Promise<string>;
}

const answerOf = ({ granted, status }: NotificationPermissionsStatus) =>
  granted ? 1 : status === 'undetermined' ? -1 : 0;

// Removes duplicates, because the system can report a push message twice while the app runs: to the listener and to the
// background task.
const delivery = createDelivery<PushMessage>(isInForeground);

export const push: Push = {
  onBackgroundMessage(fn) {
    delivery.background = fn;
    defineTask<NotificationTaskPayload>(TASK, async ({ data }) => {
      // Android runs this task for push messages, and also when the customer presses a notification's button while the
      // app is in the background or closed.
      if ('actionIdentifier' in data) return deliverResponse(data);
      const message = messageOfTask(data);
      return delivery.deliver(message.messageId, message);
    });
    isTaskRegisteredAsync(TASK)
      .then((registered) => registered || notificationsLibrary().registerTaskAsync(TASK))
      .catch(() => {}); // Ignores the error on phones without a push service, because `getToken` reports it.
  },
  onMessage(fn) {
    delivery.front = fn;
    const subscription = notificationsLibrary().addNotificationReceivedListener((notification) => {
      const message = messageOfNotification(notification);
      if (message) delivery.deliver(message.messageId, message);
    });
    return () => {
      subscription.remove();
      delivery.front = undefined;
    };
  },
  onTokenRefresh(fn) {
    const subscription = notificationsLibrary().addPushTokenListener(({ data }) => fn(String(data)));
    return () => subscription.remove();
  },
  // Calls the native module directly, because the library's own function repeats its first error until the app
  // restarts.
  getToken: async () => requireNativeModule<TokenModule>('ExpoPushTokenManager').getDevicePushTokenAsync(),
  hasPermission: async () => answerOf(await notificationsLibrary().getPermissionsAsync()),
  requestPermission: async ({ alert = true, badge = true, sound = true }) =>
    answerOf(
      await notificationsLibrary().requestPermissionsAsync({
        ios: { allowAlert: alert, allowBadge: badge, allowSound: sound },
      }),
    ),
  getInstallationId: async () => (Platform.OS === 'ios' ? getIosIdForVendorAsync() : getAndroidId()),
};
