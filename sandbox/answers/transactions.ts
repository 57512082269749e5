/*
 * Looks up transactions among the current and the old purchases, and plays through the transfer of
 * a refund to a bank account. getRefundEligibility tells how much can be transferred, and
 * claimRefund accepts exactly this amount, once per transaction. The set in claimed links the two:
 * after a claim, the eligibility request reports that nothing is left. Declined payments are fixed
 * samples that don't touch the ledger.
 */
import { on, reply } from '../handlers';
import { remainingMinimum } from '../records/bill';
import { daysFromNow } from '../records/dates';
import { book } from '../records/ledger';
import type { Person } from '../records/person';
import { listedTransaction, type Transaction } from '../records/transaction';
import { perPerson } from '../state';
import { oldPurchasesOf } from './oldCards';

// Simulates the backend endpoints for transaction details, refunds and declined payments.

const find = (person: Person, id: string | null) =>
  [...person.transactions, ...oldPurchasesOf(person)].find(({ transactionId }) => transactionId === id);

/** Returns the parts of a transaction's amount, such as the price and the fees. */
function entriesOf({ amount, abroad, dcc, type }: Transaction) {
  // The rest is spread last, so that it can replace the rupee sign and the empty subtexts.
  const entry = (id: number, displayText: string, value: number, rest: object = {}) => ({
    id,
    displayText,
    currency: '₹',
    amount: value,
    subTextL: '',
    subTextR: '',
    ...rest,
  });
  if (!abroad) return [entry(1, type === 'credit' ? 'Credited' : 'Amount', amount)];
  // Takes 3.5% and rounds to two decimals: 1234.5 × 3.5 is 4320.75, rounded to 4321, which gives a
  // fee of 43.21.
  const fee = Math.round(amount * 3.5) / 100;
  return [
    entry(1, 'Amount', amount),
    entry(2, 'Price there', abroad.amount, { currency: abroad.currency }),
    entry(3, 'Forex fee', fee, { subTextL: '3.5%', subTextR: dcc ? 'Charged twice' : '' }),
  ];
}

on('getTransactionDetails', 'GET', ({ person, tail }) => {
  const found = find(person, tail);
  if (!found) return reply(404);
  // Becomes falsy if the customer isn't asked for a down payment. The response then contains an
  // empty object as item.
  const itemOf = person.asksDownPayment && {
    downPaymentAmt: remainingMinimum(person.bill),
    downPaymentType: 'MAD',
  };
  const cardHolder = found.spender ?? { firstName: person.firstName, realId: person.cardHolderToken };
  return {
    transaction: {
      transactionDetails: { ...listedTransaction(found), cardHolder, item: itemOf || {} },
      entries: entriesOf(found),
    },
  };
});

on('searchTransactions', 'GET', ({ person, query }) => {
  // Without a search text, every transaction matches, because each name includes the empty string.
  // Old purchases aren't searched.
  const text = (query.get('searchText') ?? '').toLowerCase();
  return {
    transactions: person.transactions
      .filter(({ merchant }) => merchant.toLowerCase().includes(text))
      .map(listedTransaction),
  };
});

/** Ids of the refunds that the customer has already transferred to a bank account. */
const claimed = perPerson(() => new Set<string>());

on('getRefundEligibility', 'GET', ({ person, query }) => {
  const id = query.get('txnId');
  // Without a transaction id, the question is about refunds in general, and the answer is just
  // yes.
  if (id === null) return { eligible: true };
  const found = find(person, id);
  // Transactions with an itc value are excluded, which is also the value that claimRefund gives to
  // the transfer it books.
  if (!found?.refund || found.itc) return reply(404);
  const isOpen = !claimed(person).has(found.transactionId);
  // The two adjusted amounts add up to the 300 that is withheld: a refund of 1000 leaves 700 to
  // transfer. claimRefund repeats this subtraction, so both places must change together.
  return {
    item: { title: 'Refund' },
    eligible: isOpen,
    transferAmount: isOpen ? found.amount - 300 : 0,
    unAdjustedAmount: 0,
    billedAdjustedAmount: 120.5,
    currentAdjustedAmount: 179.5,
  };
});

on('getRefundUTR', 'GET', ({ person, query }) =>
  find(person, query.get('txnId'))?.itc ? { utr: 'SIBN0002400061', date: daysFromNow(-10) } : reply(404),
);

interface Claim {
  amount: number;
  additionalData: { origTxnId: string; accountNumber: string; ifsc: string };
}
on<Claim>('claimRefund', 'POST', ({ person, body }) => {
  const { origTxnId, accountNumber, ifsc } = body.additionalData;
  const found = find(person, origTxnId);
  // The last operands are strings, so the result isn't a plain boolean and is only tested for
  // truth. A missing account number or IFSC fails like a wrong amount.
  const isMeant = found?.refund && body.amount === found.amount - 300 && accountNumber && ifsc;
  if (!isMeant || claimed(person).has(origTxnId)) return reply(409);
  // Recording the id is what makes a second claim for this transaction end in 409.
  claimed(person).add(origTxnId);
  book(person, {
    merchant: 'Refund to your bank account',
    category: 'Refund',
    amount: body.amount,
    repayment: true,
    eligibleForRedemption: false,
    refund: origTxnId,
    itc: 'TWLT.000.550.000.DR',
  });
  return {};
});

on('declined_transactions', 'GET', ({ person, query }) => {
  // Expects a range of two days, with the end as today and the start as yesterday. Both are put
  // into the timestamps as they were sent.
  const [today, yesterday] = [query.get('endDate'), query.get('startDate')];
  if (person.name !== 'sudha') return { today: [], yesterday: [] };
  const declined = (id: string, merchant: string, amount: number, date: string, reason: string) => ({
    ...{ id, merchant, amount, date, reason },
    currency: 'INR',
  });
  return {
    today: [declined('d1', 'Matinee Tickets', 499, `${today}T09:12:00`, 'Wrong PIN')],
    yesterday: [
      declined('d2', 'Kyoto Gardens', 98000, `${yesterday}T21:40:00`, 'Above your limit for payments abroad'),
      declined('d3', 'Coastal Air', 12400.5, `${yesterday}T18:05:00`, 'The CVV was wrong'),
    ],
  };
});
