import { recordValidator, required } from '../../../core/errors/basicValidators';
import {
  formatDateToDayOfMonthAndMonthName,
  getFormattedDate,
  momentInIndia,
} from '../../../core/helpers/dates';
import { arrayAt, idAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { type OrderStateName, orderStates, stateByStage } from '../../../shared/orders/orderStates';
import { getMoney } from '../../../ui/money/getMoney';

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
  /** In milliseconds; undefined until it is paid. */
  paidAt?: number;
  /** "| 5 March, 3:07 PM"; empty until it is paid. */
  paidTime: string;
}

/** From [year, month, day, hour, minute, second, fraction]. */
function readDate(paidDate: readonly unknown[] | undefined): Date | undefined {
  if (paidDate?.length !== 7 || !paidDate.every((part) => typeof part === 'number')) return undefined;
  const [year, month, day, hour, minute] = paidDate as number[]; // Just looked at.
  return new Date(year, month - 1, day, hour, minute);
}

function momentOf(paidDate: readonly unknown[] | undefined): number | undefined {
  const date = readDate(paidDate);
  return date && momentInIndia(date, date.getHours(), date.getMinutes()).getTime();
}

export function renderDate(paidDate: readonly unknown[] | undefined): string {
  const date = readDate(paidDate);
  const time = date && getFormattedDate({ date, format: 'h:mm A' });
  return time ? `| ${formatDateToDayOfMonthAndMonthName(date)}, ${time}` : '';
}

const paymentOf = (record: object, orderNo: string): RentPayment => ({
  orderNo,
  stage: stringAt('stage', record) ?? '',
  status: stringAt('status', record) ?? '',
  recipientName: stringAt('recipientName', record) ?? '',
  paidFor: stringAt('paidFor', record),
  rentAmount: amountAt('rentAmount', record),
  fee: amountAt('fee', record),
  totalAmount: amountAt('totalAmount', record),
  paidAt: momentOf(arrayAt('paidDate', record)),
  paidTime: renderDate(arrayAt('paidDate', record)),
});

export const listedPaymentOf = (record: object): RentPayment =>
  paymentOf(record, idAt('orderNo', record) ?? '');

/** The one that was asked for. An answer that doesn't say how it stands is none. */
export function askedPaymentOf(answer: unknown, orderNo: string): RentPayment {
  const payment = paymentOf(recordValidator(answer), orderNo);
  required(payment.stage || undefined, 'stage');
  required(payment.status || undefined, 'status');
  return payment;
}

/**
 * A rent goes to its landlord where other orders are placed. A customer who reads "failed" may pay once more: a status
 * that this app doesn't know says that it is open.
 */
export const stateOf = ({ stage, status }: Pick<RentPayment, 'stage' | 'status'>): OrderStateName =>
  stateByStage({
    stage: stage === 'TRANSFER' ? 'PURCHASED' : stage,
    status: status === 'FAIL' || status === 'SUCCESS' ? status : 'PENDING',
  });

/** "Your rent to Ravi Kumar, ₹ 18,212.40" */
export function nameOfRent(landlord: string | undefined, amount: number | undefined): string {
  const rent = `Your rent to ${landlord || 'your landlord'}`;
  return amount ? `${rent}, ${getMoney(amount)}` : rent;
}

/** How it stands, as customers read it. Its mark speaks of the landlord: money that came back is neither good nor bad. */
export function lookOf(payment: Pick<RentPayment, 'stage' | 'status'>) {
  const { means, tone, rent } = orderStates[stateOf(payment)];
  return { ...rent, isGood: means === 'bought' ? true : tone === 'bad' ? false : null };
}
