import { needed, recordValidator } from '../../../core/errors/basicValidators';
import { formatDateToDayOfMonthAndMonthName, getFormattedDate } from '../../../core/helpers/dates';
import { idAt, listAt, textAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';

/** A rent that was paid, or that somebody has begun to pay. */
export interface RentPayment {
  orderNo: string;
  /** "INITIATE" while the card pays, then "TRANSFER" to the landlord, or "REFUND". */
  stage: string;
  /** "PENDING", "SUCCESS" or "FAIL". */
  status: string;
  recipientName: string;
  paidFor?: string;
  rentAmount?: number;
  /** With its tax. */
  fee?: number;
  totalAmount?: number;
  /** "| 5 March, 3:07 PM"; empty until it is paid. */
  paidTime: string;
}

/** From [year, month, day, hour, minute, second, fraction]. */
export function renderDate(paidDate: readonly unknown[] | undefined): string {
  if (paidDate?.length !== 7 || !paidDate.every((part) => typeof part === 'number')) return '';
  const [year, month, day, hour, minute] = paidDate as number[]; // Just looked at.
  const date = new Date(year, month - 1, day, hour, minute);
  const time = getFormattedDate({ date, format: 'h:mm A' });
  return time && `| ${formatDateToDayOfMonthAndMonthName(date)}, ${time}`;
}

const paymentOf = (record: object, orderNo: string): RentPayment => ({
  orderNo,
  stage: textAt('stage', record) ?? '',
  status: textAt('status', record) ?? '',
  recipientName: textAt('recipientName', record) ?? '',
  paidFor: textAt('paidFor', record),
  rentAmount: amountAt('rentAmount', record),
  fee: amountAt('fee', record),
  totalAmount: amountAt('totalAmount', record),
  paidTime: renderDate(listAt('paidDate', record)),
});

export const listedPaymentOf = (record: object): RentPayment =>
  paymentOf(record, idAt('orderNo', record) ?? '');

/** The one that was asked for. An answer that doesn't say how it stands is none. */
export function askedPaymentOf(answer: unknown, orderNo: string): RentPayment {
  const payment = paymentOf(recordValidator(answer), orderNo);
  needed(payment.stage || undefined, 'stage');
  needed(payment.status || undefined, 'status');
  return payment;
}

/** How it stands: good, bad, or null while that is open. A refund is neither. */
export function determineState({ stage, status }: Pick<RentPayment, 'stage' | 'status'>): boolean | null {
  if (status === 'FAIL') return false;
  return stage === 'TRANSFER' && status === 'SUCCESS' ? true : null;
}

const stateTexts: Readonly<Record<string, { PENDING: string; SUCCESS: string; FAIL: string }>> = {
  REFUND: { PENDING: 'Refund Initiated', SUCCESS: 'Refund Successful', FAIL: 'Refund Failed' },
  INITIATE: { PENDING: 'Initiated', SUCCESS: 'Initiated', FAIL: 'Failed' },
  TRANSFER: { PENDING: 'Initiated', SUCCESS: 'Success', FAIL: 'Failed' },
};

/** Whoever reads "failed" may pay once more: a word that we don't know says that it is open. */
export function determineStateText({ stage, status }: Pick<RentPayment, 'stage' | 'status'>): string {
  const texts = Object.hasOwn(stateTexts, stage) ? stateTexts[stage] : undefined;
  if (!texts) return 'Initiated';
  return status === 'FAIL' || status === 'SUCCESS' ? texts[status] : texts.PENDING;
}

/** Whether the company has still something to do for it. */
export const isOpen = (payment: Pick<RentPayment, 'stage' | 'status'>): boolean =>
  determineState(payment) === null && determineStateText(payment) !== 'Refund Successful';

/** What that means for the customer's money. */
const notes: Readonly<Record<string, string>> = {
  'Refund Initiated': 'Your landlord wasn’t paid. The money is on its way back to your card.',
  'Refund Successful': 'Your landlord wasn’t paid. The money is back on your card.',
  'Refund Failed':
    'Your landlord wasn’t paid, and the money isn’t back on your card yet. Please write to us.',
  Initiated: 'Your landlord doesn’t have the money yet.',
  Success: 'Your landlord has the money.',
  Failed: 'Your landlord wasn’t paid. If your card was charged, the money comes back.',
};
export const noteOn = (payment: Pick<RentPayment, 'stage' | 'status'>): string =>
  notes[determineStateText(payment)];
