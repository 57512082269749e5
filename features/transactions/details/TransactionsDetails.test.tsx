/*
 * Drives the transaction details page as a customer would: a test signs in to the sandbox, renders
 * the page, presses buttons and then checks texts, toasts, sent requests and shared balances.
 * Failures come from `mockNextResponse`, which is keyed by request and has to be called before the
 * action that sends that request. The shared `show` mock records toasts and is cleared before each
 * test. The table about senders and recipients is the exception: it calls `namesOf` directly and
 * renders nothing.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { sleep } from '../../../core/helpers/sleep';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { FEATURES_CONFIG_DATA } from '../../../shared/card/FEATURES_CONFIG_DATA';
import { balances } from '../../../shared/cardBill/balances';
import { lastBill } from '../../../shared/cardBill/lastBill';
import { pointsBalance } from '../../../shared/rewards/points/pointsBalance';
import { ChatBotState } from '../../../shared/support/ChatBotState';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { namesOf } from './namesOf';
import TransactionsDetails from './TransactionsDetails';

/**
 * Takes the place of `toast.show`, so the tests can read which messages the customer got and in
 * which order.
 */
const show = jest.fn();
/**
 * Routes that the page can open. The tests recognise a navigation by finding the route's name as
 * text on the screen.
 */
const others = ['ConvertToEmi', 'VynBot', 'RefundSuccess', 'BankAccountVerification'];
/**
 * The tests open the purchases `CAFE` and `BOOKS` as asha, and `REFUND` as sudha. An id goes with
 * its customer, so change both together.
 */
const CAFE = '412300000001';
const BOOKS = '412300000002';
const REFUND = '412300024006';

/**
 * Signs in and renders the page for one transaction. The order matters: the sign-in comes first,
 * and the configuration and both balances are in place before the page renders. Returns the
 * sandbox customer along with the page, so a test can compare the backend's numbers with the
 * app's.
 */
async function openAs(name: string, transactionId: string, params: object = {}) {
  const person = await signInAs(name);
  // The `EMI` key switches the conversion to EMIs on. One test empties this object later to switch
  // it off while the page exists.
  FEATURES_CONFIG_DATA.featuresConfig[0] = { EMI: {} };
  await Promise.all([balances.fetch(), pointsBalance.fetch()]);
  const page = renderScreen(TransactionsDetails, { transactionId, ...params }, others);
  return { person, ...page };
}
/**
 * Changes the points balance in the app only, without a request. Null makes the balance unknown,
 * which is a different case from 0 points.
 */
function setPoints(points: number | null): void {
  if (points === null) pointsBalance.forget();
  else pointsBalance.updateData((known) => ({ ...known, rewardPointsBalance: points }));
}
/**
 * Waits until the button exists, then presses it inside an async `act`, so state updates that
 * follow from resolved promises are applied before the test goes on.
 */
const press = async (name: string | RegExp) => {
  const button = await screen.findByRole('button', { name });
  await act(async () => fireEvent.press(button));
};
const pressRadio = async (name: RegExp) => fireEvent.press(await screen.findByRole('radio', { name }));

// `mockClear` removes the recorded calls. Without it, the tests that compare the whole list of
// toasts would also see those of earlier tests.
beforeEach(() => {
  show.mockClear();
  jest.spyOn(toast, 'show').mockImplementation(show);
});

// Each row has a description, the last two digits of the transaction's id and the texts that must
// appear. A string has to match a whole text, while the regular expression finds the transfer's
// reference inside a longer one.
test.each([
  ['a purchase that can be converted to EMIs', '01', ['Transaction is eligible', 'Settled', 'Kochi, IN']],
  [
    'a pending purchase',
    '02',
    ['Pending', 'You can convert this purchase to EMIs once the payment is complete.'],
  ],
  ['a purchase in a foreign currency', '03', ['FOREX', 'Boston, US']],
  ['a foreign purchase charged in rupees', '04', ['DCC', 'SG']],
  ['a family member’s purchase', '05', ['Tanvi']],
  ['a refund', '06', ['Received', 'Transfer to bank', 'Original Transaction']],
  ['a purchase repaid with points', '08', ['Paid with Points', 'Redeemed']],
  ['a refund transferred to a bank account', '09', ['Refund settled', /SIBN0002400061/]],
])(
  'the transaction details page shows the state and the possible actions of %s',
  async (_, number, texts) => {
    // The row's digits complete the id: "06" gives 412300024006, the same transaction as `REFUND`.
    await openAs('sudha', `4123000240${number}`);
    await press('See details');
    for (const text of texts) await screen.findByText(text);
    // `openAs` gets no `showSupport` here, so the support button has to be absent.
    expect(screen.queryByText('Support')).toBeNull();
  },
);

// Waits for "Reversed" first. Otherwise the check for absent buttons would also pass while the
// page is still loading.
test('a reversed transaction can’t be repaid with points or converted to EMIs', async () => {
  await openAs('sudha', '412300024011');
  await screen.findByText('Reversed');
  expect(screen.queryByText(/Convert to EMI|Repay with Points|will be used/)).toBeNull();
});

test('the EMI plan of a transaction is loaded only if the transaction can be converted to EMIs', async () => {
  const { navigation } = await openAs('sudha', '412300024001');
  await press(/Convert to EMI/);
  await screen.findByText('ConvertToEmi');
  // The feature is switched off while another page is on top. Going back gives the details page
  // focus again, which reloads the transaction, this time without asking for a plan. The request
  // count therefore stays at 1.
  FEATURES_CONFIG_DATA.featuresConfig[0] = {};
  act(() => navigation.goBack());
  await waitFor(() => expect(screen.queryByText(/Convert to EMI/)).toBeNull());
  expect(requests('getEmiTxnIdPlanDetails')).toHaveLength(1);
});

// The support button depends on `showSupport`, so the test passes it as a page parameter.
test('opening the support chat from a transaction passes the transaction’s id to the chat', async () => {
  await openAs('asha', CAFE, { showSupport: true });
  await press('Support');
  expect(ChatBotState).toMatchObject({ calledFrom: 'transaction', chatBotTransactionId: CAFE });
});

// The numbers belong together: the outstanding balance falls from 12500.5 to 12250, so the
// purchase cost 250.5. It takes 2,505 points, 10 for each rupee, and 4200 − 2505 leaves 1695. The
// available balance moves the other way: 137750 + 12250 = 150000.
test('repaying a transaction with points updates the bill and the points balance', async () => {
  const { person } = await openAs('asha', CAFE);
  // Loads the bill before the repayment, so the last check covers a bill that the app already knew
  // with the old amount.
  await lastBill.fetch();
  await press(/2,505 points/);
  await press('Redeem Now');
  await screen.findByText('Paid with Points');
  expect(show.mock.calls).toEqual([['Transaction repaid with points', 'long']]);
  expect(GLOBAL_DATA.outstandingBalance[0]).toBe(12250);
  expect(pointsBalance.getData()?.rewardPointsBalance).toBe(1695);
  expect(person).toMatchObject({ outstanding: 12250, rewardPoints: 1695 });
  expect(GLOBAL_DATA.availableBalance[0]).toBe(137750);
  expect((await lastBill.ensureData()).currentOutstanding?.coTotal).toBe(12250);
});

// The purchase costs 13490 points, so 13489 is one too few and 13490 is just enough. With an
// unknown balance the button must stay usable, which the word "used" from "will be used" shows.
test.each([
  ['too low', 'insufficient', 13489],
  ['just sufficient', 'used', 13490],
  ['unknown', 'used', null],
])(
  'if the customer’s points balance is %s, the button to repay a transaction with points contains the word "%s"',
  async (_, word, points) => {
    await openAs('asha', BOOKS);
    await act(async () => setPoints(points));
    await screen.findByText(new RegExp(word));
  },
);

// The first three statuses have their own explanation, and 403 stands for a status that gets the
// general text.
test.each([
  [400, 'Request Declined. Your card outstanding is low'],
  [412, 'No outstanding balance available for redemption'],
  [417, 'Not Enough Points'],
  [403, 'Please try after some time'],
])(
  'if the backend refuses a repayment with points (status %s), the customer sees the reason and the balance stays the same',
  async (status, text) => {
    await openAs('asha', CAFE);
    mockNextResponse({ key: 'redeemTransaction', status });
    await press(/Repay with Points/);
    await press('Redeem Now');
    await waitFor(() => expect(show).toHaveBeenLastCalledWith(text, 'long'));
    // This is the balance from before the attempt. A repayment that went through would have left
    // 12250.
    expect(GLOBAL_DATA.outstandingBalance[0]).toBe(12500.5);
  },
);

// The points must be deducted exactly once although the app gets no answer: 4200 − 2505 = 1695.
test('if the response to paying with points is lost, the app still shows the purchase as paid and the right number of points', async () => {
  await openAs('asha', CAFE);
  mockNextResponse({ key: 'redeemTransaction', isLost: true });
  await press(/Repay with Points/);
  await press('Redeem Now');
  await screen.findByText('Paid with Points');
  expect(pointsBalance.getData()?.rewardPointsBalance).toBe(1695);
});

test('if the backend refuses the bank account that the customer chose for a refund, the refund isn’t transferred', async () => {
  await openAs('sudha', REFUND);
  await press('Transfer to bank');
  // Affects only the next request with this key, so the second "Confirm" below gets the sandbox's
  // normal answer.
  mockNextResponse({ key: 'updateBankAccount', status: 400 });
  await pressRadio(/State Bank/);
  await press('Confirm');
  await waitFor(() => expect(show).toHaveBeenCalledWith('Some problem occurred, please try again'));
  // The account has to be accepted before any money is claimed. A claim at this point would mean
  // that the transfer didn't wait for the account update.
  expect(requests('claimRefund')).toHaveLength(0);

  await press('Confirm');
  await screen.findByText('RefundSuccess');
  // `amount` is the part that can be transferred, 1200, while `origTxnAmount` is the full refund
  // of 1500.
  expect(requests('claimRefund').map(({ body }) => body)).toEqual([
    {
      amount: 1200,
      transactionType: 'REFUND_CLAW_BACK_TXN',
      additionalData: {
        origTxnId: REFUND,
        origTxnAmount: 1500,
        accountNumber: '987654321012',
        ifsc: 'SBIN0004567',
      },
    },
  ]);
});

test('if the response to a refund transfer is lost, the app checks the refund instead of transferring it again', async () => {
  await openAs('sudha', REFUND);
  await press('Transfer to bank');
  await pressRadio(/HDFC/);
  // A 409 answer shows no toast and leaves "Confirm" available, so the customer can press it
  // again.
  mockNextResponse({ key: 'claimRefund', status: 409 });
  await press('Confirm');
  expect(show).not.toHaveBeenCalled();
  mockNextResponse({ key: 'claimRefund', isLost: true });
  await press('Confirm');
  await screen.findByText('RefundSuccess');
  // One claim for each press of "Confirm". A third one would mean that the app had repeated the
  // transfer after the lost response.
  expect(requests('claimRefund')).toHaveLength(2);
  // Choosing the HDFC account needs no account update, unlike the State Bank account in the test
  // above.
  expect(requests('updateBankAccount')).toHaveLength(0);
});

test('if the transfer of a refund to the customer’s bank account fails, the customer can try again', async () => {
  await openAs('sudha', REFUND);
  await press('Transfer to bank');
  await pressRadio(/HDFC/);
  mockNextResponse({ key: 'claimRefund', status: 500 });
  await press('Confirm');
  // The message names the 1200 that can be transferred, not the original 1500, and tells the
  // customer that no money has left.
  const text = 'Your refund of ₹ 1,200.00 was not sent. You can try the transfer again.';
  await waitFor(() => expect(show).toHaveBeenLastCalledWith(text, 'long'));
  await press('Confirm');
  await screen.findByText('RefundSuccess');
});

// The page has to show the new state by itself: the test neither reopens it nor reloads the
// refund.
test('after the customer has transferred a refund to their bank account, they can’t transfer it a second time', async () => {
  await openAs('sudha', REFUND);
  await press('Transfer to bank');
  await pressRadio(/HDFC/);
  mockNextResponse({ key: 'claimRefund', bookedAfterMs: 300 });
  await press('Confirm');
  await screen.findByText('You can’t transfer any more money from this refund to your bank account.');
  expect(screen.queryByRole('button', { name: 'Transfer to bank' })).toBeNull();
});

test('if a refund was already transferred on another phone, the app doesn’t confirm a transfer to the chosen bank account', async () => {
  await openAs('sudha', REFUND);
  await press('Transfer to bank');
  await pressRadio(/HDFC/);
  const additionalData = { origTxnId: REFUND, accountNumber: '987654321012', ifsc: 'SBIN0004567' };
  // Sends the claim directly instead of through the page, as another phone would. The page still
  // holds the old refund and offers the transfer.
  await new APIService(API_URLS.claimRefund, {
    method: 'POST',
    body: { amount: 1200, additionalData },
  }).sendRequest();
  await press('Confirm');
  await screen.findByText('You can’t transfer any more money from this refund to your bank account.');
  // Exactly one toast, and no success page, because the earlier transfer needn't have gone to the
  // account chosen here.
  expect(show.mock.calls).toEqual([['Your refund was already sent to your account.', 'long']]);
  expect(screen.queryByText('RefundSuccess')).toBeNull();
});

test('after the customer has added a bank account, the account can be chosen for the transfer of a refund', async () => {
  const { navigation } = await openAs('sudha', REFUND);
  await press('Transfer to bank');
  await press('Add a new account');
  await screen.findByText('BankAccountVerification');
  // Prepared while the other page is on top, so the answer with the new account is used when the
  // details page reads the accounts again.
  mockNextResponse({
    key: 'getUserAccountsV2',
    status: 200,
    body: {
      cardHolderBankDetails: [
        { uid: 'new', bankName: 'New Bank', accountNumber: '777712345678', ifscCode: 'NEWB0000001' },
      ],
    },
  });
  // Set by hand, because the flag tells the details page on its next focus to open the account
  // sheet again.
  GLOBAL_DATA.openBankSelectModal = true;
  act(() => navigation.goBack());
  await screen.findByRole('radio', { name: /New Bank/ });
  // The page resets the flag once it has used it. Otherwise each later focus would open the sheet
  // again.
  expect(GLOBAL_DATA.openBankSelectModal).toBe(false);
});

// A 404 is an answer from the backend and gives a toast. Status 0 stands for a request without an
// answer, and then the page closes without a message of its own.
test.each([
  [404, [['Please try after some time', 'long']]],
  [0, []],
])(
  'the transaction details page closes if the transaction can’t be loaded (status %s)',
  async (status, told) => {
    await signInAs('asha');
    mockNextResponse({ key: 'getTransactionDetails', status });
    renderScreen(TransactionsDetails, { transactionId: '../7' }, others);
    await screen.findByText('home');
    await waitFor(() => expect(screen.queryByText('Transaction')).toBeNull());
    expect(show.mock.calls).toEqual(told);
    // `encodeURIComponent` keeps the dots but turns the slash into %2F, so the id "../7" stays a
    // single path segment and can't change the requested path.
    expect(requests('getTransactionDetails')[0].path).toMatch(/getTransactionDetails\/\.\.%2F7$/);
  },
);

test('a customer who has already left the transaction details page sees no error if the transaction can’t be loaded', async () => {
  await signInAs('asha');
  // The delay leaves time to open another page before the error arrives. The sleep of 600 ms below
  // outlasts these 500 ms, so the check for toasts runs after the failure.
  mockNextResponse({ key: 'getTransactionDetails', status: 404, delayMs: 500 });
  const { navigation } = renderScreen(TransactionsDetails, { transactionId: CAFE }, others);
  await waitFor(() => expect(requests('getTransactionDetails')).toHaveLength(1));
  act(() => navigation.push('VynBot'));
  await act(() => sleep(600));
  screen.getByText('VynBot');
  expect(show).not.toHaveBeenCalled();
});

// The columns are a description, the relationship level, the transaction's fields, the sender and
// the recipient. For the customer's own purchase, the session's name "Asha" replaces the "A." on
// the transaction. Level 1 isn't the main holder, so the name stays empty. A refund comes from the
// merchant and has no recipient.
test.each([
  ['a family member’s purchase', 0, { cardHolder: { firstName: 'Tanvi', realId: 'ch-2' } }, 'Tanvi', 'Shop'],
  ['the customer’s own purchase', 0, { cardHolder: { firstName: 'A.', realId: 'ch-1' } }, 'Asha', 'Shop'],
  [
    'a purchase on the page of an add-on card holder',
    1,
    { cardHolder: { firstName: 'Tanvi', realId: 'ch-2' } },
    '',
    'Shop',
  ],
  ['a refund', 0, { type: 'credit' }, 'Shop', undefined],
])(
  'the transaction details page names the sender and the recipient of %s',
  async (_, relationshipLevel, details, from, to) => {
    await signInAs('asha');
    GLOBAL_DATA.relationshipLevel = relationshipLevel;
    expect(namesOf({ merchant: 'Shop', type: 'debit', ...details })).toEqual({ from, to });
  },
);

test('if the backend doesn’t send the merchant’s name, the transaction details page shows "Card transaction" instead', async () => {
  // Queued before the sign-in, which is fine because it waits for its own key. The amount is a
  // text with a thousands separator and must be shown as ₹ 1,250.50, and the numeric `type` must
  // not stop the page from rendering.
  mockNextResponse({
    key: 'getTransactionDetails',
    status: 200,
    body: { transaction: { transactionDetails: { amount: '1,250.5', pointsEarned: 7, type: 3 } } },
  });
  await openAs('asha', CAFE);
  await screen.findByText('Card transaction');
  screen.getByLabelText('₹ 1,250.50');
});
