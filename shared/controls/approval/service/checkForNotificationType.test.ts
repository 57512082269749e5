/*
 * Sends push messages through `checkForNotificationType` on chosen platforms and in chosen app
 * states, then checks who took over the purchase. The two spies record calls to the native
 * services, and `takeApprovalRequest` shows whether a purchase reached the queue of the approval
 * sheet. Reading empties that queue, so a test can take a purchase only once. The queue and the
 * sent times of the stores are module state that outlasts a single test.
 */
import { acsModule } from '../../../../platform/acsModule';
import { os } from '../../../../platform/os';
import { swipeSdk } from '../../../../platform/swipeSdk';
import { approvalMessage } from '../../../../sandbox/records/purchase';
import { phone, signInAs } from '../../../../sandbox/testing';
import { takeApprovalRequest } from './approvalRequests';
import { checkForNotificationType } from './checkForNotificationType';
import { readTransaction } from './Transaction';

const states = {
  'in the foreground': 'active',
  'in the background': 'background',
  closed: 'killed',
  inactive: 'inactive',
} as const;
const native = jest.spyOn(acsModule, 'startService');
const sdk = jest.spyOn(swipeSdk, 'startService');
beforeEach(() => {
  // This forgets the recorded calls but keeps mocked results, so a test that depends on the answer
  // of `native` sets it itself.
  jest.clearAllMocks();
  // Discards a purchase that the previous test left in the queue, which could otherwise be
  // mistaken for one from the next test.
  takeApprovalRequest();
});

test.each([
  ['android', 'in the foreground', 'the approval sheet'],
  ['android', 'in the background', 'the native module'],
  ['android', 'closed', 'the native module'],
  ['android', 'inactive', 'the caller'],
  ['ios', 'in the foreground', 'the approval sheet'],
  ['ios', 'inactive', 'the approval sheet'],
  ['ios', 'in the background', 'the approval sheet'],
  ['ios', 'closed', 'the approval sheet'],
] as const)(
  'on %s with the app %s, the push message about a purchase is handled by %s',
  async (name, where, who) => {
    os.name = name;
    phone.appState = states[where];
    // With true, `takeApproval` returns before it reads the purchase, so the queue stays empty in
    // the native cases.
    native.mockResolvedValue(true);
    expect(await checkForNotificationType(approvalMessage())).toBe(who !== 'the caller');
    expect(takeApprovalRequest() !== undefined).toBe(who === 'the approval sheet');
    expect(native.mock.calls.map(([message]) => message)).toEqual(
      who === 'the native module' ? [{ data: { ...approvalMessage().data, deviceDetails: '{}' } }] : [],
    );
  },
);

test('if the phone can’t show the native approval screen, a notification asks the customer to approve the purchase', async () => {
  phone.appState = 'background';
  // With false, `takeApproval` goes on to queue the purchase and also shows the notification.
  native.mockResolvedValue(false);
  expect(await checkForNotificationType(approvalMessage())).toBe(true);
  expect(phone.shownNotifications).toMatchObject([{ body: '₹ 1,234.50 at Blue Lantern Books' }]);
  expect(takeApprovalRequest()?.transaction?.acsTransactionId).toBe('acs-1');
});

// In the first row, 1000 is below the 2000 stored for the same store, so the late message is
// dropped but still counts as handled. The stored 2000 remains for the later rows, where the first
// message passes because 2000 isn't below 2000.
test.each([
  ['first', 'the same store sent the last message earlier', 'Saree House', 1000],
  ['last', 'the store sent both messages at the same time', 'Saree House', 2000],
  ['last', 'another store sent the last message earlier', 'Gadget World', 1000],
  ['last', 'the time of the last message is unknown', 'Saree House', undefined],
])(
  'after two push messages, the sheet shows the purchase of the %s message if %s',
  async (expected, _, merchantName, sentTime) => {
    const receive = (acsTransactionId: string, store: string, time?: number) =>
      checkForNotificationType({
        ...approvalMessage({ acsTransactionId, merchantName: store }),
        sentTime: time,
      });
    phone.appState = 'active';
    await receive('first', 'Saree House', 2000);
    expect(await receive('last', merchantName, sentTime)).toBe(true);
    expect(takeApprovalRequest()?.transaction?.acsTransactionId).toBe(expected);
  },
);

test('on Android, push messages from the card processor are passed to the processor’s SDK', async () => {
  await signInAs('asha');
  // `payloads` inside the JSON sends the message to the SDK, while `messageId` and `body` are read
  // from outside the JSON.
  const message = { messageId: 'm-1', data: { data: '{"pushID":"p-1","payloads":[1]}', body: 'Pay' } };
  expect(await checkForNotificationType(message, true)).toBe(true);
  expect(sdk).toHaveBeenCalledWith(
    expect.objectContaining({
      to: 'm-1',
      priority: 'high',
      data: expect.objectContaining({ pushID: 'p-1' }),
    }),
    expect.any(String),
    expect.any(String),
    false,
  );
  os.name = 'ios';
  expect(await checkForNotificationType(message, true)).toBe(false);
  expect(sdk).toHaveBeenCalledTimes(1);
});

test.each([
  ['a different notification type', { notificationType: 'purchase' }],
  ['no purchase data', { notificationType: 'swipe2pay' }],
  ['invalid JSON', { notificationType: 'swipe2pay', transactionData: 'oops' }],
  ['a purchase without an id', { notificationType: 'swipe2pay', transactionData: '{"amount":5}' }],
])('a push message with %s isn’t handled as a purchase to approve', async (_, data) => {
  expect(await checkForNotificationType({ data })).toBe(false);
  // Invalid JSON or a missing id throws before `open` is emitted, so nothing is queued.
  expect(takeApprovalRequest()).toBeUndefined();
});

test('if some details of a purchase are invalid, the sheet to approve the purchase receives only the valid details', () => {
  const plan = { tenure: 3, instalmentAmount: '420.1' };
  const read = (details: object) => readTransaction({ acsTransactionId: 'acs-1', ...details });
  expect(
    read({ merchantName: { a: 1 }, currency: null, amount: 'x', emiDetails: '{"instlDetails":"x"}' }),
  ).toEqual({
    acsTransactionId: 'acs-1',
    emiDetails: null,
  });
  // The plan `{}` is left out because it has no positive tenure, and the amount '420.1' becomes a
  // number.
  expect(
    read({ emiDetails: { instlDetails: [null, {}, plan], importantTerms: 'x' } }).emiDetails,
  ).toMatchObject({
    instlDetails: [{ tenure: 3, instalmentAmount: 420.1, charges: [] }],
    importantTerms: [],
  });
});

test('a purchase can be approved only until the approval request expires', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  await checkForNotificationType(approvalMessage({ authExpiryInSeconds: '60' }));
  now.mockReturnValue(59_000);
  expect(takeApprovalRequest()).toBeDefined();
  // This second request starts at 59,000 and lasts 60 seconds, so it ends at 119,000 and is over
  // at 120,000.
  await checkForNotificationType(approvalMessage({ authExpiryInSeconds: '60' }));
  now.mockReturnValue(120_000);
  expect(takeApprovalRequest()).toBeUndefined();
  // Clearing mocks before each test wouldn't bring back the real clock.
  now.mockRestore();
});
