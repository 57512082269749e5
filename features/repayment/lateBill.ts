import { amountAt } from '../../core/helpers/money';
import { repaymentOffers } from '../../shared/repayment/repaymentOffers';

const amountOf = (name: string): number =>
  amountAt(`billedSummary.${name}`, repaymentOffers.getData()?.billDetails) ?? 0;

/** Returns the amount that was outstanding when the overdue bill was created. Later payments aren't subtracted. */
export const billedOutstanding = (): number => amountOf('billedEnr');

/** Returns the amount that the customer has repaid since the overdue bill was created. */
export const repaidSince = (): number => amountOf('repayments');
