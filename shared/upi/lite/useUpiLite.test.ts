/*
 * Tests the UPI Lite store against the sandbox, mainly that money moves exactly once when presses
 * repeat or connections fail. A typical test opens the sheet with `startProcess`, fills in the
 * amount and mode, runs a transfer and closes the sheet. Failures come from mocked responses,
 * scripted choices on the SDK's page or a replaced `globalThis.fetch`. Results are read from the
 * store, the recorded requests and the customer's bank record.
 */
import { waitFor } from '@testing-library/react-native';
import { sleep } from '../../../core/helpers/sleep';
import { toast } from '../../../platform/toast';
import { linkedUpi } from '../../../sandbox/records/upi';
import { loseSdkAnswer, mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { removeVpaAccounts } from '../bridge/sessionToken';
import { limitErrorOf } from './liteAmounts';
import { useLiteAdding } from './useLiteAdding';
import { useUpiLite } from './useUpiLite';

const store = () => useUpiLite.getState();

/**
 * Loads the wallet before the test continues, and returns the sandbox record so that a test can
 * read or change balances at the bank.
 */
async function signIn(name: string) {
  const person = await signInAs(name);
  Object.assign(phone.permissions, { READ_PHONE_STATE: 'granted', SEND_SMS: 'granted', LOCATION: 'granted' });
  await store().getUpiLiteState();
  return person;
}

/**
 * Sends each request that contains `action` twice. The first response is discarded, so the app
 * sees only the answer to the second request.
 */
function repeat(action: string): void {
  const { fetch } = globalThis;
  globalThis.fetch = async (...call) => {
    if (String(call[1]?.body).includes(`"${action}"`)) await fetch(...call);
    return fetch(...call);
  };
}

/**
 * Simulates a lost request: the customer's choice on the SDK's page doesn't reach the bank until the returned function
 * is called.
 */
function loseOnWay(choice: string): () => void {
  // Keeps the current `fetch`, both to forward all other requests and to restore it later.
  const { fetch } = globalThis;
  globalThis.fetch = async (...call) => {
    if (String(call[1]?.body).includes(`"${choice}"`)) throw new TypeError('Network request failed');
    return fetch(...call);
  };
  return () => {
    globalThis.fetch = fetch;
  };
}

// The limit for adding is the room left in the wallet: 5000 - 4999.50 leaves 0.50, so 0.6 is
// refused and 0.5 is allowed. With an unreadable balance the room is NaN and that comparison is
// false, so only the fixed limit of 5000 applies.
test.each([
  ['600', 'ADD', '4500', 'Maximum payment allowed is ₹ 5,000. Try adding ₹ 500 or less'],
  ['500', 'ADD', '4500', ''],
  ['0.6', 'ADD', '4999.50', 'Maximum payment allowed is ₹ 5,000. Try adding ₹ 0 or less'],
  ['0.5', 'ADD', '4999.50', ''],
  ['5,001', 'ADD', 'unknown', 'Maximum payment allowed is ₹ 5,000'],
  ['3,001', 'WITHDRAW', '3000', 'Maximum withdrawal amount is ₹ 3,000'],
  ['2,500', 'WITHDRAW', '3000', ''],
] as const)(
  'the UPI Lite form with the amount ₹ %s, the mode %s and a balance of ₹ %s shows the error "%s"',
  (amount, mode, balance, message) => {
    expect(limitErrorOf(amount, mode, balance)).toBe(message);
  },
);

test('a UPI Lite top-up or withdrawal runs only once if the button is pressed several times', async () => {
  const person = await signIn('asha');
  expect(store()).toMatchObject({ upiLiteState: 'ACTIVE', currentBalance: '250.00' });
  await store().startProcess();
  // The third decimal is cut off, not rounded: 10.567 is sent as 10.56.
  store().setAmount('10.567');
  // The calls start together, before the first one has finished. Only one may reach the bank, even
  // though the last is a withdrawal.
  await Promise.all([store().initTopUp(), store().initTopUp(), store().withDrawTopUp()]);
  expect(requests('upiLiteTopUp').map(({ body }) => body)).toMatchObject([{ amount: '10.56' }]);
  expect(store()).toMatchObject({ uiState: 'SUCCESS', currentBalance: '260.56' });
  store().close();

  await store().startProcess();
  store().setAmount('260.56');
  store().setMode('WITHDRAW');
  await store().withDrawTopUp();
  expect(store()).toMatchObject({ uiState: 'SUCCESS', currentBalance: '0.00' });
  // The bank account paid 10.56 and got 260.56 back, a net gain of 250, which is the wallet's
  // opening balance.
  expect(person.upi.accounts[0].balance).toBe(12450.75 + 250);
});

// Going back is the customer's own choice and shows no error text, while a wrong PIN does. Both
// keep the typed amount in the form for another attempt.
test.each([
  ['Back', ''],
  ['Enter a wrong PIN', 'Invalid UPI PIN'],
])(
  'choosing "%s" on the UPI PIN page of a UPI Lite top-up transfers nothing and shows the error "%s"',
  async (choice, errMsg) => {
    await signIn('asha');
    await store().startProcess();
    store().setAmount('100');
    phone.sdkChoices = [choice];
    await store().initTopUp();
    expect(store()).toMatchObject({ uiState: 'CONTENT', amount: '100', errMsg, isMoving: false });
    expect(store().currentBalance).toBe('250.00');
  },
);

// In both cases the balance is the proof: `hasMoved` compares it with 250 + 100 = 350.
test.each([
  ['the bank confirms later', () => phone.sdkChoices.push('Leave it pending')],
  ['the response is lost', () => loseSdkAnswer('Enter the PIN')],
])('a UPI Lite top-up is successful if the balance has increased, even if %s', async (_, happens) => {
  await signIn('asha');
  await store().startProcess();
  store().setAmount('100');
  happens();
  await store().initTopUp();
  expect(store()).toMatchObject({ uiState: 'SUCCESS', currentBalance: '350.00' });

  // After a confirmed top-up, the next top-up needs no confirmation.
  store().close();
  await store().startProcess();
  // An unanswered question would keep `initTopUp` from finishing, so this also shows that the
  // confirmed top-up is no longer pending.
  store().setAmount('500');
  await store().initTopUp();
  expect(store()).toMatchObject({ uiState: 'SUCCESS', currentBalance: '850.00' });
});

test('if the result of a UPI Lite top-up is unknown, the app asks for confirmation before the next top-up', async () => {
  const { upi } = await signIn('asha');
  const told = jest.spyOn(toast, 'show').mockImplementation(() => {});
  loseOnWay('Enter the PIN');
  await store().startProcess();
  store().setAmount('100');
  await store().initTopUp();
  expect(store().uiState).toBe('PENDING');
  store().close();

  // Tries another top-up and declines the question. `isMade` tells whether the earlier top-up is
  // now known to have succeeded.
  const topUpAgain = async (amount: string, isMade: boolean) => {
    await store().startProcess();
    store().setAmount(amount);
    // Not awaited here, because the call finishes only after the question has been answered.
    const again = store().initTopUp();
    // The question names the earlier top-up of ₹ 100, even when the new amount is 500.
    await waitFor(() => expect(store().question).toMatchObject({ name: 'Adding ₹ 100 to UPI Lite', isMade }));
    store().question?.answer(false);
    await again;
    expect(store()).toMatchObject({ uiState: 'CONTENT', amount, isMoving: false });
    store().close();
  };
  await topUpAgain('500', false);
  const wallet = upi.accounts.find(({ type }) => type === 'SAVINGS||LITE');
  // Simulates a bank that completes the top-up late: 250 + 100 = 350 is the balance that confirms
  // it.
  Object.assign(wallet ?? {}, { balance: 350 });
  await waitFor(() => expect(told).toHaveBeenCalledWith('Adding ₹ 100 to UPI Lite: done', 'long'));
  await topUpAgain('100', true);
  // The single request belongs to the first attempt. Neither declined attempt sent another one.
  expect(requests('upiLiteTopUp')).toHaveLength(1);
});

test('if the customer closes the warning about a second UPI Lite withdrawal, no second withdrawal is sent', async () => {
  await signIn('asha');
  const withdraw = async () => {
    await store().startProcess();
    store().setMode('WITHDRAW');
    store().setAmount('100');
    await store().withDrawTopUp();
  };
  loseOnWay('Withdraw');
  await withdraw();
  store().close();
  const again = withdraw();
  await waitFor(() => expect(store().question).toMatchObject({ name: 'Withdrawing ₹ 100 from UPI Lite' }));
  // Closing the sheet has to settle the open question as a refusal, otherwise `again` would never
  // finish.
  store().close();
  await again;
  expect(store()).toMatchObject({ uiState: 'HIDDEN', isMoving: false, question: null });
  expect(requests('upiLiteTransferOut')).toHaveLength(1);
});

test('the app shows no success message for a failed UPI Lite top-up, even if the next top-up succeeds', async () => {
  await signIn('asha');
  // If `toast.show` is already mocked, `jest.spyOn` returns the same mock, so calls from earlier
  // tests must be cleared.
  const told = jest.spyOn(toast, 'show').mockClear();
  const topUp = async () => {
    await store().startProcess();
    store().setAmount('100');
    await store().initTopUp();
    store().close();
  };
  const mend = loseOnWay('Enter the PIN');
  await topUp();
  // Restores the connection so that the second top-up can reach the bank.
  mend();
  const again = topUp();
  await waitFor(() => expect(store().question).not.toBeNull());
  store().question?.answer(true);
  await again;
  // 350 is also the balance that would have confirmed the first top-up. The balance alone
  // therefore can't show which of the two succeeded, and the failed one must not be announced.
  expect(store().currentBalance).toBe('350.00');
  // Leaves time for a late toast to appear, since the next check would otherwise pass too early.
  await sleep(300);
  expect(told).not.toHaveBeenCalled();
});

test.each([
  ['before the SDK receives the payment', 'not made', '', 'CONTENT', 'Something went wrong!'],
  ['after the SDK has received the payment', 'pending', 'Enter the PIN', 'PENDING', ''],
])(
  'if the connection is lost %s, the UPI Lite top-up is %s',
  async (_when, _result, cutAt, uiState, errMsg) => {
    await signIn('asha');
    await store().startProcess();
    store().setAmount('100');
    const { fetch } = globalThis;
    let isCut = false;
    globalThis.fetch = async (...call) => {
      // Once `isCut` is true it stays true, so later requests fail as well and the app can't load
      // a balance to settle the result.
      isCut ||= String(call[1]?.body ?? '').includes(cutAt);
      if (isCut) throw new TypeError('Network request failed');
      return fetch(...call);
    };
    await store().initTopUp();
    expect(store()).toMatchObject({ uiState, errMsg, isMoving: false });
  },
);

test('the customer can’t close the UPI Lite sheet while money is being withdrawn', async () => {
  await signIn('asha');
  await store().startProcess();
  store().setMode('WITHDRAW');
  store().setAmount('100');
  // The delay keeps the withdrawal running while `close` is called. The status 500 then makes it
  // fail.
  mockNextResponse({ key: 'upiLiteTransferOut', status: 500, delayMs: 20 });
  const withdrawal = store().withDrawTopUp();
  store().close();
  expect(store().uiState).not.toBe('HIDDEN');
  await withdrawal;
  expect(store().uiState).toBe('ERROR');
  // The refused withdrawal isn't treated as pending, so the retry runs without a question: 250 -
  // 100 = 150.
  await store().withDrawTopUp();
  expect(store()).toMatchObject({ uiState: 'SUCCESS', currentBalance: '150.00' });
});

test('if the balance is too low for another attempt at a refused UPI Lite withdrawal, the form shows why', async () => {
  const { upi } = await signIn('asha');
  await store().startProcess();
  store().setMode('WITHDRAW');
  store().setAmount('200');
  mockNextResponse({ key: 'upiLiteTransferOut', status: 500 });
  await store().withDrawTopUp();
  expect(store().uiState).toBe('ERROR');
  const wallet = upi.accounts.find(({ type }) => type === 'SAVINGS||LITE');
  // The first attempt at 200 fitted the balance of 250. Lowering the balance to 100 and reloading
  // the wallet makes the same amount too high for the retry.
  Object.assign(wallet ?? {}, { balance: 100 });
  await store().getUpiLiteState();
  await store().withDrawTopUp();
  expect(store()).toMatchObject({ uiState: 'CONTENT', errMsg: "Payment can't be more than ₹ 100." });
});

// With the repeated request, the app receives a refusal although the wallet is already closed.
// Success has to come from the wallet's absence in the account list, as `hasMoved` checks for
// "OFF".
test.each([
  ['a normal response', () => {}],
  ['a lost response', () => loseSdkAnswer('deregister')],
  // The bank refuses the second request.
  ['a request that arrives twice', () => repeat('deregister')],
])(
  'closing the UPI Lite wallet returns its balance to the bank account exactly once (with %s)',
  async (_, happens) => {
    const person = await signIn('asha');
    await store().startProcess();
    happens();
    await store().deregisterAccount();
    expect(store()).toMatchObject({ uiState: 'SUCCESS', upiLiteState: 'INACTIVE', currentBalance: '0' });
    // A balance paid back twice would add 500 instead of 250.
    expect(person.upi.accounts[0].balance).toBe(12450.75 + 250);
  },
);

test('if the session expires while the UPI Lite wallet is being closed, no toast appears next to the login dialog', async () => {
  await signIn('asha');
  const told = jest.spyOn(toast, 'show').mockClear();
  await store().startProcess();
  mockNextResponse({ key: 'upiAccountDeregister', status: 401 });
  await store().deregisterAccount();
  // The sheet stays on the closing step, so the customer can try again after logging in.
  expect(store().uiState).toBe('DEREGISTER');
  expect(told).not.toHaveBeenCalled();
});

test.each([
  ['balance', 'upiCheckBalance'],
  ['account', 'upiSessionToken'],
] as const)(
  'if the %s of an existing UPI Lite wallet can’t be loaded, the app doesn’t offer to set up a new wallet',
  async (_, key) => {
    await signInAs('asha');
    await store().getUpiLiteState();
    // Without cached accounts, the next load has to fetch them again and can run into the mocked
    // failure.
    removeVpaAccounts();
    mockNextResponse({ key, status: 500, times: 2 });
    await store().getUpiLiteState();
    await store().startProcess();
    // `{}` matches any object, so this checks that the wallet is still known. Without
    // `liteAccount`, the button would offer to set up UPI Lite.
    expect(store()).toMatchObject({ uiState: 'HIDDEN', liteAccount: {} });
    await store().startProcess();
    expect(store()).toMatchObject({ uiState: 'CONTENT', currentBalance: '250.00' });
  },
);

test('the first UPI Lite top-up is debited from the bank account that was linked during the setup', async () => {
  const person = await signInAs('vikram');
  // The customer has a UPI ID but no linked account, so the wallet is "DISABLED" and the sheet
  // starts with the list of banks.
  person.upi = linkedUpi('vikram@qv', { accounts: [] });
  Object.assign(phone.permissions, { READ_PHONE_STATE: 'granted', SEND_SMS: 'granted', LOCATION: 'granted' });
  await store().startProcess();
  expect(store()).toMatchObject({ upiLiteState: 'DISABLED', uiState: 'BANK_SELECTION' });

  const adding = () => useLiteAdding.getState();
  await adding().onBankSelect({ iin: '607002', name: 'Harbour Bank' });
  adding().changeState({ selectedAccount: { type: 'OTHER', index: 0 } });
  expect(await adding().startAccountLinking()).toBeUndefined();
  // The first attempt ended before a link request was sent, so this account stays unlinked.
  expect(requests('linkToVpa')).toEqual([]);

  person.upi.held[0].mpinSet = 'true';
  await adding().onBankSelect({ iin: '607001', name: 'Arbor Bank' });
  expect(adding().selectedAccount.type).toBeNull();
  adding().changeState({ selectedAccount: { type: 'OTHER', index: 0 } });
  const linked = await adding().startAccountLinking();
  // Hands the account from the linking store to the wallet store, which selects it for the first
  // top-up.
  if (linked) await store().takeLinkedAccount(linked);
  expect(store()).toMatchObject({
    uiState: 'CONTENT',
    selectedAccount: { account: { referenceId: 'ref-held-1' } },
  });
  store().setAmount('500');
  await store().initTopUp();
  // The balance may arrive after the top-up has finished, so the test waits for it.
  await waitFor(() => expect(store().currentBalance).toBe('500.00'));
  expect(store().successData).toEqual({ title: '₹ 500 Added', subTitle: 'UPI Lite is ready!' });
});
