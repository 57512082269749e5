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

/** How a rent stands, as customers read it. */
export const rentStates = {
  unclear: {
    text: 'Initiated',
    note: 'We don’t know of a payment yet. If you have paid, there is no need to pay again.',
    isGood: null,
  },
  paid: {
    text: 'Paid',
    note: 'Your card has paid. Your landlord doesn’t have the money yet.',
    isGood: null,
  },
  arrived: { text: 'Success', note: 'Your landlord has the money.', isGood: true },
  failed: {
    text: 'Failed',
    note: 'Your landlord wasn’t paid. If your card was charged, the money comes back.',
    isGood: false,
  },
  returning: {
    text: 'Refund Initiated',
    note: 'Your landlord wasn’t paid. The money is on its way back to your card.',
    isGood: null,
  },
  returned: {
    text: 'Refund Successful',
    note: 'Your landlord wasn’t paid. The money is back on your card.',
    isGood: null,
  },
  stuck: {
    text: 'Refund Failed',
    note: 'Your landlord wasn’t paid, and the money isn’t back on your card yet. Please write to us.',
    isGood: false,
  },
} as const;
type RentState = keyof typeof rentStates;

const byStage: Readonly<Record<string, { PENDING: RentState; SUCCESS: RentState; FAIL: RentState }>> = {
  INITIATE: { PENDING: 'unclear', SUCCESS: 'paid', FAIL: 'failed' },
  TRANSFER: { PENDING: 'paid', SUCCESS: 'arrived', FAIL: 'failed' },
  REFUND: { PENDING: 'returning', SUCCESS: 'returned', FAIL: 'stuck' },
};

/** Whoever reads "failed" may pay once more: a word that we don't know says that it is open. */
export function stateOf({ stage, status }: Pick<RentPayment, 'stage' | 'status'>): RentState {
  const states = Object.hasOwn(byStage, stage) ? byStage[stage] : undefined;
  if (!states) return 'unclear';
  return status === 'FAIL' || status === 'SUCCESS' ? states[status] : states.PENDING;
}

/** Whether the company has still something to do for it. */
export const isOpen = (state: RentState): boolean => ['unclear', 'paid', 'returning'].includes(state);
