import { amountAt } from '../../core/helpers/money';
import { repaymentOffers } from '../../shared/repayment/repaymentOffers';

const amountOf = (name: string): number =>
  amountAt(`billedSummary.${name}`, repaymentOffers.getData()?.billDetails) ?? 0;

/** Returns the outstanding amount at the time of the overdue bill. */
export const billedOutstanding = (): number => amountOf('billedEnr');

/** Returns the amount that was repaid since the overdue bill. */
export const repaidSince = (): number => amountOf('repayments');
