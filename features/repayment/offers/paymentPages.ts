import { EventLogger } from '../../../core/logging/EventLogger';
import type { ConfirmedPayment } from '../../../shared/repayment/payment/pendingRepayments';

const CLOSED = 'Your dues will be closed after we process your payment.';
const REACTIVATED = 'Your card will be reactivated after we process your payment.';
const PLANNED = 'We’ll update your payment plan within 24 to 48 hours.';

/**
 * Text about the next step after a payment, by repayment type. The text is empty for EMI conversions, because the page
 * shows the progress of the conversion instead.
 */
const nextSteps: Readonly<Record<string, string>> = {
  BALEMI: '',
  MAD_BALEMI: '',
  TPD_BALEMI: '',
  MAD_RACT: REACTIVATED,
  TAD_RACT: REACTIVATED,
  STTL: CLOSED,
  Partial_Paid_Settlement: 'This payment counts towards your settlement amount.',
  REP_MULTI_IMPACT: PLANNED,
  REP_MULTI_NOIMPACT: PLANNED,
  REP_NOIMPACT: CLOSED,
  REP_IMPACT: CLOSED,
};
export const nextStepAfter = (repaymentType = ''): string =>
  Object.hasOwn(nextSteps, repaymentType) ? nextSteps[repaymentType] : '';

const withoutNextStep: readonly unknown[] = ['STAB', 'Normal_Rep'];

/** Returns true if the bill is converted into EMIs after a payment of this type. */
export const isBalanceEmi = (repaymentType: string | undefined): boolean =>
  ['BALEMI', 'MAD_BALEMI', 'TPD_BALEMI'].includes(repaymentType ?? '');

/**
 * Returns the page that opens after the payment for a repayment offer: `DownPaymentSuccessScreen` if the payment
 * succeeded immediately and the offer has a next step, otherwise `RePaymentStatus`.
 */
export function pageAfter({
  payment,
  isLate,
}: ConfirmedPayment): 'RePaymentStatus' | 'DownPaymentSuccessScreen' {
  const repaymentType = payment.additionalData?.repaymentType;
  const hasNextStep = Object.hasOwn(nextSteps, repaymentType ?? '');
  if (!hasNextStep && !withoutNextStep.includes(repaymentType))
    EventLogger.statusEvent({
      statusKey: 'repaymentConstructStatus',
      statusValue: 'Not_Present',
      repaymentConstructType: repaymentType,
    });
  return hasNextStep && !isLate && payment.state === 'success'
    ? 'DownPaymentSuccessScreen'
    : 'RePaymentStatus';
}
