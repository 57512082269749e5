import { paise, sumOf } from './bill';
import { waiveRest } from './ledger';
import type { Person } from './person';
import type { Settlement } from './repaymentOffers';

// Dues that end with less than all of them, once the agreed part is paid.

/** Each offer's kind in the words of its payments. */
const closing: readonly unknown[] = ['STTL', 'REP_IMPACT', 'REP_NOIMPACT'];

/** Money has come in. `paid`: since the last bill, for that kind of offer. */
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
  waiveRest(person);
}

/** The oldest first. */
function payInstalments({ schedule }: Settlement, amount: number): void {
  let left = amount;
  for (const month of schedule) {
    const part = Math.min(left, sumOf(month.scheduleAmount, -month.paidAmount));
    left = sumOf(left, -part);
    month.paidAmount = sumOf(month.paidAmount, part);
    month.percentageMonthlyPaid = Math.floor((paise(month.paidAmount) * 100) / paise(month.scheduleAmount));
  }
}
