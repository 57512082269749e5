/*
 * Checks the account linking store against the sandbox: its first step, the selection when the
 * bank changes, recovery from errors, and overlapping requests. Each test signs in a sandbox
 * customer, calls the store's methods as the screens would, and reads the resulting state.
 */
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { CardDetailsList } from '../../card/details/CardDetailsList';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import { useAccountLinking } from './useAccountLinking';

const store = () => useAccountLinking.getState();
const arbor = { iin: '607001', name: 'Arbor Bank' };

/**
 * The `iin` loaded here is the code that `getQuorvelFromAccounts` compares with each account's
 * `bankCode`.
 */
async function signIn(name: string, rupayEnabled = true) {
  await signInAs(name);
  Object.assign(phone.permissions, { READ_PHONE_STATE: 'granted', SEND_SMS: 'granted', LOCATION: 'granted' });
  await new CardDetailsList().refreshCardDetailList();
  RupayActivation.loadConfig({ UPI: { featureConfig: { upiEnabled: true, rupayEnabled, iin: '508534' } } });
}

// "BANK_SELECTION" is reached in two ways: the card is already linked, or `handleNoAccounts` gets
// an empty list. In all three cases `getPayload` returns before it searches the bank, so no
// `getLinkingAccounts` request is expected.
test.each([
  ['a customer whose Quorvel card is already linked', 'BANK_SELECTION', 'asha', true],
  ['a customer who can’t link their Quorvel card', 'ACCOUNTS_WITHOUT_QUORVEL', 'asha', false],
  ['a customer without linked accounts', 'BANK_SELECTION', 'vikram', false],
])(
  'for %s, linking a bank account to UPI starts with the step %s',
  async (_, uiState, name, rupayEnabled) => {
    await signIn(name, rupayEnabled);
    await store().startAccountLinking();
    expect(store()).toMatchObject({ uiState, selectedAccount: { type: null } });
    expect(requests('getLinkingAccounts')).toEqual([]);
  },
);

test('if the customer selects another bank while linking an account to UPI, they must select an account again', async () => {
  await signIn('vikram');
  await store().onBankSelect(arbor);
  // If index 0 survived the change of bank, it would silently point to the account at Harbour
  // Bank.
  store().changeState({ selectedAccount: { type: 'OTHER', index: 0 } });
  await store().onBankSelect({ iin: '607002', name: 'Harbour Bank' });
  expect(store().selectedAccount.type).toBeNull();
  expect(store().otherAccounts).toMatchObject([{ account: { bankName: 'Harbour Bank' } }]);
});

test('if the customer’s accounts at a bank can’t be loaded, the "Retry Verification" button opens the list of banks', async () => {
  await signIn('vikram');
  store().changeState({ selectedAccount: { type: 'OTHER', index: 0 } });
  mockNextResponse({ key: 'getLinkingAccounts', status: 500 });
  await store().onBankSelect(arbor);
  expect(store().uiState).toBe('ERROR');
  // `startAccountLinking` returns at once while an account is selected, so a leftover selection
  // would keep the store in "ERROR".
  await store().retry();
  expect(store().uiState).toBe('BANK_SELECTION');
  // A bank without an `iin` leads to the error step without a request.
  await store().onBankSelect({});
  expect(store().uiState).toBe('ERROR');
});

test('if the customer quickly selects another account type for UPI, the app lists only banks that support the new type', async () => {
  await signIn('vikram');
  // The delay makes the older request finish after the newer one. Its late result must be dropped,
  // because `newest` no longer belongs to it.
  mockNextResponse({ key: 'upiBankList', delayMs: 30 });
  const older = store().getUpiBankList('CREDIT');
  await store().getUpiBankList('UPICREDIT');
  // Without this wait, the checks would run before the older result had a chance to overwrite the
  // list.
  await older;
  expect(store().selectedBankAccountType).toBe('UPICREDIT');
  expect(store().bankList.every(({ supported }) => supported.upiCredit)).toBe(true);
});

test('when the customer selects a bank for UPI, the app shows their credit line at this bank', async () => {
  await signIn('tanvi');
  await store().getUpiBankList('UPICREDIT');
  await store().onBankSelect({ iin: '607002', name: 'Harbour Bank' });
  expect(store().otherAccounts).toMatchObject([{ account: { type: 'CREDITLINE' } }]);
  // Selecting a bank only searches it. The customer's linked accounts stay unchanged.
  expect(personNamed('tanvi').upi.accounts).toEqual([]);
});
