import { onBankDay } from '../bankDay';
import { on, reply } from '../handlers';
import { billedSummary, DUE_DAYS, remainingDue, remainingMinimum, sumOf } from '../records/bill';
import { type EmiRecord, instalmentsOf, isLoan, principalLeft } from '../records/emi';
import { closeEmi, payByMonth } from '../records/ledger';
import { loanQuote } from '../records/loan';
import { owedPurchases } from '../records/owedPurchases';
import type { Person } from '../records/person';
import { perPerson } from '../state';

// Simulates the backend endpoints for EMIs: converting purchases and bills to EMIs, and foreclosing EMIs.

const MIN_AMOUNT = 2500;
const PURCHASE_PLAN = 'P1';
const BILL_PLAN = 'bp-1';

interface Intent {
  status: number;
  requestData: Conversion;
}

/** EMI plan that starts as soon as the customer has paid the minimum amount due. */
const waitingPlanOf = perPerson((person) => ({
  intent: (person.awaitsDownPayment
    ? { status: 4, requestData: { amount: 20000, planId: BILL_PLAN, tenure: 6, tenureUnit: 'M' } }
    : null) as Intent | null,
  /** Customer's latest bill when the plan was chosen. */
  bill: person.bill,
}));

/**
 * Returns the EMI plan that waits for the down payment, or null if there is none. The plan for a bill ends when the next
 * bill is generated. If the customer has already paid a part of the plan's amount, only the rest is converted.
 */
function intentOf(person: Person): Intent | null {
  const { intent, bill } = waitingPlanOf(person);
  if (!intent || intent.requestData.planId === PURCHASE_PLAN) return intent;
  if (bill !== person.bill) return null;
  const left = remainingDue(bill);
  // Keeps the plan if the whole bill is paid, because the app then ends the plan and tells the customer why.
  if (left === 0) return intent;
  const amount = Math.min(intent.requestData.amount, sumOf(left, -remainingMinimum(bill)));
  return amount < MIN_AMOUNT ? null : { ...intent, requestData: { ...intent.requestData, amount } };
}

const isPrimary = (person: Person) => person.product.relationshipLevel === 0;

const tenuresFor = (amount: number) => {
  if (amount < 2600) return [3];
  return amount < 3000 ? [3, 6] : [3, 6, 9, 12, 18];
};

const firstPaymentOf = ({ asksDownPayment, bill }: Person) => (asksDownPayment ? remainingMinimum(bill) : 0);

/**
 * Returns the purchases that can be converted to EMIs. If the customer must first pay the minimum amount due, purchases
 * that this payment covers are left out.
 */
const convertible = (person: Person) =>
  isPrimary(person)
    ? owedPurchases(person, sumOf(person.outstanding, -firstPaymentOf(person))).filter(
        ({ state, redeemed, amount }) => state === 'Settled' && !redeemed && amount >= MIN_AMOUNT,
      )
    : [];

/** Value of `creditProductId` in requests for loans. For all other values, the response contains EMIs. */
const LOANS = 5;
on('getAllInstallemnts', 'GET', ({ person, query }) => {
  const asksForLoans = Number(query.get('creditProductId')) === LOANS;
  return { installments: person.emis.filter((each) => isLoan(each) === asksForLoans) };
});

on('getCardholderInstallmentSummary', 'GET', ({ person }) => {
  const running = person.emis.filter((each) => each.status === 'ACTIVE' && !isLoan(each));
  return {
    activeEmi: running.length,
    totalEmiAmount: sumOf(...running.map(({ totalPrincipalAmt }) => totalPrincipalAmt)),
  };
});

on('getEmiEligibleTransactions', 'GET', ({ person }) => ({
  emiEligibleTxns: convertible(person).map((each) => ({
    txnDetails: {
      id: each.transactionId,
      amount: each.amount,
      txnAmount: each.amount,
      category: each.category,
      merchantLogo: '',
      merchant: { name: each.merchant },
      date: each.transactionDateTime.slice(0, 10),
      ...(person.asksDownPayment && {
        downPaymentAmt: remainingMinimum(person.bill),
        downPaymentType: 'MAD',
      }),
    },
    planDetails: [{ planId: PURCHASE_PLAN }],
  })),
  message: '',
}));

on<{ txnIds: string[] }>('getEmiTxnIdPlanDetails', 'POST', ({ person, body }) => {
  const ids = convertible(person).map(({ transactionId }) => transactionId);
  const offerFor = (id: string) =>
    ids.includes(id) ? { eligible: true, planDetails: [{ planId: PURCHASE_PLAN }] } : { eligible: false };
  return { data: Object.fromEntries(body.txnIds.map((id) => [id, offerFor(id)])) };
});

on('getEmiEntityPlanDetails', 'GET', ({ person }) => ({
  billDay: person.billDay,
  dueDays: DUE_DAYS,
  installment: [
    {
      charges: [
        {
          displayText: 'Interest',
          displaySubText: 'On the remaining amount',
          amount: 18,
          amountType: '%',
          percentageRate: 'APR',
          chargeTypeId: -1,
        },
        {
          displayText: 'Processing fee',
          displaySubText: 'Once, with the first EMI',
          amount: 199,
          amountType: 'FLAT',
          chargeTypeId: 8,
        },
        {
          displayText: 'Foreclosure fee',
          displaySubText: 'If you foreclose an EMI',
          amount: 200,
          amountType: 'FLAT',
          chargeTypeId: 9,
        },
      ],
      minInstalmentAmount: 500,
      minTxnAmount: MIN_AMOUNT,
      tenures: [3, 6, 9, 12, 18],
      tenureUnit: 'M',
    },
  ],
  purchase: [{ charges: [{ chargeTypeId: -1, amount: 42, amountType: '%', percentageRate: 'APR' }] }],
}));

function whyNot({ bill }: Person, maxEligibleAmt: number): string {
  if (bill.isInParts) return 'This bill has already been converted to EMIs';
  if (bill.statementState === 'OVERDUE') return 'An overdue bill can’t be converted to EMIs';
  if (maxEligibleAmt < MIN_AMOUNT) return 'This bill is too small to convert to EMIs';
  return 'Your bank doesn’t offer EMIs for your bills yet';
}

on('getPlanDetailsBalance', 'GET', ({ person }) => {
  const downPaymentAmt = remainingMinimum(person.bill);
  // The customer must pay the minimum amount due first. Only the rest of the bill can be converted to EMIs.
  const maxEligibleAmt = sumOf(remainingDue(person.bill), -downPaymentAmt);
  if (!person.mayPayInParts || person.bill.isInParts || maxEligibleAmt < MIN_AMOUNT)
    return {
      data: { eligible: false, reason: 'NOT_ELIGIBLE', displayReason: whyNot(person, maxEligibleAmt) },
    };
  return {
    data: {
      eligible: true,
      maxEligibleAmt,
      downPaymentType: 'MAD',
      downPaymentAmt,
      dueDate: person.bill.dueDate,
      planId: BILL_PLAN,
      entityId: 'e-1',
    },
  };
});

on<{ amount: number | string; creditProductId: number }>('calculateInstallment', 'POST', ({ body }) => {
  const amount = Number(body.amount);
  if (body.creditProductId === LOANS) return loanQuote(amount);
  if (!(amount >= MIN_AMOUNT)) return { reason: `Choose at least ₹ ${MIN_AMOUNT.toLocaleString('en-IN')}` };
  const tenureList = tenuresFor(amount);
  return {
    tenureList,
    tenureUnit: 'M',
    instlDetails: tenureList.map((tenure) => instalmentsOf(amount, tenure)),
  };
});

interface Conversion {
  txnId?: string;
  planId: string;
  tenure: number;
  amount: number;
}

/**
 * Converts a purchase or a bill to EMIs. Returns undefined if the conversion isn't possible, for example because the
 * purchase is already converted.
 */
function convert(person: Person, { txnId, planId, tenure, amount }: Conversion): EmiRecord | undefined {
  // If the EMI plan had to wait for a down payment, the app sends no `txnId`. The purchase is then found by its amount.
  const purchase = convertible(person).find((each) =>
    txnId === undefined ? planId === PURCHASE_PLAN && each.amount === amount : each.transactionId === txnId,
  );
  if (purchase) {
    if (planId !== PURCHASE_PLAN || amount !== purchase.amount || firstPaymentOf(person) > 0)
      return undefined;
  } else {
    const isOpen = txnId === undefined && person.mayPayInParts && !person.bill.isInParts;
    const most = billedSummary(person.bill).remainingDue;
    if (!isOpen || planId !== BILL_PLAN || amount > most || remainingMinimum(person.bill) > 0)
      return undefined;
  }
  waitingPlanOf(person).intent = null;
  const { merchant: merchantName = 'Card bill', category = 'BILL', transactionId } = purchase ?? {};
  return payByMonth(person, { merchantName, category, amount, transactionId }, tenure);
}

on<Conversion>('convertToInstallment', 'POST', ({ person, body }) => {
  if (!tenuresFor(body.amount).includes(body.tenure)) return reply(400);
  const installmentDetail = convert(person, body);
  return installmentDetail ? { installmentDetail } : reply(409);
});
/**
 * On each simulated working day, converts the waiting purchase or bill to EMIs if the customer has made the down
 * payment.
 */
onBankDay((person) => {
  const intent = intentOf(person);
  if (intent) convert(person, intent.requestData);
});

on<{ balEmiIntent: Conversion }>('postIntent', 'POST', ({ person, body }) => {
  const intent = { status: 4, requestData: body.balEmiIntent };
  Object.assign(waitingPlanOf(person), { intent, bill: person.bill });
  return intent;
});
on('getIntent', 'GET', ({ person }) => {
  const intent = intentOf(person);
  if (!intent) return { status: -1 };
  // Status 4 means that the minimum amount due must still be paid. Status 8 means that the EMI plan can start.
  return { ...intent, status: remainingMinimum(person.bill) > 0 ? intent.status : 8 };
});

const CLOSING_FEE = 236;

on<{ instalmentRefNum: string }>('plccForeclosure', 'POST', ({ person, query, body }) => {
  const found = person.emis.find(
    ({ loanReferenceNumStr, status }) => loanReferenceNumStr === body.instalmentRefNum && status === 'ACTIVE',
  );
  if (!found) return reply(409);
  const principal = principalLeft(found);
  const interest = Math.round(principal * 1.5) / 100;
  const foreclosureAmount = sumOf(principal, interest, CLOSING_FEE);
  if (query.get('dryRun') !== 'true') closeEmi(person, found, foreclosureAmount);
  return { foreclosureAmount, fees: CLOSING_FEE, principal, interest };
});
