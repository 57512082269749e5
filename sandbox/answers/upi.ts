/*
 * Plays both sides of UPI: most GET and POST endpoints here that start an SDK action return a
 * prepared request, and the onSdk handler with the same action name then answers it. Handlers with
 * pages run more than once: without a choice they return a page, and with a choice they return the
 * result. They read and change person.upi directly, so removing an account or leaving UPI shows in
 * the next session token. The payment history page takes its entries from paymentsOf.
 */
import { getFormattedDate } from '../../core/helpers/dates';
import { shortMoney } from '../../ui/money/getMoney';
import { on, reply } from '../handlers';
import { onSdk, preparedRequest } from '../provider';
import type { Person } from '../records/person';
import { type BankAccount, LONG_BANK_NAME } from '../records/upi';
import { BACK } from '../sdkPages';
import { paymentsOf } from './upiHistory';

// Simulates the backend endpoints and the payment SDK's requests for UPI: the start of the SDK, the balance of linked
// accounts, and the SDK's own pages.

const prepared = (person: Person, action: string, fields?: object) => ({
  RESPONSE: preparedRequest(person, action, fields),
});

on('initiateUpiSdk', 'POST', ({ person }) => ({
  ...prepared(person, 'initiate'),
  tpapEligibility: person.mayUseUpi,
}));

/**
 * Returns a linked bank account in the payment SDK's format. The balance is left out, because the customer must enter
 * the UPI PIN to see it.
 */
export const listed = ({ vpa, balance: _, ...account }: BankAccount) => ({ vpa, account });

on('upiSessionToken', 'GET', ({ person }) => prepared(person, 'getSessionToken'));
// Accounts and numbers are only sent when the phone is LINKED. In any other state, the payload
// contains the status alone.
onSdk('getSessionToken', ({ upi: { phone, accounts, numbers } }) => ({
  payload: {
    status: phone,
    ...(phone === 'LINKED' && { vpaAccounts: accounts.map(listed), upiNumbers: numbers }),
  },
}));

// The iin is the last code that setLinkedAccounts stored, or null if no credit card is linked.
// Customers with inactive UPI get a 417.
on('upiEligibility', 'GET', ({ person: { upi } }) =>
  upi.isActive ? { RESPONSE: { upiActivated: true, iin: upi.linkedCards.at(-1) ?? null } } : reply(417, {}),
);
on<{ status?: 'ACTIVE' | 'INACTIVE' }>('updateUpiStatus', 'PUT', ({ person, body }) => {
  // A request without a status changes nothing but still succeeds.
  if (body.status) person.upi.isActive = body.status === 'ACTIVE';
  return {};
});
interface Linked {
  vpaList: { accounts: { accountType?: string; bankCode?: string }[] }[];
}
// Replaces the whole list of linked cards, so cards that are missing from the request are dropped.
// Only credit accounts with a bank code are kept, and their order decides which one upiEligibility
// returns.
on<Linked>('setLinkedAccounts', 'POST', ({ person, body }) => {
  person.upi.linkedCards = body.vpaList
    .flatMap(({ accounts }) => accounts)
    .flatMap(({ accountType, bankCode }) => (accountType === 'CREDIT' && bankCode ? [bankCode] : []));
  return {};
});
// Accepts the numbers without storing them.
on('setLinkedUpiNumbers', 'POST', () => ({}));

on('updateSkipToUpi', 'POST', ({ person, query }) => {
  // Any other value is ignored, so an approval can't be withdrawn here.
  if (query.get('skip') === 'APPROVED') person.skipToUpi = 'APPROVED';
  return {};
});

on('rupayEligibility', 'GET', ({ person }) => ({
  status: person.cards.some((card) => card.network === 'RUPAY' && card.cardStatus === 'NOT_CREATED'),
}));

const banks = ['Arbor', 'Harbour', 'Lotus', 'Summit', 'Banyan', 'Coral', 'Delta', 'Ember', 'Fern', 'Grove'];
/**
 * Indexes 0 to 9 give the plain names, and 10 gives the very long one. Later names repeat the list
 * with their index, which keeps them distinct: 11 becomes 'Harbour Cooperative Bank 11'.
 */
const nameAt = (index: number) => {
  if (index < banks.length) return `${banks[index]} Bank`;
  return index === banks.length ? LONG_BANK_NAME : `${banks[index % 10]} Cooperative Bank ${index}`;
};
on('upiBankList', 'GET', ({ person }) => prepared(person, 'upiGetBankList'));
// The iin values run from 607001 to 607600. The support flags are the texts 'true' and 'false':
// credit is 'true' for even indexes, and upiCredit for 1, 8, 15 and so on.
onSdk('upiGetBankList', () => ({
  payload: {
    banks: Array.from({ length: 600 }, (_, index) => ({
      iin: String(607001 + index),
      name: nameAt(index),
      supported: { credit: String(index % 2 === 0), upiCredit: String(index % 7 === 1) },
    })),
  },
}));

on<{ accountReferenceId: string }>('upiCheckBalance', 'POST', ({ person, body }) =>
  prepared(person, 'checkBalance', body),
);
// The account is looked up again in each round, because only the reference id and the choices
// arrive with the call.
onSdk<{ accountReferenceId: string }>('checkBalance', (person, { accountReferenceId }, [choice]) => {
  const account = person.upi.accounts.find(({ referenceId }) => referenceId === accountReferenceId);
  if (!account) return { error: true, errorMessage: 'There is no such account' };
  const text = `${account.bankName} ${account.maskedAccountNumber}`;
  // The balance of the credit card is the amount that the customer owes.
  const balance = (account.type === 'CREDIT' ? person.outstanding : account.balance).toFixed(2);
  // Customers see the balance of UPI Lite without entering a UPI PIN.
  if (account.type === 'SAVINGS||LITE') return { payload: { balance } };
  // Without a choice, the customer still has to see the PIN page. The balance must not be returned
  // before this point, except for UPI Lite.
  if (!choice)
    return { page: { title: 'Enter UPI PIN', text, choices: ['Enter the PIN', 'Enter a wrong PIN'] } };
  if (choice === BACK) return { error: true, errorMessage: 'USER_ABORTED' };
  if (choice === 'Enter the PIN') return { payload: { balance } };
  // Reached by every choice other than the right PIN and going back.
  return { error: true, errorCode: 'ZM', errorMessage: 'Invalid UPI PIN' };
});

// Requests that open the payment SDK's own pages

on('upiUiManagement', 'GET', ({ person }) => prepared(person, 'management'));
// Answers two endpoints, upiUiManagement and upiUiAccountManagement, which both prepare the action
// 'management'.
onSdk('management', (person, _, [choice]) => {
  const { upi } = person;
  if (!choice)
    return {
      page: {
        title: 'Manage UPI',
        rows: upi.accounts.map(({ type, bankName, maskedAccountNumber, balance }) =>
          type === 'SAVINGS||LITE'
            ? { name: 'UPI Lite', details: bankName, amount: shortMoney(balance) }
            : { name: bankName, details: maskedAccountNumber },
        ),
        choices: ['Done', 'Remove the first account', 'Leave UPI'],
      },
    };
  // This choice continues to the next line and ends like 'Done' and going back, with BACKPRESS.
  // With no accounts left, shift does nothing.
  if (choice === 'Remove the first account') upi.accounts.shift();
  if (choice !== 'Leave UPI') return { payload: { action: 'management', status: 'BACKPRESS' } };
  // Changes the existing object, so that person.upi sees it. Only these three fields are reset,
  // and the payments and linked cards stay.
  Object.assign(upi, { phone: 'FRESH', accounts: [], numbers: [] });
  return { payload: { action: 'management', status: 'Exit' } };
});

on('upiUiAccountManagement', 'GET', ({ person }) => prepared(person, 'management'));

on('upiUiQrCode', 'GET', ({ person }) => prepared(person, 'upiUiQrCode'));
// Shows the address of the first account. For a customer without accounts, the page has no text.
onSdk('upiUiQrCode', ({ upi }, _, [choice]) =>
  choice
    ? { payload: { action: 'upiUiQrCode', status: 'BACKPRESS' } }
    : { page: { title: 'My QR code', text: upi.accounts[0]?.vpa, choices: ['Done'] } },
);

on('upiUiTransactionHistory', 'GET', ({ person }) => prepared(person, 'upiUiTransactionHistory'));
// Relies on paymentsOf listing the newest payments first, so the first five are the latest. A
// COLLECT payment with selfInitiated 'true' counts as received and shows the payer with a plus
// sign. A PAY payment with 'true' shows the payee without one.
onSdk('upiUiTransactionHistory', (person, _, [choice]) => {
  if (choice) return { payload: { action: 'upiUiTransactionHistory', status: 'BACKPRESS' } };
  const payments = paymentsOf(person).slice(0, 5);
  return {
    page: {
      title: 'Your last UPI payments',
      text: payments.length > 0 ? undefined : 'No payments yet',
      rows: payments.map((payment) => {
        // The payee starts collect requests, and the payer starts all other payments.
        const isReceived = (payment.type === 'COLLECT') === (payment.selfInitiated === 'true');
        const day = getFormattedDate({ date: payment.transactionTimestamp, format: 'DD MMM' });
        return {
          name: isReceived ? payment.payerName : payment.payeeName,
          details: `${day}, ${payment.gatewayResponseMessage}`,
          amount: `${isReceived ? '+ ' : ''}${shortMoney(Number(payment.amount))}`,
        };
      }),
      choices: ['Done'],
    },
  };
});
