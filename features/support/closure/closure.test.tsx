/*
 * Tests how a customer closes a card, from the page that offers it to the verification of the bank
 * account for the refund. The tests render the real screens, prepare a sandbox customer or an
 * answer for a request key, press buttons, then check the texts on screen or the recorded
 * requests. Answers and customer data must be in place before the step that requests them. Where a
 * screen should lead to another one, the test looks for the name of that route as text.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { bankAccountsOf } from '../../../sandbox/answers/bankAccounts';
import { mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { proofOfRefusal } from '../../../shared/bank-verification/proveAccount';
import { emiSummary } from '../../../shared/emi/emiSummary';
import { proveRefundAccount, readAccounts } from '../../../shared/support/closure/refundAccounts';
import { renderScreen } from '../../../ui/testing/renderScreen';
import DeleteAccountInitiate from './DeleteAccountInitiate';
import FDClosure from './FDClosure';
import VerificationScreen from './VerificationScreen';

const CLOSE = 'Close my card';
/**
 * The same endpoint also delivers the paragraphs for `readDeleteInfo`, so only POST requests count
 * as requests to close the card.
 */
const closures = () => requests('customerDeleteAccount').filter(({ method }) => method === 'POST');
const open = () =>
  renderScreen(DeleteAccountInitiate, undefined, [
    'ConfirmAmount',
    'DeleteAccountTickets',
    'VerificationScreen',
    'Profile',
  ]);
const button = (name: string) => screen.findByRole('button', { name });

test('customers can’t close their card while a payment is due or the amount due is unknown', async () => {
  const asha = await signInAs('asha');
  // Makes the first request for the balance fail, so that `load` leaves `dues` at null and sets
  // `hasFailed`. The retry then gets the real amount, 12,500.50, for which `mayClose` is still
  // false because it is above 0.
  mockNextResponse({ key: 'balanceDetails', status: 0 });
  open();
  fireEvent.press(await button('Retry'));
  await screen.findByText(/^You have ₹ 12,500.50/);
  fireEvent.press(await button(CLOSE));
  expect(closures()).toHaveLength(0);
  asha.outstanding = 0;
});

test.each([
  ['normal response', undefined],
  ['lost response', { isLost: true }],
])('a double press of the button that closes the card sends only one request (%s)', async (_, answer) => {
  const asha = await signInAs('asha');
  asha.outstanding = 0;
  open();
  if (answer) mockNextResponse({ key: 'customerDeleteAccount', ...answer });
  const close = await button(CLOSE);
  fireEvent.press(close);
  // The first call of `close` sets `isBusy` before it waits for anything, so a second call right
  // after it returns without sending.
  fireEvent.press(close);
  // Even if the response is lost, the customer must get to the tickets. `useClosure` passes
  // `findClosure` to `sendOnce` for this, which looks for the closure request among the customer's
  // tickets.
  await screen.findByText('DeleteAccountTickets');
  expect(closures()).toHaveLength(1);
});

/**
 * The page is expected to show this account as the one for the refund, so `readAccounts` must
 * report it with `takesExcess`, the only property that `readCreditAccount` looks at.
 */
const refundAccount = {
  accountNumber: '123456789012',
  ifscCode: 'SBIN0001234',
  bankName: 'Sahyadri Bank',
  bankFeaturesTag: ['ECRA'],
};
// The three answers lead to the three states of `creditAccount`: an account, null if no account
// takes the excess, and undefined if the request fails.
test.each([
  [
    'with the bank account that gets the refund',
    { body: { cardHolderBankDetails: [refundAccount] } },
    'Sahyadri Bank',
  ],
  [
    'and lets the customer choose a bank account for the refund',
    { body: { cardHolderBankDetails: [] } },
    'Choose a bank account',
  ],
  ['even if the bank accounts can’t be loaded', { status: 500 }, undefined],
])('the page for closing a card shows how much the customer has overpaid (%s)', async (_, answer, shown) => {
  const asha = await signInAs('asha');
  // Negative means overpaid: -7499.5 is shown as ₹ 7,499.50. It also passes the check `dues <= 0`
  // in `mayClose`, so the card can be closed in all three cases.
  asha.outstanding = -7499.5;
  // `answer` is spread last, so that the 500 of the third case replaces the 200.
  mockNextResponse({ key: 'getUserAccountsV2', status: 200, ...answer });
  open();
  await screen.findByText('₹ 7,499.50 on this card is yours.');
  const texts = ['Sahyadri Bank', 'Choose a bank account'];
  // `load` sets the dues and the refund account together, so once the amount is on screen there is
  // nothing left to wait for. Comparing the filtered list also catches a text that should be
  // absent: after a failed request, neither may appear.
  expect(texts.filter((text) => screen.queryByText(text))).toEqual(shown ? [shown] : []);
  fireEvent.press(await button(CLOSE));
  await screen.findByText('DeleteAccountTickets');
});

test.each([
  ['mentions EMIs that were added on another phone', { status: 200, body: { activeEmi: 2 } }, true],
  ['also works if the EMIs can’t be loaded', { status: 500 }, false],
])('the page for closing a card %s', async (_, answer, isMentioned) => {
  const asha = await signInAs('asha');
  asha.outstanding = 0;
  const key = 'getCardholderInstallmentSummary';
  // Stores a summary with 0 EMIs first. The 2 EMIs of the next answer can then only show up if the
  // page fetches the summary again. The second answer is queued after this fetch, which would
  // otherwise use it up.
  mockNextResponse({ key, status: 200, body: { activeEmi: 0 } });
  await emiSummary.fetch();
  mockNextResponse({ key, ...answer });
  open();
  const close = await button(CLOSE);
  expect(screen.queryByText(/^You still have EMIs on this card\./) !== null).toBe(isMentioned);
  fireEvent.press(close);
  await screen.findByText('DeleteAccountTickets');
});

test('a customer who has already requested to close the card sees the support ticket for this request', async () => {
  await signInAs('mukul');
  // No button is pressed here: `load` finds the open closure request and returns the tickets,
  // which is enough for the page to move on.
  open();
  await screen.findByText('DeleteAccountTickets');
});

describe('closing a card secured by a fixed deposit', () => {
  beforeEach(async () => {
    await signInAs('lalita');
    // `hasDeposit` compares the product with this value. From here on, `load` also reads the
    // refund account, and `mayClose` requires that account to be verified or skipped.
    GLOBAL_DATA.product = 'QVL';
  });

  test('a card secured by a fixed deposit can be closed without verifying a bank account', async () => {
    open();
    fireEvent.press(await button(CLOSE));
    // The first press sends nothing, because the account is neither verified nor skipped. Skipping
    // sets `isSkipped`, and the same button then goes through.
    expect(closures()).toHaveLength(0);
    fireEvent.press(await button('Skip'));
    await screen.findByText('Bank Account Verification pending');
    fireEvent.press(await button(CLOSE));
    await screen.findByText('DeleteAccountTickets');
  });

  test('the refund for a closed card can’t go to another person’s bank account', async () => {
    open();
    fireEvent.press(await button('Continue'));
    await screen.findByText('VerificationScreen');

    // The result that `VerificationScreen` hands on to `FDClosure` when an account isn't proved
    // but has a number. Rendering `FDClosure` with it directly starts the test at the choice of
    // another account.
    const bankAccount = { status: true, nameMatched: false, nameMismatched: true, accountNo: '123456789013' };
    renderScreen(FDClosure, { bankAccount }, ['VerificationScreen', 'DeleteAccountInitiate']);
    await screen.findByText('State Bank of India');
    expect(screen.getByText('Account inactive, choose another account.')).toBeTruthy();
    // The list doesn't offer UPI IDs, because ₹1 can only be sent to an account number.
    expect(screen.queryByText('UPI')).toBeNull();
    fireEvent.press(await button('Continue'));
    // Looks at the last request, because the first "Continue" has already started a verification.
    // The number must be that of the other account, not the refused 123456789013.
    await waitFor(() =>
      expect(requests('accountVerificationV3').at(-1)?.body).toEqual({
        bankAccountNo: '987654321012',
        bankIfsc: 'SBIN0004567',
        feature: 'SCCA',
      }),
    );
  });

  const added = { uid: 'ba-9', accountNumber: '555566667777', bankName: 'Federal Bank', bankFeaturesTag: [] };
  const marked = { ...added, bankFeaturesTag: ['SCCA'] };
  const addedBefore = { ...added, uid: 'ba-8', accountNumber: '555566668888', bankName: 'Canara Bank' };
  // Federal Bank must win both times: in the first case as the only new account, though it has no
  // tag, and in the second as the later and tagged one, after the untagged Canara Bank.
  test.each([
    ['a bank account that the customer has just added, even if it isn’t marked for the refund yet', [added]],
    ['the last of two bank accounts that the customer has just added', [addedBefore, marked]],
  ])('the FD refund goes to %s', async (_, newAccounts) => {
    const bankAccount = { accountNo: '123456789013' };
    const { navigation } = renderScreen(FDClosure, { bankAccount }, ['BankAccount']);
    // Selects another account first, so that the selection has to move to the new account by
    // itself.
    fireEvent.press(await screen.findByRole('radio', { name: /State Bank/ }));
    fireEvent.press(await button('Add a new Account'));
    const accounts = bankAccountsOf(personNamed('lalita'));
    // Adds the accounts to the sandbox data while the `BankAccount` route is open, as if the
    // customer had done it there. Fields that the test doesn't name are copied from the first
    // account.
    accounts.push(...newAccounts.map((account) => ({ ...accounts[0], ...account })));
    act(() => navigation.goBack());
    expect(await screen.findByRole('radio', { name: /Federal Bank/ })).toBeChecked();
  });

  test('if a connection error prevents the verification of the bank account for an FD refund, a toast says so', async () => {
    renderScreen(FDClosure, { bankAccount: { accountNo: '123456789013' } }, ['VerificationScreen']);
    // `mockClear` drops calls recorded earlier, so only toasts from this test count.
    const told = jest.spyOn(toast, 'show').mockClear();
    mockNextResponse({ key: 'accountVerificationV3', status: 0 });
    fireEvent.press(await button('Continue'));
    await waitFor(
      () => expect(told).toHaveBeenLastCalledWith('Bank account xxxx1012 could not be verified', 'long'),
      { timeout: 2000 },
    );

    // Unlike a lost connection, a 500 is an answer from the backend, so the page goes on to the
    // result instead of staying with a toast.
    mockNextResponse({ key: 'accountVerificationV3', status: 500 });
    fireEvent.press(await button('Continue'));
    await screen.findByText('VerificationScreen');
  });

  test('`proofOfRefusal` returns why the backend has refused a bank account for a refund', async () => {
    const body = { status: true, nameMatched: false, nameMismatched: true };
    mockNextResponse({ key: 'accountVerificationV3', status: 409, body });
    // `proveRefundAccount` rejects on the 409, and `proofOfRefusal` turns that error back into the
    // proof in its body. The prepared answer is bound to the verification key, so `readAccounts`
    // doesn't consume it.
    const refused = proveRefundAccount((await readAccounts())[0], 'DeleteAccount').catch(proofOfRefusal);
    expect(await refused).toMatchObject(body);
  });
});

// Success needs both `status` and `nameMatched`. With `status` alone the title is "Failed to add
// account", yet the ₹1 counts as deposited. A missing result is treated like a failed deposit.
test.each([
  [{ status: true, nameMatched: true }, 'Bank Account Verified Successfully', true],
  [{ status: true, nameMismatched: true }, 'Name on the account did not match', true],
  [{ status: false }, 'Something went wrong, we could not deposit ₹1 to your bank account', false],
  [{ status: true }, 'Failed to add account', true],
  [undefined, 'Something went wrong, we could not deposit ₹1 to your bank account', false],
])(
  'the result page of the bank account verification shows the right title (result %j, title "%s")',
  (message, title, isDeposited) => {
    renderScreen(VerificationScreen, message && { message });
    expect(screen.getByText(title)).toBeTruthy();
    expect(screen.queryByText('We have deposited ₹1 to your account') !== null).toBe(isDeposited);
  },
);
