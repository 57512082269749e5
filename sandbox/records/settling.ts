import { paise, sumOf } from './bill';
import { waiveRemainingDues } from './ledger';
import type { Person } from './person';
import type { Settlement } from './repaymentOffers';

// In a settlement, the customer only pays an agreed part of the dues. The rest is cancelled.

/** Types of repayment offers that cancel the rest of the dues after the customer has paid the agreed amount. */
const closing: readonly unknown[] = ['STTL', 'REP_IMPACT', 'REP_NOIMPACT'];

/**
 * Cancels the rest of the dues if the customer has paid the part that was agreed in a settlement or repayment offer.
 * `amount` is the latest payment. `paid` is the total of all payments of the type `kind` since the last bill.
 */
export function settleDues(
  person: Person,
  { amount, paid, kind }: { amount: number; paid: number; kind?: string },
): void {
  const { settlement, repaymentOffers } = person;
  if (settlement) {
    payInstalments(settlement, amount);
    if (settlement.schedule.some(({ percentageMonthlyPaid }) => percentageMonthlyPaid < 100)) return;
  } else {
    const offers = Object.values(repaymentOffers) as { repaymentContextType: string; amount?: number }[];
    const agreed = offers.find((each) => each.repaymentContextType === kind);
    if (!closing.includes(kind) || !agreed?.amount || paid < agreed.amount) return;
  }
  Object.assign(person, { settlement: undefined, repaymentOffers: {} });
  waiveRemainingDues(person);
}

/** Divides a payment between the monthly parts of a settlement, oldest part first. */
function payInstalments({ schedule }: Settlement, amount: number): void {
  let left = amount;
  for (const month of schedule) {
    const part = Math.min(left, sumOf(month.scheduleAmount, -month.paidAmount));
    left = sumOf(left, -part);
    month.paidAmount = sumOf(month.paidAmount, part);
    month.percentageMonthlyPaid = Math.floor((paise(month.paidAmount) * 100) / paise(month.scheduleAmount));
  }
}
