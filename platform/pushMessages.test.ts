/*
 * Checks the conversions between the library's notifications and the app's own forms. The first
 * tests feed hand-built payloads to `messageOfTask` and `messageOfNotification`. The later ones
 * exercise `contentOf` and `eventOf`, partly as a round trip from a record to a notification and
 * back.
 */
import type { Notification, NotificationTaskPayload } from 'expo-notifications';
import { Platform } from 'react-native';
import { contentOf, eventOf } from './notificationRecords';
import { messageOfNotification, messageOfTask } from './pushMessages';

// This cast is safe, because the app reads only these fields of the library's notifications.
const notificationOf = (request: object) => ({ date: 1, request }) as unknown as Notification;
type Message = Parameters<typeof messageOfTask>[0];

const data = { notificationType: 'purchase', notifee: '{"title":"Paid"}' };
const shown = { title: 'Paid', body: '₹ 250 at Blue Lantern Cafe' };

// A row holds the system, the times expected there, the payload of the background task and the
// request that the running app receives. Both inputs describe the same message m1, so one expected
// value serves both functions.
test.each([
  [
    'Android',
    { ttl: 180, sentTime: 1_767_000_000_000 },
    {
      messageId: 'm1',
      ttl: 180,
      sentTime: 1_767_000_000_000,
      data: { ...data, dataString: null },
      notification: { ...shown, channelId: null },
    },
    {
      identifier: 'tag',
      content: {},
      trigger: {
        type: 'push',
        remoteMessage: {
          messageId: 'm1',
          ttl: 180,
          sentTime: 1_767_000_000_000,
          data,
          notification: shown,
        },
      },
    },
  ],
  [
    'iOS',
    {},
    { data: { ...data, 'gcm.message_id': 'm1' }, notification: null, aps: { alert: shown } },
    {
      identifier: 'request',
      content: shown,
      trigger: { type: 'push', payload: { ...data, 'gcm.message_id': 'm1', aps: { alert: shown } } },
    },
  ],
])(
  'on %s, a push message has the same content in the background task and in the open app',
  (_, times, payload, request) => {
    // `data` is matched loosely, because on iOS the result also keeps `gcm.message_id`. `toEqual`
    // treats undefined fields as absent, so the empty times of iOS fit a message whose `ttl` and
    // `sentTime` are undefined.
    const expected = { messageId: 'm1', ...times, data: expect.objectContaining(data), notification: shown };
    expect(messageOfTask(payload as NotificationTaskPayload as Message)).toEqual(expected);
    expect(messageOfNotification(notificationOf(request))).toEqual(expected);
  },
);

test('`messageOfNotification` returns no push message for a notification that the app itself has created', () => {
  expect(messageOfNotification(notificationOf({ content: {}, trigger: null }))).toBeUndefined();
});

test.each([
  [true, 'timeSensitive'],
  [false, undefined],
])(
  'an iPhone in a Focus mode shows a notification only if `critical` is true (`critical`: %s)',
  (critical, interruptionLevel) => {
    jest.replaceProperty(Platform, 'OS', 'ios');
    expect(contentOf({ title: 'Declined', ios: { critical } })).toMatchObject({ interruptionLevel });
  },
);

test('when the customer taps a button of a notification, `eventOf` returns the notification and the button', () => {
  const read = { title: 'MARK AS READ', pressAction: { id: 'read', mainComponent: '{"id":"Rewards"}' } };
  const record = { id: 'n1', title: 'Paid', data: { rrn: 12 }, android: { actions: [read] } };
  const notification = notificationOf({ identifier: 'n1', content: contentOf(record), trigger: null });
  // The response names only the id `read`, yet the event must contain the whole press action with
  // its `mainComponent`, so `eventOf` has to look the button up among the record's actions.
  expect(eventOf({ notification, actionIdentifier: 'read' })).toEqual({
    type: 'action',
    detail: { notification: record, pressAction: read.pressAction },
  });
  // Rebuilds the form in which the data arrives as JSON text in `dataString` instead of an object
  // in `data`. The same record must come out, with `rrn` still the number 12 and not a text.
  const { data, ...content } = notification.request.content;
  const asTheTaskHasIt = { ...content, dataString: JSON.stringify(data) };
  expect(
    eventOf({
      notification: notificationOf({ identifier: 'n1', content: asTheTaskHasIt }),
      actionIdentifier: 'read',
    }).detail.notification,
  ).toEqual(record);
  const press = eventOf({ notification, actionIdentifier: 'expo.modules.notifications.actions.DEFAULT' });
  expect(press.type).toBe('press');
  const dismissal = 'com.apple.UNNotificationDismissActionIdentifier';
  expect(eventOf({ notification, actionIdentifier: dismissal }).type).toBe('dismissed');
});

test('on an iPhone, the event of a tapped push message contains the message’s data', () => {
  const target = { redirectionType: 'SCREEN', redirectionValue: 'Rewards' };
  // `content.data` is null here, so the redirection fields can come only from `trigger.payload`.
  const notification = notificationOf({
    identifier: 'request',
    content: { ...shown, data: null },
    trigger: { type: 'push', payload: { ...target, aps: { alert: shown } } },
  });
  const event = eventOf({ notification, actionIdentifier: 'expo.modules.notifications.actions.DEFAULT' });
  expect(event.type).toBe('press');
  // `toEqual` rejects additional fields, so this also proves that `aps` is left out of the data.
  expect(event.detail.notification).toEqual({ id: 'request', ...shown, data: target });
});
