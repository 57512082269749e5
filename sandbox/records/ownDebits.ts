import { remainingDue, remainingMinimum } from './bill';
import { awaitNextDebit, debitDays } from './cardMandate';
import { daysAfter, daysFromNow, monthsAfter } from './dates';
import { type Booking, billPayment } from './ledger';
import type { Person } from './person';

/**
 * Returns the automatic payments of the last month, oldest first: the AutoPay payment of the bill, and debits by
 * merchants.
 */
export function ownDebits(person: Person): Booking[] {
  const until = daysFromNow(-1);
  const since = monthsAfter(until, -1);
  const debits = person.mandates
    .filter(({ status }) => status === 'activated')
    .flatMap((mandate): Booking[] => {
      const { merchant, category, amount, debit } = mandate;
      const at = (day: string) => ({ merchant, category, amount, transactionDateTime: `${day}T04:30:00` });
      if (!debit)
        return debitDays(mandate, until)
          .filter((day) => day > since)
          .map(at);
      if (debit.day > until) return [];
      awaitNextDebit(mandate);
      return debit.answer === 'SUCCESS' ? [{ ...at(debit.day), amount: debit.amount }] : [];
    });
  return [...autoPayment(person), ...debits].sort((a, b) =>
    String(a.transactionDateTime).localeCompare(String(b.transactionDateTime)),
  );
}

/** Returns the AutoPay payment of the last bill. Returns an empty array if AutoPay is off or nothing is due. */
function autoPayment({ bill: last, billMandate: mandate }: Person): Booking[] {
  if (mandate?.status !== 'ACTIVE' && mandate?.status !== 'EXPIRING') return [];
  const day = daysAfter(last.dueDate, mandate.debitDay);
  if (mandate.end_date < daysFromNow(0)) mandate.status = 'EXPIRED';
  const amount = mandate.debit_type === 'TAD' ? remainingDue(last) : remainingMinimum(last);
  if (amount <= 0 || day > mandate.end_date) return [];
  const transactionDateTime = `${day}T09:00:00`;
  const isAllowed = amount <= mandate.max_amount;
  mandate.debits.unshift({
    createdAt: transactionDateTime,
    amount,
    status: isAllowed ? 'success' : 'failed',
  });
  return isAllowed ? [{ ...billPayment(amount), transactionDateTime }] : [];
}
