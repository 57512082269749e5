import { creditBill, paise, remainingDue, sumOf } from './bill';
import { daysFromNow, formatLocalTime } from './dates';
import { type EmiRecord, emi, postInstalment, principalLeft } from './emi';
import type { Person } from './person';
import { type Rewards, usedPoints } from './rewards';
import { accountOf, shareOf } from './sharedAccount';
import { latestFirst, pointsFor, type Transaction, transaction } from './transaction';

// The backend's one set of books. Balance, transactions, points and the next bill of a card follow from it.

/**
 * What was bought, paid or given back. Whatever else a transaction tells can be said of it too: `network` for the card
 * that pays where that isn't the first one, `transactionDateTime` where it isn't now, `points` where it brings other
 * points than usual. Money that comes back is `type: 'credit'`, and a refund names its purchase as `originalTxnId`.
 */
export interface Booking extends Partial<Transaction> {
  merchant: string;
  /** What the card pays or gets, in rupees. 0: points or a bank account pay for everything, and no statement lists it. */
  amount: number;
  /** Over how many months the card pays it. */
  instalments?: number;
  /** Points that pay beside the card. A refund gives them back. */
  pointsSpent?: number;
}

/** Money for the card, from the customer or anybody else. */
export const billPayment = (amount: number): Booking => ({
  merchant: 'Bill payment',
  category: 'Repayments',
  amount,
  type: 'credit',
  repayment: true,
});

/** What the backend itself takes. It brings no points. */
export const fee = (merchant: string, amount: number): Booking => ({
  merchant,
  category: 'Fees & Charges',
  amount: sumOf(amount),
  points: 0,
  eligibleForRedemption: false,
});

let lastId = 413000000000;

/**
 * Whatever moves a customer's money or points is booked here, once the backend has accepted it:
 * `book(person, { merchant: 'Sahyadri Books', amount: 1200, category: 'Shopping', pointsSpent: 500, instalments: 6 })`.
 * `payingCard` tells which card can pay it, or why none can.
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
    // A member with a part of the limit knows what is spent of that.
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

/** As the holder's account lists it. */
const spentBy = ({ firstName, cardHolderToken: realId }: Person, booked: Transaction): Transaction => ({
  ...booked,
  spender: { firstName, realId },
});

/** What the card of somebody in the family had paid before the books began is on the holder's account, too. */
export function addPastSpendsToHolder(person: Person): void {
  const account = accountOf(person);
  const spent = person.transactions.map((each) => spentBy(person, each));
  account.transactions = latestFirst([...account.transactions, ...spent]);
  owe(account, person.outstanding);
}

/** A refund takes back as many points as that part of the purchase has brought. */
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

/** What is owed now becomes EMIs: a purchase, a bill, or a loan with its fee. */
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

/** What EMIs ask for each month is owed with the month's bill. */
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

/** What closing it costs is owed at once. */
export function closeEmi(person: Person, closed: EmiRecord, cost: number): void {
  Object.assign(closed, { status: 'FORECLOSED', closureDate: daysFromNow(0) });
  adjust(person, cost, 'EMI', `EMIs closed: ${closed.metadata.merchantName}`);
}

/** Points pay the bill, ten for a rupee: the customer's own or those of a member of the family. */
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

/** Nobody asks any more for what is left of the bill. */
export function waiveRest(person: Person): void {
  const rest = remainingDue(person.bill);
  creditBill(person.bill, rest);
  if (rest > 0) adjust(person, -rest, 'Repayments', 'Dues waived');
}

/** What changes the debt though nothing is bought or paid. Statements list it, and nobody has spent it. */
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

/** What the card may still pay. */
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

/** The bill never asks for more than is owed. */
function owe(person: Person, amount: number): void {
  person.outstanding = sumOf(person.outstanding, amount);
  const excess = remainingDue(person.bill) - Math.max(0, person.outstanding);
  if (paise(excess) > 0) creditBill(person.bill, excess);
}
