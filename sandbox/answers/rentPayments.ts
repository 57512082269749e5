import { idAt } from '../../core/helpers/lookups';
import { amountAt } from '../../core/helpers/money';
import { onBankDay } from '../bankDay';
import { on, reply, type SignedInCall } from '../handlers';
import { isClosed } from '../isClosed';
import { sumOf } from '../records/bill';
import { daysFromNow } from '../records/dates';
import { book } from '../records/ledger';
import { payingCard } from '../records/payingCard';
import type { Person } from '../records/person';
import { allPeople, perPerson } from '../state';
import { plainPage } from '../webPage';
import { findLandlord, landlordsOf } from './landlords';
import { rentTermsOf } from './rentTerms';
import { savedCards } from './storePayment';

// Simulates the backend endpoints for rent payments and their status. The payment gateway's page is in
// `paymentPages.ts`.

/**
 * Statuses that the backend returns for a rent payment, by the payment's result. Each status request returns the next
 * status, and the last status is repeated.
 */
const ways = {
  open: [['INITIATE', 'PENDING']],
  /** The customer has paid, but the bank hasn't confirmed the payment yet. */
  waiting: [['INITIATE', 'PENDING']],
  paid: [
    ['TRANSFER', 'PENDING'],
    ['TRANSFER', 'SUCCESS'],
  ],
  refused: [['INITIATE', 'FAIL']],
  returned: [
    ['REFUND', 'PENDING'],
    ['REFUND', 'SUCCESS'],
  ],
} as const;
export type RentWay = keyof typeof ways;

interface RentOrder {
  orderNo: string;
  landlordId: string;
  recipientName: string | null;
  paidFor: string;
  rentAmount: number;
  /** Fee in rupees, including tax. */
  fee: number;
  totalAmount: number;
  /** Time at which the customer started the payment, in milliseconds. */
  createdAt: number;
  /** Time of the payment in milliseconds. Null until the rent is paid. */
  paidAt: number | null;
  way: RentWay;
  asked: number;
  saveCard: boolean;
  /** Id of the transaction that charged the card. */
  transactionId?: string;
}

function costsOf(person: Person, amount: number) {
  const fee = Math.round(amount * rentTermsOf(person).feesAfterDiscount) / 100;
  const gst = Math.round(fee * 18) / 100;
  return { amount, fee, gst, totalAmount: sumOf(amount, fee, gst) };
}

const partsOf = (date: Date) => [
  date.getFullYear(),
  date.getMonth() + 1,
  date.getDate(),
  date.getHours(),
  date.getMinutes(),
  date.getSeconds(),
  0,
];

/** Sample rent payments by customer: the number of payments, and the days since the last payment. */
const histories: Readonly<Record<string, [count: number, days: number]>> = {
  asha: [3, 32],
  tara: [2, 0],
  gopal: [60, 32],
};
const pastWays: readonly RentWay[] = ['paid', 'paid', 'returned', 'paid', 'refused', 'paid', 'paid'];

/** Returns the customer's rent payments, newest first. */
export const rentsOf = perPerson((person): RentOrder[] => {
  const [count, days] = histories[person.name] ?? [0, 0];
  const landlords = landlordsOf(person).filter(({ isPaid }) => isPaid);
  return Array.from({ length: count }, (_, index) => {
    const { id, recipientName, paidFor, rentAmount } = landlords[index % landlords.length];
    const { fee, gst, totalAmount } = costsOf(person, rentAmount);
    const isThisMonth = days === 0;
    const day = isThisMonth ? new Date() : new Date(`${daysFromNow(-days - index * 30)}T15:07:00`);
    return {
      orderNo: `R-${900 - index}`,
      landlordId: id,
      recipientName,
      paidFor,
      rentAmount,
      fee: sumOf(fee, gst),
      totalAmount,
      createdAt: day.getTime(),
      paidAt: day.getTime(),
      way: isThisMonth ? 'paid' : pastWays[index % pastWays.length],
      asked: 1,
      saveCard: false,
    };
  });
});

/** Returns true if the customer can pay rent again this month. Failed and refunded payments don't count. */
function mayPayAgain(person: Person): boolean {
  const monthOf = (time: number) => partsOf(new Date(time)).slice(0, 2).join();
  const paid = rentsOf(person).filter(
    ({ way, paidAt }) => way === 'paid' && paidAt !== null && monthOf(paidAt) === monthOf(Date.now()),
  );
  return paid.length < rentTermsOf(person).trxnAllowedPerMonth;
}

const consents = perPerson(({ name }) => ({ isGiven: name === 'gopal' || name === 'tara' }));

on('rentGetRecepients', 'GET', ({ person }) => {
  const listed = landlordsOf(person).map(
    ({ isPaid, waits: _, address: _address, rentState, ...landlord }) => ({
      isPaid,
      landlord: isPaid ? landlord : { ...landlord, rentState },
    }),
  );
  return {
    recipients: listed.filter(({ isPaid }) => isPaid).map(({ landlord }) => landlord),
    activeRecipients: listed.filter(({ isPaid }) => !isPaid).map(({ landlord }) => landlord),
    paymentConsentAccepted: consents(person).isGiven,
    newTrxnAllowed: mayPayAgain(person),
    amountLimit: person.name === 'tara' ? 200000 : 100000,
    recipientLimit: rentTermsOf(person).recipientLimit,
    newRecipientAllowed: true,
  };
});

on<{ feeRequest: { amount: string } }>('rentGetAmount', 'POST', ({ person, body }) => {
  const amount = amountAt('feeRequest.amount', body);
  return amount ? costsOf(person, amount) : reply(422);
});

let lastNumber = 1000;

/** Handles a `createOrder` request for a rent payment. */
export function orderRent({ person, body, headers }: SignedInCall<object>) {
  const landlord = findLandlord(person, idAt('id', body));
  const amount = amountAt('amount', body);
  if (landlord?.rentState !== 'BANK' || !amount) return reply(422);
  lastNumber += 1;
  const orderNo = `R-${lastNumber}`;
  const { fee, gst, totalAmount } = costsOf(person, amount);
  const consent = consents(person);
  if (Object.hasOwn(body, 'paymentConsent')) consent.isGiven = true;
  const { refusal } = payingCard(person, { amount: totalAmount, where: 'online' });
  if (!consent.isGiven || !mayPayAgain(person) || refusal)
    return { orderNo, status: false, message: refusal };
  rentsOf(person).unshift({
    orderNo,
    landlordId: landlord.id,
    recipientName: landlord.recipientName,
    paidFor: landlord.paidFor,
    rentAmount: amount,
    fee: sumOf(fee, gst),
    totalAmount,
    createdAt: Date.now(),
    paidAt: null,
    way: 'open',
    asked: 0,
    saveCard: 'saveCard' in body && body.saveCard === true,
  });
  // The app receives the first page of the payment as Base64-encoded HTML instead of a URL. This page redirects to the
  // payment gateway's page.
  const address = `http://${headers.get('host') ?? 'localhost:8081'}/sandbox/gateway/rent/${orderNo}`;
  const html = plainPage('One moment …', `<script>location.replace(${JSON.stringify(address)})</script>`);
  return { orderNo, status: true, webPage: Buffer.from(html).toString('base64') };
}

export const findRent = (orderNo: string) =>
  allPeople()
    .map((person) => ({ person, rent: rentsOf(person).find((each) => each.orderNo === orderNo) }))
    .find(({ rent }) => rent);

const wayOf = ({ way, createdAt }: RentOrder): RentWay =>
  way === 'open' && isClosed(createdAt) ? 'refused' : way;

/** Sets the result of a rent payment. If the payment already has a result, the call is ignored. */
export function settleRent(orderNo: string, way: RentWay): void {
  const { person, rent } = findRent(orderNo) ?? {};
  if (!person || !rent || !['open', 'waiting'].includes(wayOf(rent))) return;
  rent.asked = 0;
  const { totalAmount: amount } = rent;
  const { card } = payingCard(person, { amount, where: 'online' });
  const isPaid = way === 'paid' || way === 'returned';
  // The payment is refused if the card was locked after the payment was started.
  rent.way = isPaid && !card ? 'refused' : way;
  if (!isPaid || !card) return;
  rent.paidAt = Date.now();
  const debit = { merchant: 'Rent', amount, network: card.network, category: 'Rent', points: 0 };
  rent.transactionId = book(person, debit).transactionId;
  if (rent.saveCard) savedCards(person).push(`tn-${orderNo}`);
  const landlord = findLandlord(person, rent.landlordId);
  if (landlord) landlord.isPaid = true;
}

function answered(rent: RentOrder) {
  const { orderNo, recipientName, paidFor, rentAmount, fee, totalAmount, paidAt, asked } = rent;
  const steps = ways[wayOf(rent)];
  const [stage, status] = steps[Math.min(asked, steps.length - 1)];
  const paidDate = paidAt === null ? null : partsOf(new Date(paidAt));
  return { orderNo, stage, status, recipientName, rentAmount, fee, totalAmount, paidDate, paidFor };
}

on('rentPaymentHistory', 'GET', ({ person }) => ({ rentsPaid: rentsOf(person).map(answered) }));

/**
 * Moves a rent payment to its next status. If the landlord's bank has rejected the payment, the amount is refunded to
 * the card.
 */
function goOn(person: Person, rent: RentOrder): void {
  rent.asked += 1;
  if (rent.way === 'returned' && rent.asked === ways.returned.length && rent.transactionId)
    book(person, {
      type: 'credit',
      merchant: 'Rent',
      amount: rent.totalAmount,
      originalTxnId: rent.transactionId,
    });
}

on('rentPaymentStatus', 'GET', ({ person, query }) => {
  const rent = rentsOf(person).find(({ orderNo }) => orderNo === query.get('id'));
  if (!rent) return reply(404);
  const now = answered(rent);
  goOn(person, rent);
  return now;
});

onBankDay((person) => {
  for (const rent of rentsOf(person)) {
    while (rent.way === 'returned' && rent.asked < ways.returned.length) goOn(person, rent);
    if (rent.way === 'waiting') settleRent(rent.orderNo, 'paid');
  }
});

/**
 * Returns true if there is a receipt for a rent payment. Receipts only exist after the landlord has received the money.
 */
export const hasRentReceipt = (person: Person, orderNo: string): boolean =>
  rentsOf(person).some((rent) => rent.orderNo === orderNo && answered(rent).stage === 'TRANSFER');
