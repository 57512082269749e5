import { creditBill, paise, remainingDue, sumOf } from './bill';
import { daysFromNow, formatLocalTime } from './dates';
import { type EmiRecord, emi, postInstalment, principalLeft } from './emi';
import type { Person } from './person';
import { type Rewards, usedPoints } from './rewards';
import { accountOf, shareOf } from './sharedAccount';
import { latestFirst, pointsFor, type Transaction, transaction } from './transaction';

// Ledger of the simulated backend. The balance, transactions, points and next bill of a card are calculated from it.

/**
 * Purchase, payment or refund. Other fields of `Transaction` are optional: `network` if another card than the first one
 * pays, `transactionDateTime` if the time isn't now, `points` if the purchase earns other points than usual. Money that
 * the card receives has `type: 'credit'`, and a refund has the id of its purchase in `originalTxnId`.
 */
export interface Booking extends Partial<Transaction> {
  merchant: string;
  /**
   * Amount that the card pays or receives, in rupees. 0 if points or a bank account pay the full price. The statement
   * doesn't list the purchase then.
   */
  amount: number;
  /** Number of monthly instalments, if the purchase is paid in EMIs. */
  instalments?: number;
  /** Points that pay for a part of the purchase. A refund returns these points. */
  pointsSpent?: number;
}

/** Returns a payment of the card bill, by the customer or by someone else. */
export const billPayment = (amount: number): Booking => ({
  merchant: 'Bill payment',
  category: 'Repayments',
  amount,
  type: 'credit',
  repayment: true,
});

/** Returns a fee that the card issuer charges. Fees earn no points. */
export const fee = (merchant: string, amount: number): Booking => ({
  merchant,
  category: 'Fees & Charges',
  amount: sumOf(amount),
  points: 0,
  eligibleForRedemption: false,
});

let lastId = 413000000000;

/**
 * Books a change of a customer's balance or points, after the backend has accepted the request: `book(person, {
 * merchant: 'Sahyadri Books', amount: 1200, category: 'Shopping', pointsSpent: 500, instalments: 6 })`. Call
 * `payingCard` first to find out which card can pay, or why none can.
 */
export function book(person: Person, { instalments, pointsSpent = 0, ...details }: Booking): Transaction {
  const booked = transaction({
    transactionId: String(++lastId),
    transactionDateTime: formatLocalTime(),
    network: person.cards[0]?.network ?? 'VISA',
    category: 'Shopping',
    eligibleForRedemption: details.type !== 'credit',
    ...refundOf(person, details),
    ...details,
  });
  const { merchant, amount, category, transactionId, originalTxnId } = booked;
  const sign = booked.type === 'credit' ? -1 : 1;

  if (pointsSpent > 0) movePoints(person, -sign * pointsSpent, merchant);
  person.rewardPoints = sumOf(person.rewardPoints, sign * (pointsFor(booked) + booked.bonusPoints));
  if (booked.bonusPoints > 0) person.rewards.bonuses.unshift(bonus(merchant, booked.bonusPoints));
  if (amount === 0) return booked;

  person.transactions.unshift(booked);
  const account = accountOf(person);
  if (account !== person) {
    // Add-on card holders also have a balance of their own, because they have their own monthly limit.
    person.outstanding = sumOf(person.outstanding, sign * amount);
    account.transactions.unshift(spentBy(person, booked));
  }
  const refunded = originalTxnId && account.emis.find((each) => each.transactionId === originalTxnId);
  if (refunded && refunded.status === 'ACTIVE') closeEmi(account, refunded, principalLeft(refunded));
  if (booked.repayment && sign < 0) creditBill(account.bill, amount);
  owe(account, sign * amount);
  if (instalments)
    payByMonth(account, { merchantName: merchant, category, amount, transactionId }, instalments);
  return booked;
}

/** Returns an add-on card holder's transaction for the primary card holder's account. */
const spentBy = ({ firstName, cardHolderToken: realId }: Person, booked: Transaction): Transaction => ({
  ...booked,
  spender: { firstName, realId },
});

/** Adds the sample transactions of an add-on card holder to the primary card holder's account. */
export function addPastSpendsToHolder(person: Person): void {
  const account = accountOf(person);
  const spent = person.transactions.map((each) => spentBy(person, each));
  account.transactions = latestFirst([...account.transactions, ...spent]);
  owe(account, person.outstanding);
}

/**
 * Returns the details that a refund takes from its purchase. A partial refund takes back the same share of the points.
 */
function refundOf({ transactions }: Person, { originalTxnId, amount }: Booking): Partial<Transaction> {
  const bought = transactions.find(({ transactionId }) => transactionId === originalTxnId);
  if (!bought) return {};
  const { category, network } = bought;
  return { category, network, points: Math.floor((pointsFor(bought) * amount) / bought.amount) };
}

const bonus = (bonusType: string, rewardPoints: number) => ({
  bonusType,
  description: '',
  date: daysFromNow(0),
  rewardPoints,
  status: 'credited',
});

/** Converts a purchase, a bill, or a loan with its fee into EMIs. */
export function payByMonth(
  person: Person,
  owed: Pick<Parameters<typeof emi>[0], 'merchantName' | 'category' | 'amount' | 'instalmentName' | 'fee'> & {
    transactionId?: string;
  },
  tenure: number,
): EmiRecord {
  const { transactionId, merchantName, amount } = owed;
  const taken = { ...emi({ ...owed, tenure }), transactionId, takesLimit: true };
  person.emis.unshift(taken);
  if (!transactionId) {
    person.bill.isInParts = true;
    creditBill(person.bill, amount);
  }
  adjust(person, -amount, 'EMI', `In ${tenure} EMIs: ${merchantName}`);
  return taken;
}

/** Adds the instalments of all active EMIs to the amount owed for this month's bill. */
export function chargeInstalments(person: Person): void {
  const billDate = daysFromNow(-1);
  for (const each of person.emis) {
    if (each.status !== 'ACTIVE') continue;
    const asked = postInstalment(each, billDate);
    const { postedInstalments, totalInstalments, metadata } = each;
    const title = `EMI ${postedInstalments} of ${totalInstalments}: ${metadata.merchantName}`;
    adjust(person, asked, 'EMI', title, `${billDate}T23:00:00`);
  }
}

/** Closes an EMI early. `cost` is added to the amount owed immediately. */
export function closeEmi(person: Person, closed: EmiRecord, cost: number): void {
  Object.assign(closed, { status: 'FORECLOSED', closureDate: daysFromNow(0) });
  adjust(person, cost, 'EMI', `EMIs closed: ${closed.metadata.merchantName}`);
}

/**
 * Pays a part of the bill with points: ten points pay one rupee. The points are the customer's own, or those of
 * `member`, an add-on card holder.
 */
export function redeem(
  person: Person,
  points: number,
  displayText: string,
  member?: Rewards['members'][number],
): void {
  movePoints(person, -points, displayText, member);
  const account = accountOf(person);
  creditBill(account.bill, points / 10);
  adjust(account, -points / 10, 'Redemption', 'Points redeemed');
}

/** Cancels the unpaid rest of the bill. */
export function waiveRest(person: Person): void {
  const rest = remainingDue(person.bill);
  creditBill(person.bill, rest);
  if (rest > 0) adjust(person, -rest, 'Repayments', 'Dues waived');
}

/**
 * Changes the amount owed without a purchase or payment. The statement lists the change, but the change doesn't count
 * as spending.
 */
function adjust(
  person: Person,
  amount: number,
  category: 'EMI' | 'Redemption' | 'Repayments',
  merchant: string,
  transactionDateTime = formatLocalTime(),
): void {
  person.transactions.unshift(
    transaction({
      transactionId: String(++lastId),
      transactionDateTime,
      merchant,
      category,
      amount: Math.abs(amount),
      type: amount < 0 ? 'credit' : 'debit',
      network: person.cards[0]?.network,
      repayment: true,
      eligibleForRedemption: false,
      city: '',
      country: '',
    }),
  );
  owe(person, amount);
}

/** Returns the available limit in rupees. */
export function availableOf(person: Person): number {
  const { creditLimit, outstanding, emis } = person;
  const share = shareOf(person);
  if (share) {
    const left = Math.max(0, sumOf(share.member.monthlyLimit, -outstanding));
    return Math.min(left, availableOf(share.holder));
  }
  const toCome = emis
    .filter(({ takesLimit, status }) => takesLimit && status === 'ACTIVE')
    .map(principalLeft);
  return sumOf(creditLimit, -outstanding, ...toCome.map((left) => -left));
}

function movePoints(
  person: Person,
  points: number,
  displayText: string,
  member?: Rewards['members'][number],
): void {
  if (member) member.rewardPointsBalance = sumOf(member.rewardPointsBalance, points);
  else person.rewardPoints = sumOf(person.rewardPoints, points);
  const used = usedPoints({
    displayText,
    redemptionDate: formatLocalTime(),
    rewardPoints: Math.abs(points),
    credit: points > 0,
    cardHolderName: member?.firstName ?? person.firstName,
  });
  for (const each of new Set([person, accountOf(person)])) each.rewards.used.unshift({ ...used });
}

/** Changes the amount owed. The bill is reduced if its unpaid amount is higher than the amount owed. */
function owe(person: Person, amount: number): void {
  person.outstanding = sumOf(person.outstanding, amount);
  const excess = remainingDue(person.bill) - Math.max(0, person.outstanding);
  if (paise(excess) > 0) creditBill(person.bill, excess);
}
