import { daysFromNow, monthsAfter } from './dates';

/** Mandate that allows a merchant to debit the card automatically. */
export interface CardMandateRecord {
  id: string;
  mandate_id: string;
  merchant: string;
  merchantLogo: string;
  category: string;
  amount: number;
  max_amount: number;
  status: 'activated' | 'cancelled';
  custNickName: string;
  mandateRenewal: string;
  startdate: string;
  frequency: string;
  interval: number;
  mandaterequest: string;
  /**
   * Next debit, which the customer must approve. `answer` is the customer's decision, or undefined until the customer
   * decides.
   */
  debit?: { notification_id: string; amount: number; day: string; answer?: string };
}

export const cardMandate = (
  details: Partial<CardMandateRecord> & Pick<CardMandateRecord, 'mandate_id' | 'merchant' | 'amount'>,
): CardMandateRecord => ({
  id: details.mandate_id,
  merchantLogo: '',
  category: 'Entertainment',
  max_amount: 0,
  status: 'activated',
  custNickName: '',
  mandateRenewal: '',
  startdate: daysFromNow(-300),
  frequency: 'MONTHLY',
  interval: 1,
  mandaterequest: 'paygate',
  ...details,
});

/** Returns a mandate whose next debit the customer must approve. */
export const waitingMandate = (
  details: Parameters<typeof cardMandate>[0],
  debited = details.amount,
): CardMandateRecord =>
  cardMandate({
    ...details,
    debit: { notification_id: `nt-${details.mandate_id}`, amount: debited, day: daysFromNow(4) },
  });

const MONTHS: Readonly<Record<string, number>> = { MONTHLY: 1, QUARTERLY: 3, YEARLY: 12 };
const monthsBetween = ({ frequency, interval }: CardMandateRecord) => (MONTHS[frequency] ?? 1) * interval;

/** Returns the days on which the merchant debits the card, from the mandate's start until `until`, latest first. */
export function debitDays(mandate: CardMandateRecord, until: string): string[] {
  const days: string[] = [];
  for (let months = 0; ; months += monthsBetween(mandate)) {
    const day = monthsAfter(mandate.startdate, months);
    if (day > until) return days;
    days.unshift(day);
  }
}

/** Replaces a past debit with the next debit, which the customer must approve. */
export function awaitNextDebit(mandate: CardMandateRecord): void {
  const { debit, mandate_id } = mandate;
  if (!debit) return;
  const day = monthsAfter(debit.day, monthsBetween(mandate));
  mandate.debit = { notification_id: `nt-${mandate_id}-${day}`, amount: debit.amount, day };
}
