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
  data?: Record<string, string>;
  notification?: { title?: string; body?: string };
}

export type PushHandler = (message: PushMessage) => Promise<void> | void;

export interface Push {
  /** Install both handlers while the entry file runs: a message can start the process without any screen. */
  onBackgroundMessage(fn: PushHandler): void;
  onMessage(fn: PushHandler): Unsubscribe;
  onTokenRefresh(fn: (token: string) => void): Unsubscribe;
  /**
   * Rejects where the phone refuses, has no push service or no network. On iOS a call that still waits also rejects when
   * a newer call begins, with the code "E_PROMISE_REPLACED".
   */
  getToken(): Promise<string>;
  /** -1 not asked yet, 0 no, 1 yes. */
  hasPermission(): Promise<-1 | 0 | 1>;
  requestPermission(wanted: { alert?: boolean; badge?: boolean; sound?: boolean }): Promise<-1 | 0 | 1>;
  /** Names this installation of the app. */
  getInstallationId(): Promise<string | null>;
}

const TASK = 'push-message';

/** A native module of `expo-notifications`. */
interface TokenModule {
  getDevicePushTokenAsync(): Promise<string>;
}

const answerOf = ({ granted, status }: NotificationPermissionsStatus) =>
  granted ? 1 : status === 'undetermined' ? -1 : 0;

// The system reports one message up to twice: to this listener while the app runs, and to the task.
const delivery = createDelivery<PushMessage>(isInForeground);

export const push: Push = {
  onBackgroundMessage(fn) {
    delivery.background = fn;
    defineTask<NotificationTaskPayload>(TASK, async ({ data }) => {
      // Android also runs the task for a pressed button while the app is behind or not running.
      if ('actionIdentifier' in data) return deliverResponse(data);
      const message = messageOfTask(data);
      return delivery.deliver(message.messageId, message);
    });
    isTaskRegisteredAsync(TASK)
      .then((registered) => registered || notificationsLibrary().registerTaskAsync(TASK))
      .catch(() => {}); // A phone without a push service; getToken reports it.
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
  // The library's own function would repeat its first failure until the app is restarted.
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
