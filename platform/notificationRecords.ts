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

/** As the library names a tap on the body. Written here so that tests need not load the library. */
const BODY_PRESS = 'expo.modules.notifications.actions.DEFAULT';

/** Identifier of iOS for a notification that the customer has cleared without opening it. */
const DISMISSAL = 'com.apple.UNNotificationDismissActionIdentifier';

/** The system keeps only a title, a body and data. The whole record travels in the data, for later events. */
export function contentOf(notification: AppNotification): NotificationContentInput {
  const { title, body, android, ios } = notification;
  const shared = { title, data: { notification: JSON.stringify(notification) } };
  if (Platform.OS === 'ios') {
    return {
      ...shared,
      body,
      categoryIdentifier: ios?.categoryId,
      sound: ios?.sound ?? 'default',
      // Also appears while a Focus silences other notifications.
      interruptionLevel: ios?.critical ? 'timeSensitive' : undefined,
      attachments: ios?.attachments?.map(({ url, thumbnailHidden }) => ({
        identifier: url,
        url,
        type: null,
        thumbnailHidden,
      })),
    } as NotificationContentInput; // The library's type lacks `attachments`, its iOS side reads them.
  }
  return {
    ...shared,
    body: android?.style?.text ?? body,
    color: android?.color,
    categoryIdentifier: android?.actions?.length
      ? // The library wants neither "-" nor ":" in it.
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

/** Listeners get the data as a record, Android's background task as the system keeps it: as JSON text. */
const dataOf = (content: Content) => content.data ?? parse(content.dataString);

/** The record of a notification that the app showed itself, else undefined. */
export const recordOf = (content: Content): AppNotification | undefined =>
  parse(dataOf(content)?.notification);

/**
 * On Android the library takes every start of the app that looks like a tapped push for one, and any app can start
 * another. A message that the phone has received brings itself along, on iOS as its payload.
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
    // On iOS the library leaves out the data of a push message, so it is read from the message itself.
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
