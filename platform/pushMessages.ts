/*
 * Turns the two forms in which a push message arrives, the payload of the background task and the
 * notification in the running app, into one `PushMessage`. Both paths first find the id, the data
 * and the visible text where the system puts them, then pass them to `messageOf`, which drops
 * values of the wrong type.
 */
import type { Notification, NotificationResponse, NotificationTaskPayload } from 'expo-notifications';
import type { PushMessage } from './push';

type Loose = Record<string, unknown>;

const isRecord = (value: unknown): value is Loose =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
/**
 * Empty text counts as missing, so a title and a body that are both '' give no `notification`.
 */
const textOf = (value: unknown) => (typeof value === 'string' && value !== '' ? value : undefined);
const numberOf = (value: unknown) => (typeof value === 'number' ? value : undefined);

/** Returns the data of a push message with all values as texts. Objects become JSON text. */
function textsOf(data: unknown): Record<string, string> {
  const texts: Record<string, string> = {};
  for (const [key, value] of Object.entries(isRecord(data) ? data : {})) {
    // `aps` is the system's own part of an iOS payload, and its alert is read separately. For
    // example, { rrn: 12, note: null, aps: {} } becomes { rrn: '12' }.
    if (value === null || value === undefined || key === 'dataString' || key === 'aps') continue;
    texts[key] = typeof value === 'string' ? value : JSON.stringify(value);
  }
  return texts;
}

function messageOf(
  id: unknown,
  data: unknown,
  shown: unknown,
  androidOnly: { ttl?: unknown; sentTime?: unknown } = {},
): PushMessage {
  const { title, body } = isRecord(shown) ? shown : {};
  return {
    messageId: textOf(id),
    ttl: numberOf(androidOnly.ttl),
    sentTime: numberOf(androidOnly.sentTime),
    data: textsOf(data),
    notification: textOf(title) || textOf(body) ? { title: textOf(title), body: textOf(body) } : undefined,
  };
}

/** Returns the message id, which iOS stores among the message's own fields. */
const iosIdOf = (fields: unknown) =>
  isRecord(fields) ? (fields['gcm.message_id'] ?? fields.messageId) : undefined;

export function messageOfTask(payload: Exclude<NotificationTaskPayload, NotificationResponse>): PushMessage {
  const raw: Loose = payload;
  const alert = isRecord(payload.aps) ? payload.aps.alert : undefined;
  // Android puts the id beside `data`, iOS inside it.
  const id = raw.messageId ?? iosIdOf(payload.data);
  // On iOS `notification` is null, so the visible text comes from the alert. `raw` supplies `ttl`
  // and `sentTime`, which stay undefined if the payload lacks them.
  return messageOf(id, payload.data, payload.notification ?? alert, raw);
}

/**
 * Converts a notification that arrives while the app runs into a `PushMessage`. Returns undefined for the app's own
 * notifications.
 */
export function messageOfNotification({ request }: Notification): PushMessage | undefined {
  const trigger = request.trigger;
  // The null check has to come first, because `in` throws on null.
  if (!trigger || !('type' in trigger) || trigger.type !== 'push') return undefined;
  if ('remoteMessage' in trigger && trigger.remoteMessage) {
    const { messageId, data, notification } = trigger.remoteMessage;
    return messageOf(messageId, data, notification, trigger.remoteMessage);
  }
  const fields = 'payload' in trigger ? trigger.payload : undefined;
  // Without an id in the payload, the identifier of the request takes its place.
  return messageOf(iosIdOf(fields) ?? request.identifier, fields, request.content);
}
