import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { CardDetailsList } from '../../card/details/CardDetailsList';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import { useAccountLinking } from './useAccountLinking';

const store = () => useAccountLinking.getState();
const arbor = { iin: '607001', name: 'Arbor Bank' };

async function signIn(name: string, rupayEnabled = true) {
  await signInAs(name);
  Object.assign(phone.permissions, { READ_PHONE_STATE: 'granted', SEND_SMS: 'granted', LOCATION: 'granted' });
  await new CardDetailsList().refreshCardDetailList();
  RupayActivation.loadConfig({ UPI: { featureConfig: { upiEnabled: true, rupayEnabled, iin: '508534' } } });
}

test.each([
  ['a customer whose Quorvel card is already linked', 'asha', true, 'BANK_SELECTION'],
  ['a customer who can’t link their Quorvel card', 'asha', false, 'ACCOUNTS_WITHOUT_QUORVEL'],
  ['a customer without linked accounts', 'vikram', false, 'BANK_SELECTION'],
])('account linking starts with the right step for %s', async (_, name, rupayEnabled, uiState) => {
  await signIn(name, rupayEnabled);
  await store().startAccountLinking();
  expect(store()).toMatchObject({ uiState, selectedAccount: { type: null } });
  expect(requests('getLinkingAccounts')).toEqual([]);
});

test('selecting another bank clears the account that was selected for UPI', async () => {
  await signIn('vikram');
  await store().onBankSelect(arbor);
  store().changeState({ selectedAccount: { type: 'OTHER', index: 0 } });
  await store().onBankSelect({ iin: '607002', name: 'Harbour Bank' });
  expect(store().selectedAccount.type).toBeNull();
  expect(store().otherAccounts).toMatchObject([{ account: { bankName: 'Harbour Bank' } }]);
});

test('linking an account to UPI can be retried after an error, even if an account was selected', async () => {
  await signIn('vikram');
  store().changeState({ selectedAccount: { type: 'OTHER', index: 0 } });
  mockNextResponse({ key: 'getLinkingAccounts', status: 500 });
  await store().onBankSelect(arbor);
  expect(store().uiState).toBe('ERROR');
  await store().retry();
  expect(store().uiState).toBe('BANK_SELECTION');
  await store().onBankSelect({});
  expect(store().uiState).toBe('ERROR');
});

test('a late bank list for an earlier account type doesn’t replace the newer bank list', async () => {
  await signIn('vikram');
  mockNextResponse({ key: 'upiBankList', delayMs: 30 });
  const older = store().getUpiBankList('CREDIT');
  await store().getUpiBankList('UPICREDIT');
  await older;
  expect(store().selectedBankAccountType).toBe('UPICREDIT');
  expect(store().bankList.every(({ supported }) => supported.upiCredit)).toBe(true);
});

test('the customer’s credit line is found at the selected bank', async () => {
  await signIn('tanvi');
  await store().getUpiBankList('UPICREDIT');
  await store().onBankSelect({ iin: '607002', name: 'Harbour Bank' });
  expect(store().otherAccounts).toMatchObject([{ account: { type: 'CREDITLINE' } }]);
  expect(personNamed('tanvi').upi.accounts).toEqual([]);
});
