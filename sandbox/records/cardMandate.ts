import { daysFromNow, monthsAfter } from './dates';

/** By which a merchant debits the card by itself. */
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
  /** A debit that needs the customer's yes, and what they said. */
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

/** One that takes more than the customer or the bank allows without being asked. */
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

/** The days on which the merchant was to debit the card by then, the latest first. */
export function debitDays(mandate: CardMandateRecord, until: string): string[] {
  const days: string[] = [];
  for (let months = 0; ; months += monthsBetween(mandate)) {
    const day = monthsAfter(mandate.startdate, months);
    if (day > until) return days;
    days.unshift(day);
  }
}

/** That debit is past. Of the next one the customer is asked again. */
export function awaitNextDebit(mandate: CardMandateRecord): void {
  const { debit, mandate_id } = mandate;
  if (!debit) return;
  const day = monthsAfter(debit.day, monthsBetween(mandate));
  mandate.debit = { notification_id: `nt-${mandate_id}-${day}`, amount: debit.amount, day };
}
