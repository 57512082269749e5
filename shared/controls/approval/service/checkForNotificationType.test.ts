import { acsModule } from '../../../../platform/acsModule';
import { os } from '../../../../platform/os';
import { swipeSdk } from '../../../../platform/swipeSdk';
import { approvalMessage } from '../../../../sandbox/records/purchase';
import { phone, signInAs } from '../../../../sandbox/testing';
import { takeApprovalRequest } from './approvalRequests';
import { checkForNotificationType } from './checkForNotificationType';
import { readTransaction } from './Transaction';

const states = { front: 'active', behind: 'background', stopped: 'killed', between: 'inactive' } as const;
const native = jest.spyOn(acsModule, 'startService');
const sdk = jest.spyOn(swipeSdk, 'startService');
beforeEach(() => {
  jest.clearAllMocks();
  takeApprovalRequest();
});

test.each([
  ['android', 'front', 'sheet'],
  ['android', 'behind', 'native'],
  ['android', 'stopped', 'native'],
  ['android', 'between', 'nobody'],
  ['ios', 'front', 'sheet'],
  ['ios', 'between', 'sheet'],
  ['ios', 'behind', 'sheet'],
  ['ios', 'stopped', 'sheet'],
] as const)('on %s with the app %s, a purchase is handled by: %s', async (name, where, who) => {
  os.name = name;
  phone.appState = states[where];
  native.mockResolvedValue(true);
  expect(await checkForNotificationType(approvalMessage())).toBe(who !== 'nobody');
  expect(takeApprovalRequest() !== undefined).toBe(who === 'sheet');
  expect(native.mock.calls.map(([message]) => message)).toEqual(
    who === 'native' ? [{ data: { ...approvalMessage().data, deviceDetails: '{}' } }] : [],
  );
});

test('a notification leads to the app’s approval sheet if the phone has no native approval screen', async () => {
  phone.appState = 'background';
  native.mockResolvedValue(false);
  expect(await checkForNotificationType(approvalMessage())).toBe(true);
  expect(phone.shownNotifications).toMatchObject([{ body: '₹ 1,234.50 at Blue Lantern Books' }]);
  expect(takeApprovalRequest()?.transaction?.acsTransactionId).toBe('acs-1');
});

test('the card processor’s own message goes to its SDK, on Android only', async () => {
  await signInAs('asha');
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
])('a message with %s is left to the caller', async (_, data) => {
  expect(await checkForNotificationType({ data })).toBe(false);
  expect(takeApprovalRequest()).toBeUndefined();
});

test('a malformed purchase keeps only the fields that the sheet can show', () => {
  const plan = { tenure: 3, instalmentAmount: '420.1' };
  const read = (details: object) => readTransaction({ acsTransactionId: 'acs-1', ...details });
  expect(
    read({ merchantName: { a: 1 }, currency: null, amount: 'x', emiDetails: '{"instlDetails":"x"}' }),
  ).toEqual({
    acsTransactionId: 'acs-1',
    emiDetails: null,
  });
  expect(
    read({ emiDetails: { instlDetails: [null, {}, plan], importantTerms: 'x' } }).emiDetails,
  ).toMatchObject({
    instlDetails: [{ tenure: 3, instalmentAmount: 420.1, charges: [] }],
    importantTerms: [],
  });
});

test('a request that couldn’t be shown waits until the purchase expires', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  await checkForNotificationType(approvalMessage({ authExpiryInSeconds: '60' }));
  now.mockReturnValue(59_000);
  expect(takeApprovalRequest()).toBeDefined();
  await checkForNotificationType(approvalMessage({ authExpiryInSeconds: '60' }));
  now.mockReturnValue(120_000);
  expect(takeApprovalRequest()).toBeUndefined();
  now.mockRestore();
});
