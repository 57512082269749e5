import { on, reply } from '../handlers';
import { billedSummary, paise, remainingDue, remainingMinimum, sumOf } from '../records/bill';
import { daysFromNow } from '../records/dates';
import type { Person } from '../records/person';
import { perPerson } from '../state';
import { billPayments } from './billPage';

// Simulates the backend endpoints for repayment offers, which customers with an overdue bill get.

on('repaymentSttleSummry', 'GET', ({ person }) => ({
  resultLong: { showSettement: person.settlement !== undefined, showMessage: false, ...person.settlement },
}));

type Consent = NonNullable<Person['repaymentConsent']>;

const planTypes = ['REP_MULTI_IMPACT', 'REP_MULTI_NOIMPACT', 'REP_IMPACT', 'REP_NOIMPACT'];
const paidFor = (person: Person, types = planTypes) =>
  [...billPayments(person).values()]
    .filter(({ isBooked, repaymentType = '' }) => isBooked && types.includes(repaymentType))
    .reduce((sum, { amount }) => sum + paise(amount), 0) / 100;

interface Offer {
  repaymentContextType?: string;
  /**
   * Amount to pay, in rupees. Undefined if the customer must pay the minimum amount due first, which is in `unpaidMad`.
   */
  amount?: number;
  unpaidMad?: number;
}

/**
 * Returns the customer's repayment offers. Payments that the customer has already made are deducted. If the bill is
 * paid, there are no offers.
 */
function offersOf(person: Person): Record<string, Offer> {
  const { bill, repaymentOffers } = person;
  const due = remainingDue(bill);
  const left = ({ amount, unpaidMad, ...offer }: Offer): Offer => ({
    ...offer,
    ...(unpaidMad !== undefined && { unpaidMad: remainingMinimum(bill) }),
    ...(amount !== undefined && {
      amount: Math.min(due, sumOf(amount, -paidFor(person, [offer.repaymentContextType ?? '']))),
    }),
  });
  const offers = Object.entries(repaymentOffers).map(([kind, offer]): [string, Offer] => [kind, left(offer)]);
  return Object.fromEntries(due > 0 ? offers.filter(([, { amount }]) => amount !== 0) : []);
}

on('repaymentOffer', 'GET', ({ person }) => {
  const offers = offersOf(person);
  return {
    offers,
    offersCount: Object.keys(offers).length,
    billDetails: { billedSummary: billedSummary(person.bill) },
  };
});

interface PartsOption {
  settlementType: string;
  downPaymentAmount: number;
}
const optionOf = ({ repaymentOffers }: Person) =>
  (repaymentOffers.MULTISHOT_REPAYMENT_PLAN as { option: PartsOption } | undefined)?.option;

/**
 * Returns the type of the repayment offer that the customer has accepted. If the offer is a plan with several payments,
 * the app sends the plan's name in `offerType` instead of the type.
 */
function kindOf(person: Person, { offerType }: Consent): string {
  const name = optionOf(person)?.settlementType;
  return offerType === name || offerType === `SETTLEMENT_${name}` ? 'MULTISHOT_REPAYMENT_PLAN' : offerType;
}

on<Consent & { repaymentIntent: 'intent' | 'consent' }>('repaymentIntent', 'POST', ({ person, body }) => {
  if (body.repaymentIntent === 'consent') person.repaymentConsent = body;
  return {};
});

const hasMadeDownPayment = (person: Person) => paidFor(person) >= (optionOf(person)?.downPaymentAmount ?? 0);

/**
 * Returns true if the customer has accepted a repayment plan or a settlement and has made the first payment. A plan
 * without a down payment begins when the customer accepts it.
 */
export function hasBegunPlan(person: Person): boolean {
  const { repaymentConsent: latest } = person;
  const kind = latest && kindOf(person, latest);
  if (kind === 'MULTISHOT_REPAYMENT_PLAN') return hasMadeDownPayment(person);
  return kind === 'SETTLEMENT' && paidFor(person, ['STTL']) > 0;
}

on('repaymentLatestStage', 'GET', ({ person }) => {
  const { repaymentConsent: latest } = person;
  if (!latest) return { data: {} };
  const { monthlyAmount, selectedTenure } = latest;
  return {
    data: {
      downPaymentReceived: hasMadeDownPayment(person) ? 1 : 0,
      offerKey: kindOf(person, latest),
      message: 'We have received your payment. Your plan starts next month.',
      'DigitalResponses.data': { monthlyAmount, selectedTenure },
    },
  };
});

interface Calculation {
  tenure: number[];
  principal: number;
  currentRepayment: number;
  downPaymentAmount: number;
}
on<Calculation>('repaymentScheduleCalculator', 'POST', ({ person, body }) => {
  const { tenure: tenureList, principal, currentRepayment, downPaymentAmount } = body;
  if (!tenureList?.length || !(principal > 0)) return reply(400);
  const pendingDownpayment = Math.max(0, paise(downPaymentAmount) - paise(paidFor(person))) / 100;
  const totalWaiver = Math.round(principal * 4) / 100;
  const rest = principal - totalWaiver - currentRepayment - pendingDownpayment;
  const entryOf = (term: number) => ({
    principal,
    totalFee: 0,
    totalInterest: 0,
    totalWaiver,
    pendingDownpayment,
    consentParameter: { monthlyAmount: Math.round((rest / term) * 100) / 100, selectedTenure: { term } },
  });
  return {
    data: { tenureList, schedule: Object.fromEntries(tenureList.map((term) => [term, entryOf(term)])) },
  };
});

// Endpoints for customers' promises to pay by a certain day.
const promises = perPerson(() => ({ next: [] as string[] }));
on('getRepaymentComSummary', 'GET', ({ person }) => {
  const { next } = promises(person);
  const broken = person.brokenPromises;
  const entry = (status: string, days: string[]) => ({
    source: 'App',
    status,
    count: days.length,
    followUpDates: days.map((day) => Date.parse(`${day}T09:00:00+05:30`)),
  });
  return { data: { PTP: { MaxPtpLimit: 5, data: [entry('UNPROCESSED', next), entry('BROKEN', broken)] } } };
});
on<{ selectedDate: string }>('postRepaymentPTP', 'POST', ({ person, body }) => {
  if (body.selectedDate < daysFromNow(0)) return reply(400);
  promises(person).next = [body.selectedDate];
  return {};
});

on('virtualaccountDetails', 'GET', ({ person }) => ({
  virtualAccount: {
    accountNumber: `QVL00${person.mobile}`,
    beneficiaryName: `${person.firstName} ${person.lastName}`,
    ifsc: 'SIBL0000001',
  },
}));

// Endpoints for letters to the customer about unpaid dues.
const letter = (id: string, name: string, days: number) => ({
  name,
  sentOn: `${daysFromNow(-days)} 10:30:00`,
  FileUploadHistories_id: id,
});
on('getLRNs', 'GET', ({ person }) => {
  const demands = [letter('l-1', 'Demand notice', 12), letter('l-2', 'Reminder of your dues', 44)];
  const groups = person.hasLegalNotices
    ? { 'Loan Recall Notice': [letter('l-3', 'Recall of your credit line', 3)], 'Demand Notice': demands }
    : {};
  const letters = Object.entries(groups).map(([name, data]) => [name, { count: data.length, data }]);
  return {
    data: {
      dueId: `due-${person.name}`,
      letterData: {
        count: Object.values(groups).flat().length,
        priorityList: Object.keys(groups),
        ...Object.fromEntries(letters),
      },
    },
  };
});
on('getLRNDocument', 'GET', ({ query }) => ({
  fileUrl: `https://www.quorvel.example/notices/${query.get('elementId')}.pdf`,
}));
