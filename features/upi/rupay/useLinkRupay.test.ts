/*
 * Runs the linking stores against the sandbox and checks both the state that the page shows and
 * what reaches the server side. Each test begins with `signIn`, which sets up the person, the
 * phone permissions, the card list and the RuPay configuration before a store is started.
 */
import { waitFor } from '@testing-library/react-native';
import { phone, requests, signInAs } from '../../../sandbox/testing';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { RupayActivation } from '../../../shared/card/rupay/RupayActivation';
import { usePinSetModal } from '../../../shared/upi/pin/usePinSetModal';
import { useLinkRupay, useRupayAdding } from './useLinkRupay';

/**
 * These read the state anew at each call, because a snapshot kept in a variable would miss later
 * updates.
 */
const store = () => useLinkRupay.getState();
const adding = () => useRupayAdding.getState();
const pin = () => usePinSetModal.getState();

async function signIn(name: string) {
  const person = await signInAs(name);
  Object.assign(phone.permissions, { READ_PHONE_STATE: 'granted', SEND_SMS: 'granted', LOCATION: 'granted' });
  await new CardDetailsList().refreshCardDetailList();
  RupayActivation.loadConfig({
    UPI: { featureConfig: { upiEnabled: true, rupayEnabled: true, iin: '508534' } },
  });
  return person;
}

test('the customer’s Quorvel card is linked to UPI only after the customer has set a UPI PIN', async () => {
  const person = await signIn('omkar');
  await store().startProcess();
  expect(store().quorvelAccount).toMatchObject({ bankName: 'South Indian Bank' });

  // Not awaited here: the promise stays pending until the PIN form is closed or succeeds, and the
  // test has to operate that form in between.
  const first = store().linkOwnCard();
  const asked = { uiState: 'ACCOUNTS_WITH_QUORVEL', cardNumberState: 'CONTENT' };
  await waitFor(() => expect(pin()).toMatchObject(asked));
  pin().close();
  await first;
  expect(adding().uiState).toBe('DEFAULT');

  const second = store().linkOwnCard();
  await waitFor(() => expect(pin()).toMatchObject(asked));
  // Two scripted answers serve the first two attempts: the refusal leaves an error, and going back
  // leaves the form open with the error cleared. The third attempt has no scripted answer and
  // succeeds, which lets `second` finish.
  phone.sdkChoices = ['Let the bank refuse', 'Back'];
  await pin().startPinSet();
  expect(pin().error).toBe('The card details don’t match your bank’s records.');
  await pin().startPinSet();
  expect(pin()).toMatchObject({ uiState: 'ACCOUNTS_WITH_QUORVEL', error: '' });
  await pin().startPinSet();
  await second;
  expect(adding().uiState).toBe('SUCCESS');
  // The empty object matches whatever account was there before. The array must still have exactly
  // two entries, so the card was added once.
  expect(person.upi.accounts).toMatchObject([{}, { type: 'CREDIT', vpa: 'omkar@qv', mpinSet: 'true' }]);
});

test('if the card details can’t be loaded, the form for setting a UPI PIN shows an error', async () => {
  await signIn('vikram');
  pin().startProcess({ account: {}, uiData: { accountType: 'QUORVEL' } });
  await waitFor(() => expect(pin().error).toBe('Something went wrong! Please try again'));
  expect(pin().cardNumberState).toBe('LOADING');
});

test('a customer whose Quorvel card is already linked to UPI can add a card of another bank', async () => {
  await signIn('asha');
  await store().startProcess();
  // With no own card to link, `startProcess` goes straight on to the bank list and resolves after
  // it has loaded.
  expect(adding()).toMatchObject({ uiState: 'BANK_SELECTION', isBankLoading: false });
  expect(adding().bankList.every(({ supported }) => supported.credit)).toBe(true);
  await adding().onBankSelect({ iin: '607001', name: 'Arbor Bank' });
  expect(adding()).toMatchObject({ uiState: 'ACCOUNT_LIST', linkingAccounts: [] });
  expect(requests('getLinkingAccounts')[0].body).toMatchObject({
    accountType: 'CREDIT',
    filterAlreadyLinked: true,
  });
});
