import { onBankDay } from '../bankDay';
import { on, reply } from '../handlers';
import { isClosed } from '../isClosed';
import { daysFromNow } from '../records/dates';
import { availableOf, book, payByMonth } from '../records/ledger';
import { feeOf, loanPlan, loanQuote, purposes } from '../records/loan';
import { payingCard } from '../records/payingCard';
import type { Person } from '../records/person';
import { allPeople, perPerson } from '../state';
import { plainPage } from '../webPage';
import { bankAccountsOf } from './bankAccounts';

// Simulates the backend endpoints for loans that are charged to the card. The customer confirms a loan on the payment
// gateway's page, which is in `paymentPages.ts`.

/**
 * Statuses that the backend returns for a loan, by the loan's result. Each status request returns the next status, and
 * the last status is repeated.
 */
const ways = {
  open: ['Transaction Pending'],
  /** The customer has confirmed the loan, but the bank hasn't decided yet. */
  waiting: ['Transaction Pending'],
  paid: ['Transfer Initiated', 'EMI Created'],
  returned: ['Transfer Failed', 'Refund initiated', 'Refunded'],
  refused: ['Transaction Failed'],
} as const;
export type LoanWay = keyof typeof ways;

interface LoanApplication {
  emiId: string;
  amount: number;
  tenure: number;
  category: string;
  bankUID: string;
  txnTime: string;
  way: LoanWay;
  asked: number;
  /** Id of the transaction that charged the card. */
  transactionId?: string;
  /** Status of a sample loan, which never changes. Undefined for loans that were taken in the sandbox. */
  status?: string;
  reason?: string;
}

const past: [status: string, reason?: string][] = [
  ['Transfer Initiated'],
  ['EMI Creation Pending'],
  ['EMI Creation pending'],
  ['EMI Created'],
  ['EMI Foreclosed'],
  ['Transaction Pending'],
  ['Refund initiated', 'Your bank has returned the money.'],
  ['Refunded', 'Your bank has returned the money.'],
  ['Transfer Failed', 'This account can’t receive transfers right now. We’ll refund your card.'],
  ['Transaction Failed', 'The payment wasn’t confirmed.'],
  ['EMI Creation Failed'],
];

/**
 * Returns the customer's loan applications, latest first. The test customer Gopal has a sample loan for each status.
 */
export const loansOf = perPerson(({ name }): LoanApplication[] =>
  name !== 'gopal'
    ? []
    : past.map(([status, reason], index) => ({
        emiId: `VC-${900 - index}`,
        amount: 10000 + index * 7500,
        tenure: 12,
        category: purposes[index % purposes.length],
        bankUID: 'ba-1',
        txnTime: `${daysFromNow(-3 - index * 40)}T15:07:00+05:30`,
        way: 'open',
        asked: 0,
        status,
        reason,
      })),
);

const most: Readonly<Record<string, number>> = { tara: 300000, pooja: 0 };
const limitOf = (person: Person) =>
  person.product.relationshipLevel === 0 && payingCard(person, { amount: 0 }).card
    ? Math.min(most[person.name] ?? 50000, Math.floor(availableOf(person)))
    : 0;

on('plccEligibleData', 'GET', ({ person }) => {
  const maxEligibleAmt = limitOf(person);
  const eligible = maxEligibleAmt >= loanPlan.minAmt;
  const suggestedAmounts = [10000, 20000, 50000, 100000, 200000].filter((amount) => amount <= maxEligibleAmt);
  return { eligible, maxEligibleAmt, eligiblePlans: eligible ? [{ ...loanPlan, suggestedAmounts }] : [] };
});

on('getPlccCategories', 'GET', () => ({ categories: purposes }));

interface LoanRequest {
  creditProductId: number;
  amount: number;
  tenure: number;
  category: string;
  bankUID: string;
  planId: string;
  segmentUid: string;
  planUid: string;
  tenureUnit: string;
}

/** Loans of this amount in rupees, or more, are only paid to a bank account, not to a UPI ID. */
const MIN_FOR_BANK_ACCOUNT = 100000;

function isPossible(person: Person, asked: LoanRequest): boolean {
  const { amount, tenure, category, bankUID } = asked;
  const account = bankAccountsOf(person).find(({ uid }) => uid === bankUID);
  const { planId, planUid, segmentUid } = loanPlan;
  return (
    amount >= loanPlan.minAmt &&
    amount <= limitOf(person) &&
    loanQuote(amount).tenureList?.includes(tenure) === true &&
    purposes.includes(category) &&
    account !== undefined &&
    (amount < MIN_FOR_BANK_ACCOUNT || account.bankVpa === undefined) &&
    asked.planId === planId &&
    asked.planUid === planUid &&
    asked.segmentUid === segmentUid &&
    asked.tenureUnit === 'M'
  );
}

let lastNumber = 1000;

on<LoanRequest>('createPlccIntent', 'POST', ({ person, body, headers }) => {
  const { refusal } = payingCard(person, { amount: body.amount });
  if (refusal) return reply(422, { message: refusal });
  if (!isPossible(person, body)) return reply(422);
  const { amount, tenure, category, bankUID } = body;
  lastNumber += 1;
  const emiId = `VC-${lastNumber}`;
  const txnTime = new Date().toISOString();
  loansOf(person).unshift({ emiId, amount, tenure, category, bankUID, txnTime, way: 'open', asked: 0 });
  // The app receives this page as Base64 HTML without a URL. The page then redirects to the payment gateway's page.
  const address = `http://${headers.get('host') ?? 'localhost:8081'}/sandbox/gateway/loan/${emiId}`;
  const html = plainPage('One moment …', `<script>location.replace(${JSON.stringify(address)})</script>`);
  return { emiId, response: Buffer.from(html).toString('base64') };
});

export const findLoan = (emiId: string) =>
  allPeople()
    .map((person) => ({ person, loan: loansOf(person).find((each) => each.emiId === emiId) }))
    .find(({ loan }) => loan);

const wayOf = ({ way, txnTime }: LoanApplication): LoanWay =>
  way === 'open' && isClosed(Date.parse(txnTime)) ? 'refused' : way;

/** Sets the result of a loan. If the loan already has a result, the call is ignored. */
export function settleLoan(emiId: string, way: LoanWay): void {
  const { person, loan } = findLoan(emiId) ?? {};
  if (!person || !loan || !['open', 'waiting'].includes(wayOf(loan))) return;
  loan.asked = 0;
  const { amount, category: instalmentName, tenure } = loan;
  const { card } = payingCard(person, { amount });
  const isPaid = way === 'paid' || way === 'returned';
  // The bank refuses the loan if the card was locked after the loan application.
  loan.way = isPaid && !card ? 'refused' : way;
  if (!isPaid || !card) return;
  const { transactionId } = book(person, {
    merchant: 'VynCash',
    amount,
    network: card.network,
    category: 'TRANSFERS',
    points: 0,
    eligibleForRedemption: false,
  });
  loan.transactionId = transactionId;
  if (way === 'returned') return;
  const owed = { merchantName: instalmentName, instalmentName, category: 'LOAN', fee: feeOf(amount) };
  payByMonth(person, { ...owed, amount, transactionId }, tenure);
}

/** Returns the current status of a loan, then moves the loan on, so that the next call returns the next status. */
function statusOf(person: Person, loan: LoanApplication): string {
  if (loan.status) return loan.status;
  const plan = person.emis.find(
    ({ transactionId }) => loan.transactionId && transactionId === loan.transactionId,
  );
  if (plan?.status === 'FORECLOSED') return 'EMI Foreclosed';
  const steps = ways[wayOf(loan)];
  const status = steps[Math.min(loan.asked, steps.length - 1)];
  loan.asked += 1;
  if (status === 'Refunded' && loan.asked === steps.length)
    book(person, {
      type: 'credit',
      merchant: 'VynCash',
      amount: loan.amount,
      originalTxnId: loan.transactionId,
    });
  return status;
}

/**
 * On each simulated working day, the bank pays out pending loans. If the customer's bank account has rejected a loan,
 * the amount is refunded to the card.
 */
onBankDay((person) => {
  for (const loan of loansOf(person)) {
    while (loan.way === 'returned' && loan.asked < ways.returned.length) statusOf(person, loan);
    if (loan.way === 'waiting') settleLoan(loan.emiId, 'paid');
  }
});

on('getPlccIntents', 'GET', ({ person }) => {
  const loans = loansOf(person);
  if (loans.length === 0) return {};
  return {
    RESPONSE: loans.map((loan) => ({
      emiId: loan.emiId,
      productCategory: loan.category,
      txnTime: loan.txnTime,
      loanAmt: loan.amount,
      issuerEmiRequestStatus: statusOf(person, loan),
      issuerEmiRequestStatusReason: loan.reason ?? '',
    })),
  };
});
