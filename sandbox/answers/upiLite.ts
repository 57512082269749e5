import type { EndpointKey } from '../../core/requests/endpoints';
import { shortMoney } from '../../ui/money/getMoney';
import { on } from '../handlers';
import { onSdk, preparedRequest } from '../provider';
import type { Person } from '../records/person';
import { type BankAccount, liteAccount } from '../records/upi';
import { BACK } from '../sdkPages';

// Simulates UPI Lite, a wallet for small payments. Customers add money from a bank account, and can transfer the money
// back to this account.

interface Movement {
  /** Id of the UPI Lite account, or of the bank account that it belongs to. */
  accountReferenceId: string;
  amount: string;
}

const MAX_BALANCE = 5000;

const refuse = (errorMessage: string) => ({ error: true, errorMessage }) as const;
const isLite = ({ type }: BankAccount) => type === 'SAVINGS||LITE';

/**
 * Returns the customer's UPI Lite account and the bank account that it belongs to. `lite` is undefined if the customer
 * has no UPI Lite account.
 */
function accountsBehind({ upi }: Person, referenceId: string) {
  const named = upi.accounts.find((account) => account.referenceId === referenceId);
  const lite = upi.accounts.find(isLite);
  const bank = upi.accounts.find((account) => !isLite(account) && account.bankCode === named?.bankCode);
  return { lite, bank: named && !isLite(named) ? named : bank };
}

function move(from: BankAccount, to: BankAccount, amount: number): void {
  from.balance = (Math.round(from.balance * 100) - Math.round(amount * 100)) / 100;
  to.balance = (Math.round(to.balance * 100) + Math.round(amount * 100)) / 100;
}

/** Returns the payment SDK's result of a transfer. The money is transferred even if the result is still pending. */
const answerTo = (choice: string) => ({
  payload:
    choice === 'Leave it pending'
      ? { status: 'PENDING', gatewayResponseCode: '01' }
      : { status: 'SUCCESS', gatewayResponseCode: '00' },
});

const actions = {
  upiLiteTopUp: 'topUpLite',
  upiLiteTransferOut: 'withdrawLite',
  upiAccountDeregister: 'deregister',
};
for (const [key, action] of Object.entries(actions) as [EndpointKey, string][])
  on<object>(key, 'POST', ({ person, body }) => ({ RESPONSE: preparedRequest(person, action, body) }));

onSdk<Movement>('topUpLite', (person, { accountReferenceId, amount }, [choice]) => {
  const { bank, lite } = accountsBehind(person, accountReferenceId);
  if (!bank) return refuse('There is no such account');
  const text = `Enter UPI PIN to add money from ${bank.bankName} ${bank.maskedAccountNumber}`;
  const choices = ['Enter the PIN', 'Leave it pending', 'Enter a wrong PIN'];
  if (!choice) return { page: { title: shortMoney(Number(amount)), text, choices } };
  if (choice === BACK) return refuse('USER_ABORTED');
  if (choice === 'Enter a wrong PIN') return refuse('Invalid UPI PIN');
  const wallet = lite ?? {
    ...liteAccount(bank.vpa),
    bankName: bank.bankName,
    bankCode: bank.bankCode,
    balance: 0,
  };
  if (wallet.balance + Number(amount) > MAX_BALANCE) return refuse('UPI Lite holds ₹ 5,000 at most');
  if (!lite) person.upi.accounts.push(wallet);
  move(bank, wallet, Number(amount));
  return answerTo(choice);
});

onSdk<Movement>('withdrawLite', (person, { accountReferenceId, amount }, [choice]) => {
  const { bank, lite } = accountsBehind(person, accountReferenceId);
  if (!bank || !lite) return refuse('There is no such wallet');
  if (lite.balance < Number(amount)) return refuse('UPI Lite holds less than that');
  const text = `Withdraw from UPI Lite to ${bank.bankName} ${bank.maskedAccountNumber}`;
  if (!choice)
    return { page: { title: shortMoney(Number(amount)), text, choices: ['Withdraw', 'Leave it pending'] } };
  if (choice === BACK) return refuse('USER_ABORTED');
  move(lite, bank, Number(amount));
  return answerTo(choice);
});

onSdk<Movement>('deregister', (person, { accountReferenceId }) => {
  const { bank, lite } = accountsBehind(person, accountReferenceId);
  if (!bank || !lite) return refuse('There is no such wallet');
  move(lite, bank, lite.balance);
  person.upi.accounts = person.upi.accounts.filter((account) => account !== lite);
  return { payload: { status: 'SUCCESS' } };
});
