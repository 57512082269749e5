/*
 * Tests what becomes of a push message: which notification the phone shows, and which data the app
 * stores or refetches. Each test passes a message to `onMessageReceived` through `receive` and
 * then inspects the simulated phone, the recorded requests or the shared data. The field `notifee`
 * carries the notification as JSON text, and `notification` can carry a second title and body.
 * Many cases send broken data on purpose, since a message comes from outside the app.
 */
import { waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { os } from '../../platform/os';
import type { PushMessage } from '../../platform/push';
import { phone, requests, signInAs } from '../../sandbox/testing';
import { lastBill } from '../../shared/cardBill/lastBill';
import { SELECTED_TRANSACTION_DATA } from '../../shared/notifications/SELECTED_TRANSACTION_DATA';
import { onMessageReceived } from './onMessageReceived';

type Loose = Record<string, unknown>;

const texts = { title: 'Card used', body: 'At Blue Lantern Cafe' };
/**
 * Fields of the record replace the standard texts, so a test names only what differs.
 */
const notifee = (record: Loose = {}) => JSON.stringify({ ...texts, ...record });
const buttons = (...titles: unknown[]) =>
  titles.map((title, index) => ({ title, pressAction: { id: `button${index}` } }));

/** Simulates a push message. The parameters are untyped, so that the tests can send invalid data. */
async function receive(data: unknown, notification?: unknown, inBackground = false) {
  await onMessageReceived({ data, notification } as PushMessage, inBackground);
  // This is the oldest notification on the phone. A test that calls `receive` twice gets the first
  // notification again, unless it resets the phone in between.
  return phone.shownNotifications[0];
}

// Each row has a name, the fields added to the notification and the part of the result to compare.
// The limit for a long text lies between 45 and 46 characters: only the longer one gets the
// expandable style. Three buttons are cut at the first one without a title, so A, null, C leaves
// only A. Two buttons both stay, even if the second has no title.
test.each<[string, Loose, Loose]>([
  ['a short text', {}, { ...texts, android: { channelId: 'default', style: undefined } }],
  [
    'a long text',
    { body: 'x'.repeat(46) },
    { android: { style: { type: 'BIGTEXT', text: 'x'.repeat(46) } } },
  ],
  ['a text of one line', { body: 'x'.repeat(45) }, { android: { style: undefined } }],
  [
    'its own channel',
    { android: { channelId: 'transactional' } },
    { android: { channelId: 'transactional' } },
  ],
  [
    'three buttons, two titles',
    { android: { actions: buttons('A', 'B', '') } },
    { android: { actions: buttons('A', 'B') } },
  ],
  [
    'three buttons, the middle one empty',
    { android: { actions: buttons('A', null, 'C') } },
    { android: { actions: buttons('A') } },
  ],
  [
    'two buttons, one title',
    { android: { actions: buttons('A', '') } },
    { android: { actions: buttons('A', '') } },
  ],
  [
    'invalid fields',
    { id: 7, android: { channelId: 5, actions: [1, { title: 'A' }], largeIcon: '' } },
    { ...texts, android: { channelId: 'default', actions: [], largeIcon: undefined } },
  ],
  ['an invalid field for Android', { android: 'x', data: [1] }, texts],
])(
  'Android shows a push message as a notification with the right text and buttons (push message with %s)',
  async (_, record, shown) => {
    // `toMatchObject` ignores extra fields but compares the full length of lists, so a surplus
    // button would fail the test.
    expect(await receive({ notifee: notifee(record) })).toMatchObject(shown);
  },
);

test('if a push message about the credit card bill arrives while the app is open, the app refetches the bill', async () => {
  await signInAs('asha');
  // Loads the bill once, so the count of requests starts at 1.
  await lastBill.ensureData();
  // In the background, the bill is only marked as outdated. The count stays at 1 until something
  // needs the bill.
  await receive({ notifee: notifee() }, undefined, true);
  expect(lastBill.needsFetch()).toBe(true);
  expect(requests('customerBillLastStatus')).toHaveLength(1);
  // While the app is open, the customer may be looking at the bill, so the bill is refetched.
  await receive({ notifee: notifee(), notificationType: 'bill' });
  await waitFor(() => expect(requests('customerBillLastStatus')).toHaveLength(2));
});

test('if a push message makes all customers’ phones refetch the card bill, each phone waits a random time to spread the requests', async () => {
  await signInAs('asha');
  await lastBill.ensureData();
  // A value close to 1 makes the random wait nearly as long as it can be, so the check after 50
  // milliseconds still finds only the first request.
  jest.spyOn(Math, 'random').mockReturnValue(0.99);
  await receive({ notifee: notifee() });
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(requests('customerBillLastStatus')).toHaveLength(1);
  // `waitFor` gives up after one second by default, so the longest wait has to end within that
  // time.
  await waitFor(() => expect(requests('customerBillLastStatus')).toHaveLength(2));
});

test('a notification about a purchase has its own notification channel and sound', async () => {
  const data = { notifee: notifee({ ios: { attachments: [{ url: '' }] } }), notificationType: 'purchase' };
  expect((await receive(data)).android).toMatchObject({
    channelId: 'transactional-approved',
    sound: 'metal',
  });
  // Without the reset, the next call would return the Android notification again.
  phone.reset();
  os.name = 'ios';
  expect((await receive(data)).ios).toMatchObject({
    categoryId: 'purchase',
    critical: true,
    sound: 'metal.wav',
    attachments: undefined,
  });
});

test('the data of a notification is stored as strings, so that long ids lose no digits', async () => {
  // The id has 21 digits, more than a JavaScript number can hold exactly. If it were parsed as a
  // number, its last digits would change, and "0042" would lose its zeros.
  const data = {
    transactionId: '412300000001234567890',
    currency: 'INR',
    redirectParam: '{"id":1}',
    notificationType: 'VELOCITY_DECLINE',
    rrn: '0042',
  };
  const shown = await receive({ ...data, notifee: notifee({ data: { own: 'kept' } }), extra: 'dropped' });
  // `toEqual` compares the complete data: the notification's own field is kept, but neither
  // `extra` nor `notifee` may appear with a value.
  expect(shown.data).toEqual({ ...data, own: 'kept' });
  expect(SELECTED_TRANSACTION_DATA).toMatchObject({
    transactionId: '412300000001234567890',
    data: { rrn: '0042' },
  });
  // Here `currency` contains JSON text. Its content becomes the stored data, so the number 7 is
  // expected and not the 0042 of the message itself.
  await receive({ ...data, notifee: notifee(), currency: '{"rrn":"7"}' });
  expect(SELECTED_TRANSACTION_DATA.data).toEqual({ rrn: '7' });
});

test('a notification about a declined purchase shows the text from the push message’s field `notification`', async () => {
  const own = { title: 'Declined', body: 'Payments abroad are off' };
  const data = { notificationType: 'INTER_ECOM_DISABLED', notifee: notifee() };
  // Both texts are present in this message, and the ones in `notification` win over those in
  // `notifee`.
  expect(await receive(data, own)).toMatchObject({ ...own, android: { channelId: 'transactional' } });
});

// The last value of a row is the expected notification; undefined means that none may appear. In
// these rows, the text in `notification` helps only if `notifee` is a string that can't be parsed.
// If `notifee` is missing or is an object, nothing is shown, although a valid text stands beside
// it.
test.each<[string, unknown, unknown, unknown]>([
  ['invalid JSON and a valid text', { notifee: '{"title":' }, texts, texts],
  ['only invalid JSON', { notifee: '{"title":' }, undefined, undefined],
  ['a list instead of an object', { notifee: '[1]' }, undefined, undefined],
  ['numbers instead of texts', { notifee: '{"title":1,"body":2}' }, { title: 3 }, undefined],
  ['fields that aren’t texts', { notifee: {}, notificationType: 4 }, texts, undefined],
  ['nothing to show', { notificationType: 'purchase' }, texts, undefined],
  ['no data', undefined, texts, undefined],
  ['data that isn’t an object', 'x', texts, undefined],
])(
  'an invalid push message doesn’t crash the app (push message with %s)',
  async (_, data, notification, shown) => {
    // A rejected promise would fail the test here, so each row also proves that the error stays
    // inside `onMessageReceived`.
    const notificationShown = await receive(data, notification);
    if (shown) expect(notificationShown).toMatchObject(shown as object);
    else expect(notificationShown).toBeUndefined();
  },
);

test('if a push message can’t be shown, the reason is logged', async () => {
  // The text "INR" isn't valid JSON and there is no second text to fall back on.
  await receive({ notifee: 'INR' });
  expect(phone.reports).toContainEqual(
    expect.objectContaining({
      name: 'Error',
      params: {
        pageName: 'NotificationHelper',
        methodName: 'onMessageReceived',
        error: 'Error: The push message contains no text',
      },
    }),
  );
});

test('while the app is open, a request to approve a purchase is shown in a sheet and not as a notification', async () => {
  const transactionData = JSON.stringify({ acsTransactionId: 'a1', amount: 20 });
  // The message has a valid title and body, so the empty list below isn't caused by missing texts.
  await receive({ notificationType: 'swipe2pay', notifee: notifee(), transactionData });
  expect(phone.shownNotifications).toEqual([]);
});

test('on iPhones, the app doesn’t show push messages that arrive in the background, because the system shows them', async () => {
  os.name = 'ios';
  await receive({ notifee: notifee(), redirectionType: 'SCREEN' }, undefined, true);
  expect(phone.shownNotifications).toEqual([]);
  // The message is kept in the form of a press event, with its texts and data already read from
  // the JSON.
  expect(GLOBAL_DATA.pendingNotification).toMatchObject({
    type: 'press',
    detail: { notification: { ...texts, data: { redirectionType: 'SCREEN' } } },
  });
});
