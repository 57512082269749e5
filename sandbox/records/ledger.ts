import { creditBill, paise, remainingDue, sumOf } from './bill';
import { daysFromNow, formatLocalTime } from './dates';
import { type EmiRecord, emi, postInstalment, principalLeft } from './emi';
import type { Person } from './person';
import { type Rewards, usedPoints } from './rewards';
import { accountOf, shareOf } from './sharedAccount';
import { latestFirst, pointsFor, type Transaction, transaction } from './transaction';

// Ledger of the simulated backend. All changes of a card's balance, transactions, points and next bill go through these
// functions.

/**
 * Purchase, payment or refund. Only `merchant` and `amount` are required.
 * Set `type: 'credit'` for money that the card receives, and `originalTxnId` for a refund. Set `network` if the
 * customer doesn't pay with the first card, `transactionDateTime` if the time isn't now, and `points` if the purchase
 * doesn't earn the usual points.
 */
export interface Booking extends Partial<Transaction> {
  merchant: string;
  /**
   * Amount in rupees that the card pays or receives. 0 if the customer pays the full price with points or from a bank
   * account. The statement doesn't list such a purchase.
   */
  amount: number;
  /** Number of EMIs. Undefined if the customer pays the full amount at once. */
  instalments?: number;
  /** Reward points that the customer has used to pay. A refund returns these points. */
  pointsSpent?: number;
}

export const billPayment = (amount: number): Booking => ({
  merchant: 'Bill payment',
  category: 'Repayments',
  amount,
  type: 'credit',
  repayment: true,
});

/** Returns the booking of a fee that the card issuer charges. */
export const fee = (merchant: string, amount: number): Booking => ({
  merchant,
  category: 'Fees & Charges',
  amount: sumOf(amount),
  points: 0,
  eligibleForRedemption: false,
});

let lastId = 413000000000;

/**
 * Records a purchase, payment or refund, and updates the customer's balance, bill and points: `book(person, { merchant:
 * 'Sahyadri Books', amount: 1200, category: 'Shopping', pointsSpent: 500, instalments: 6 })`.
 * `book` doesn't check if the card can pay. Call `payingCard` first.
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
    // Add-on card holders also have their own balance, because they have their own monthly limit.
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

/** Returns an add-on card holder's transaction as the main card holder's statement lists it. */
const spentBy = ({ firstName, cardHolderToken: realId }: Person, booked: Transaction): Transaction => ({
  ...booked,
  spender: { firstName, realId },
});

/** Adds the sample transactions of an add-on card holder to the main card holder's account and bill. */
export function addPastSpendsToHolder(person: Person): void {
  const account = accountOf(person);
  const spent = person.transactions.map((each) => spentBy(person, each));
  account.transactions = latestFirst([...account.transactions, ...spent]);
  owe(account, person.outstanding);
  const { bill: last } = account;
  last.tad = sumOf(last.tad, person.bill.tad);
  last.mad = sumOf(last.mad, person.bill.mad);
}

/**
 * Returns the fields that a refund has in common with its purchase. A refund also takes back the points: half of the
 * points if half of the price is refunded.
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

/** Converts a purchase, a bill or a loan to EMIs. The first EMI includes the fee. */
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
    creditBill(person.bill, amount, 'deducted');
  }
  adjust(person, -amount, 'EMI', `In ${tenure} EMIs: ${merchantName}`);
  return taken;
}

/** Adds this month's EMIs to the amount that the customer owes. */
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

/** Forecloses an EMI plan. `cost` is immediately added to the amount that the customer owes. */
export function closeEmi(person: Person, closed: EmiRecord, cost: number): void {
  Object.assign(closed, { status: 'FORECLOSED', closureDate: daysFromNow(0) });
  adjust(person, cost, 'EMI', `EMIs closed: ${closed.metadata.merchantName}`);
}

/**
 * Pays a part of the bill with points. Ten points are worth one rupee. If `member` is set, the points of this add-on
 * card holder are used.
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

/** Cancels the unpaid part of the bill, so that the customer no longer owes it. */
export function waiveRemainingDues(person: Person): void {
  const rest = remainingDue(person.bill);
  creditBill(person.bill, rest, 'deducted');
  if (rest > 0) adjust(person, -rest, 'Repayments', 'Dues waived');
}

/**
 * Changes the amount that the customer owes, for example when an EMI is due. The change is listed on the statement, but
 * doesn't count as spending.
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

/** Returns the amount that the customer can still spend, in rupees. */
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

/**
 * Adds `amount` to the customer's total debt. `amount` is negative for a payment or refund. If the unpaid part of the
 * bill is then higher than the total debt, the bill is reduced.
 */
function owe(person: Person, amount: number): void {
  person.outstanding = sumOf(person.outstanding, amount);
  const excess = remainingDue(person.bill) - Math.max(0, person.outstanding);
  if (paise(excess) > 0) creditBill(person.bill, excess, 'deducted');
}
