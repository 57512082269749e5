/*
 * Tests which bank accounts are offered for a UPI payment, and how a balance check recovers from a
 * wrong UPI PIN. Both tests sign in to the sandbox first. The first one then puts its own accounts
 * in the cache, while the second lets the SDK supply them.
 */
import { phone, signInAs } from '../../../sandbox/testing';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import { replaceVpaAccounts } from '../bridge/linkedAccounts';
import { useCheckBalance } from '../useCheckBalance';
import { AccountLinking } from './AccountLinking';

/**
 * The order and the duplicate matter. "Main" is last but primary, so it must move to the front.
 * Reference ID 1 occurs under two UPI IDs, and "Arbor again" is expected only when the filter asks
 * for `b@qv`.
 */
const accounts = [
  { vpa: 'a@qv', account: { referenceId: '1', type: 'SAVINGS', bankName: 'Arbor' } },
  { vpa: 'a@qv', account: { referenceId: '2', type: 'SAVINGS||LITE', bankName: 'Lite' } },
  { vpa: 'b@qv', account: { referenceId: '1', type: 'SAVINGS', bankName: 'Arbor again' } },
  { vpa: 'a@qv', account: { referenceId: '3', type: 'CREDIT', bankCode: '508534', bankName: 'Card' } },
  { vpa: 'a@qv', account: { referenceId: '5', type: 'CURRENT', bankName: 'Shop' } },
  { vpa: 'a@qv', account: { referenceId: '4', type: 'SAVINGS', isPrimary: 'true', bankName: 'Main' } },
];

// Allowing credit cards also keeps the "Lite" account, as the third case shows.
test.each([
  [{}, ['Main', 'Arbor', 'Shop']],
  [{ allowLite: true }, ['Main', 'Arbor', 'Lite', 'Shop']],
  [{ allowCreditCard: true }, ['Main', 'Arbor', 'Lite', 'Card', 'Shop']],
  [{ filterBy: 'VPA', filterData: { vpa: 'b@qv' } } as const, ['Arbor again']],
])(
  '`prepareAccountsForPayment` with the options %j returns the accounts %j for a UPI payment',
  async (options, names) => {
    // The IIN set next equals the bank code of "Card", which is why that account is expected to
    // have the type `QUORVEL`.
    await signInAs('asha');
    RupayActivation.config.iin = '508534';
    replaceVpaAccounts(accounts);
    const { vpaAccounts, selectedAccount } = await AccountLinking.prepareAccountsForPayment(options);
    expect(vpaAccounts.map(({ account }) => account.bankName)).toEqual(names);
    // `toBe` demands the same object, not a copy: the first account of the list is preselected.
    expect(selectedAccount).toBe(vpaAccounts[0]);
    const own = vpaAccounts.filter(({ uiData }) => uiData.accountType === 'QUORVEL');
    expect(own.map(({ account }) => account.bankName)).toEqual(names.filter((name) => name === 'Card'));
  },
);

test('after a wrong UPI PIN, the customer can check the balance of a bank account again', async () => {
  await signInAs('asha');
  const { startProcess, checkBalance } = useCheckBalance.getState();
  await startProcess();
  // No accounts were cached, so `startProcess` fetched them from the SDK.
  const [first, , card] = useCheckBalance.getState().vpaAccounts;
  // Each balance check uses up one choice in this order: the wrong PIN gives `ERROR`, going back
  // gives `ACCOUNT_LIST`, and the right PIN gives `SUCCESS` with the balance.
  phone.sdkChoices = ['Enter a wrong PIN', 'Back', 'Enter the PIN'];
  await checkBalance(first);
  expect(useCheckBalance.getState()).toMatchObject({ uiState: 'ERROR', availableBalance: '' });
  // Repeats the check on the same account to show that the earlier error doesn't block it.
  await checkBalance(first);
  expect(useCheckBalance.getState().uiState).toBe('ACCOUNT_LIST');
  await checkBalance(card);
  expect(useCheckBalance.getState()).toMatchObject({ uiState: 'SUCCESS', availableBalance: '12500.50' });
});
