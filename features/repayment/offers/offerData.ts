/*
 * Holds the look of each kind of repayment offer and reads its amount from the backend's answer.
 * `shownOffers` narrows the backend's keys with `isOfferKind` and then calls the `tile` function
 * of each remaining kind, where undefined means that the offer stays hidden. `useOfferedAmounts`
 * calls the same `tile` functions to refresh an amount, so a change to one of them affects both
 * the list and the payment page.
 */
import { objectAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import type { RepaymentOfferKind } from '../../../shared/repayment/RepaymentOfferState';
import type { IconName } from '../../../ui/icons/Icon';
import { emiOfferOf } from './emiOffer';

interface AmountTile {
  text: string;
  amount: number;
}

interface OfferLook {
  icon: IconName;
  title: string;
  intro?: string;
  descriptionPoints?: readonly string[];
  note?: string;
  btnText: string;
  /** True to show the total outstanding amount beside the tile. */
  showsOutstanding?: boolean;
  /** Returns the text and amount of the tile, or undefined if the backend's offer contains no amount. */
  tile: (offer: unknown) => AmountTile | undefined;
}

/**
 * Called once per entry while the table is built, which fixes the text. The function that it
 * returns reads the amount later, for each offer.
 */
const payNow = (text: string) => (offer: unknown) => {
  const amount = amountAt('amount', offer);
  // An amount of 0 counts as missing, so the offer is hidden instead of asking for a payment of 0.
  return amount ? { text, amount } : undefined;
};

/**
 * The `Record` type requires an entry for each `RepaymentOfferKind`. The keys are also the list
 * that `isOfferKind` checks at runtime. Their order has no effect on the page, because
 * `shownOffers` follows the backend's order.
 */
export const offerData: Readonly<Record<RepaymentOfferKind, OfferLook>> = {
  MULTISHOT_REPAYMENT_PLAN: {
    icon: 'calendar-today',
    title: 'Pay in parts',
    intro: 'Pay in equal parts over your chosen tenure, with zero interest.',
    btnText: 'Proceed',
    tile(offer) {
      const first = amountAt('option.downPaymentAmount', offer);
      // Without `paymentInfo` the offer is hidden, even if it has a first payment. A first payment
      // of 0 is kept, unlike in `payNow`.
      const hasTenures = objectAt('option.paymentInfo', offer) !== undefined;
      return first !== undefined && hasTenures ? { text: 'First payment', amount: first } : undefined;
    },
  },
  EMI: {
    icon: 'insert-chart',
    title: 'Convert your bill to EMIs',
    note: 'You can choose the number of months for your EMIs.',
    btnText: 'See EMI plans',
    tile: emiOfferOf,
  },
  OVERDUE_REACTIVATION: {
    icon: 'credit-card',
    title: 'Use your card again',
    descriptionPoints: ['Pay your overdue amount to reactivate your card.'],
    btnText: 'Pay now',
    tile: payNow('Amount to pay'),
  },
  REPAYMENT_STAB: {
    icon: 'security',
    title: 'Pay towards your overdue bill',
    descriptionPoints: [
      'You can pay this amount now. If your bill is higher, you still need to pay the rest.',
    ],
    btnText: 'Pay now',
    tile: payNow('Amount to pay'),
  },
  NOIMPACT_REPAYMENT_PLAN: {
    icon: 'check-circle',
    title: 'Pay once, protect your credit score',
    note: 'Pay this amount once, and all your dues are closed. This won’t affect your credit report.',
    btnText: 'Proceed',
    showsOutstanding: true,
    tile: payNow('Amount to pay'),
  },
  ONESHOT_REPAYMENT_PLAN: {
    icon: 'check-circle',
    title: 'Pay once',
    note: 'Pay this amount once, and all your dues are closed. This will show in your credit report and may lower your credit score.',
    btnText: 'Proceed',
    showsOutstanding: true,
    tile: payNow('Amount to pay'),
  },
  SETTLEMENT: {
    icon: 'receipt',
    title: 'Close your dues',
    intro: 'You can pay the full amount, or settle your dues for a lower amount.',
    btnText: 'Choose',
    tile: payNow('Lower amount'),
  },
};

/**
 * Checks own keys only, so an inherited name such as "toString" isn't taken for an offer.
 */
export const isOfferKind = (kind: string): kind is RepaymentOfferKind => Object.hasOwn(offerData, kind);

/** Returns the kinds of offers that can be shown, in the backend's order. Offers without an amount are left out. */
export const shownOffers = (offers: Record<string, unknown>): RepaymentOfferKind[] =>
  Object.keys(offers)
    .filter(isOfferKind)
    .filter((kind) => offerData[kind].tile(offers[kind]) !== undefined);
