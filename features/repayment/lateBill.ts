import { amountAt } from '../../core/helpers/money';
import { repaymentOffers } from '../../shared/repayment/repaymentOffers';

const amountOf = (name: string): number =>
  amountAt(`billedSummary.${name}`, repaymentOffers.getData()?.billDetails) ?? 0;

/** What the customer owed when the late bill came. */
export const billedOutstanding = (): number => amountOf('billedEnr');

/** What was repaid since. */
export const repaidSince = (): number => amountOf('repayments');
