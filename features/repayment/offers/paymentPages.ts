import { EventLogger } from '../../../core/logging/EventLogger';
import type { SettledPayment } from '../../../shared/repayment/payment/pay';

/** The payments after which the customer hears more than that the money came in. */
const withNextStep: readonly unknown[] = [
  'BALEMI',
  'MAD_BALEMI',
  'TPD_BALEMI',
  'MAD_RACT',
  'TAD_RACT',
  'STTL',
  'Partial_Paid_Settlement',
  'REP_MULTI_IMPACT',
  'REP_MULTI_NOIMPACT',
  'REP_NOIMPACT',
  'REP_IMPACT',
];
const withoutNextStep: readonly unknown[] = ['STAB', 'Normal_Rep'];

/** They turn the bill into EMIs. */
export const isBalanceEmi = (repaymentType: string | undefined): boolean =>
  ['BALEMI', 'MAD_BALEMI', 'TPD_BALEMI'].includes(repaymentType ?? '');

/** Where a payment for an offer leads. Only money that came in at once goes on to the offer's next step. */
export function pageAfter({
  payment,
  isLate,
}: SettledPayment): 'RePaymentStatus' | 'DownPaymentSuccessScreen' {
  const repaymentType = payment.additionalData?.repaymentType;
  const hasNextStep = withNextStep.includes(repaymentType);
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
