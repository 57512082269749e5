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

/** Rent payment from the backend, which may leave out some of the fields. */
export interface RentPayment {
  orderNo: string;
  /** "INITIATE": payment by card. "TRANSFER": transfer to the landlord. "REFUND": refund to the card. */
  stage: string;
  /** "PENDING", "SUCCESS" or "FAIL". */
  status: string;
  recipientName: string;
  paidFor?: string;
  rentAmount?: number;
  /** Fee including GST. */
  fee?: number;
  totalAmount?: number;
  /** Time of the payment, as a timestamp in milliseconds. Undefined until the rent is paid. */
  paidAt?: number;
  /** Formatted time of the payment, "| 5 March, 3:07 PM". "" if the rent isn't paid yet, or if the time is incomplete. */
  paidTime: string;
}

/** Parses [year, month, day, hour, minute, second, fraction]. The second and the fraction may be missing. */
function readDate(paidDate: readonly unknown[] = []): Date | undefined {
  const isTime = paidDate.length >= 5 && paidDate.length <= 7;
  if (!isTime || !paidDate.every((part) => typeof part === 'number')) return undefined;
  // The cast is safe, because each part was checked above.
  const [year, month, day, hour, minute] = paidDate as number[];
  return new Date(year, month - 1, day, hour, minute);
}

/** Returns the time of a payment. The backend leaves out the second and the fraction if they are 0. */
function momentOf(paidDate: readonly unknown[] | undefined): number | undefined {
  const date = readDate(paidDate);
  return date && momentInIndia(date, date.getHours(), date.getMinutes()).getTime();
}

/** Formats the time of a payment: "| 5 March, 3:07 PM". Returns "" if one of the seven numbers is missing. */
export function renderDate(paidDate: readonly unknown[] | undefined): string {
  const date = paidDate?.length === 7 ? readDate(paidDate) : undefined;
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

/** Parses the response with the status of one payment. Throws an error if the stage or the status is missing. */
export function askedPaymentOf(answer: unknown, orderNo: string): RentPayment {
  const payment = paymentOf(recordValidator(answer), orderNo);
  required(payment.stage || undefined, 'stage');
  required(payment.status || undefined, 'status');
  return payment;
}

/**
 * Returns the state of a rent payment. An unknown status counts as pending, because customers may pay again if they
 * read "failed".
 */
export const stateOf = ({ stage, status }: Pick<RentPayment, 'stage' | 'status'>): OrderStateName =>
  stateByStage({
    stage: stage === 'TRANSFER' ? 'PURCHASED' : stage,
    status: status === 'FAIL' || status === 'SUCCESS' ? status : 'PENDING',
  });

/** Returns a name for a rent payment that messages can use: "Your rent to Ravi Kumar, ₹ 18,212.40". */
export function nameOfRent(landlord: string | undefined, amount: number | undefined): string {
  const rent = `Your rent to ${landlord || 'your landlord'}`;
  return amount ? `${rent}, ${getMoney(amount)}` : rent;
}

/** Returns the texts and the icon state of a payment. A refund is neither good nor bad, so `isGood` is null. */
export function lookOf(payment: Pick<RentPayment, 'stage' | 'status'>) {
  const { means, tone, rent } = orderStates[stateOf(payment)];
  return { ...rent, isGood: means === 'bought' ? true : tone === 'bad' ? false : null };
}
