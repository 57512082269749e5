/*
 * Records a purchase by changing the given customer in place: it deducts any points first, then
 * adds the card amount to the debt and puts a transaction at the front of the list.
 */
import { daysFromNow } from './dates';
import type { Person } from './person';
import { usedPoints } from './rewards';
import { type Transaction, transaction } from './transaction';

interface Booking extends Partial<Transaction> {
  merchant: string;
  amount: number;
  /** Points that pay beside the card. */
  pointsSpent?: number;
}

/** What somebody has bought with the card, and with points. */
export function book(person: Person, { pointsSpent = 0, ...details }: Booking): void {
  if (pointsSpent > 0) {
    person.rewardPoints -= pointsSpent;
    const { merchant: displayText } = details;
    person.rewards.used.unshift(usedPoints({ displayText, rewardPoints: pointsSpent }));
  }
  // A purchase paid with points alone creates no transaction.
  if (details.amount === 0) return;
  person.outstanding = Math.round((person.outstanding + details.amount) * 100) / 100;
  const transactionId = `4130000${String(person.transactions.length).padStart(5, '0')}`;
  const transactionDateTime = `${daysFromNow(0)}T12:00:00`;
  // `details` comes last, so a booking can override the generated id and date.
  person.transactions.unshift(transaction({ transactionId, transactionDateTime, ...details }));
}
