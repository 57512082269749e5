import { amountAt } from '../../core/helpers/money';
import { RepaymentOfferState } from '../../shared/repayment/RepaymentOfferState';

const amountOf = (name: string): number =>
  amountAt(`billedSummary.${name}`, RepaymentOfferState.billDetails) ?? 0;

/** What the customer owed when the late bill came. */
export const billedOutstanding = (): number => amountOf('billedEnr');

/** What was repaid since. */
export const repaidSince = (): number => amountOf('repayments');
