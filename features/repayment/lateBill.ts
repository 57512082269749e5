import { amountAt } from '../../core/helpers/money';
import { repaymentOffers } from '../../shared/repayment/repaymentOffers';

const amountOf = (name: string): number =>
  amountAt(`billedSummary.${name}`, repaymentOffers.getData()?.billDetails) ?? 0;

/** Returns the outstanding amount on the overdue bill, without later payments. */
export const billedOutstanding = (): number => amountOf('billedEnr');

/** Returns the amount that the customer has repaid since the overdue bill. */
export const repaidSince = (): number => amountOf('repayments');
