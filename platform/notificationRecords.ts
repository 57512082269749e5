import type {
  NotificationContent,
  NotificationContentInput,
  NotificationRequest,
  NotificationResponse,
} from 'expo-notifications';
import { Platform } from 'react-native';
import type { AppNotification, NotificationEvent } from './notifications';
import { messageOfNotification } from './pushMessages';

type Content = Pick<NotificationContent, 'data'> & { dataString?: string };

/**
 * Action identifier that the library uses for a tap on the notification itself instead of a button. Copied here so that
 * tests needn't load the library.
 */
const BODY_PRESS = 'expo.modules.notifications.actions.DEFAULT';

/** Action identifier that iOS uses when the customer clears a notification without opening it. */
const DISMISSAL = 'com.apple.UNNotificationDismissActionIdentifier';

/**
 * Converts a notification into the format of `expo-notifications`. `data` contains the whole notification as JSON,
 * because the system returns only the title, the body and `data` when the customer taps the notification.
 */
export function contentOf(notification: AppNotification): NotificationContentInput {
  const { title, body, android, ios } = notification;
  const shared = { title, data: { notification: JSON.stringify(notification) } };
  if (Platform.OS === 'ios') {
    return {
      ...shared,
      body,
      categoryIdentifier: ios?.categoryId,
      sound: ios?.sound ?? 'default',
      // With "timeSensitive", the notification also appears while the iPhone is in a Focus mode, such as Do Not
      // Disturb.
      interruptionLevel: ios?.critical ? 'timeSensitive' : undefined,
      attachments: ios?.attachments?.map(({ url, thumbnailHidden }) => ({
        identifier: url,
        url,
        type: null,
        thumbnailHidden,
      })),
    } as NotificationContentInput; // The library's type has no `attachments`, but its iOS code reads them.
  }
  return {
    ...shared,
    body: android?.style?.text ?? body,
    color: android?.color,
    categoryIdentifier: android?.actions?.length
      ? // The library allows neither "-" nor ":" in a category identifier.
        `buttons ${android.actions.map(({ pressAction }) => pressAction.id).join(' ')}`.replace(/\W/g, '_')
      : undefined,
  };
}

function parse(text: unknown): Record<string, unknown> | undefined {
  try {
    const record = typeof text === 'string' ? JSON.parse(text) : undefined;
    return typeof record === 'object' && record !== null ? record : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Returns the data of a notification. Listeners get the data as an object, but Android's background task gets JSON
 * text.
 */
const dataOf = (content: Content) => content.data ?? parse(content.dataString);

/**
 * Returns the `AppNotification` that `contentOf` has stored in the notification's data. Returns undefined for push
 * messages, because the app hasn't created them.
 */
export const recordOf = (content: Content): AppNotification | undefined =>
  parse(dataOf(content)?.notification);

/**
 * Returns true if another app could have faked this tap. On Android, any app can start this app with data that looks
 * like a tapped push notification. Only real push notifications contain the push message, on iOS in the field
 * `payload`.
 */
function mayBeForged({ trigger }: NotificationRequest): boolean {
  if (!trigger || !('type' in trigger) || trigger.type !== 'push') return false;
  return !('remoteMessage' in trigger && trigger.remoteMessage) && !('payload' in trigger && trigger.payload);
}

export function eventOf({ notification: shown, actionIdentifier }: NotificationResponse): NotificationEvent {
  const { identifier, content } = shown.request;
  if (mayBeForged(shown.request)) {
    const notification = { id: identifier, data: dataOf(content) };
    return { type: 'press', detail: { notification, mayBeForged: true } };
  }
  const record = recordOf(content) ?? {
    title: content.title ?? undefined,
    body: content.body ?? undefined,
    // On iOS, the library leaves out the data of a push message, so the data is read from the message itself.
    data: dataOf(content) ?? messageOfNotification(shown)?.data,
  };
  const notification = { ...record, id: record.id ?? identifier };
  if (actionIdentifier === BODY_PRESS) {
    return { type: 'press', detail: { notification, pressAction: record.android?.pressAction } };
  }
  if (actionIdentifier === DISMISSAL) return { type: 'dismissed', detail: { notification } };
  const button = record.android?.actions?.find(({ pressAction }) => pressAction.id === actionIdentifier);
  return {
    type: 'action',
    detail: { notification, pressAction: button?.pressAction ?? { id: actionIdentifier } },
  };
}
