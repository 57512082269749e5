/*
 * Builds the list of card benefits in display order: it fills the interest rate into one text and
 * then drops the entries that are reserved for another product.
 */
import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';
import type { Benefit } from '../../../shared/decision/offer/CardHoldersOffer';

const { QVL, QVL_NO_FD } = PRODUCT_CONSTANTS.securedProducts;

/** Returns the benefits of a card that is secured by a deposit. Benefits with `only` belong to only one product. */
export function benefitsOf(product: string | null, interestRate: number | null): readonly Benefit[] {
  // A rate of 6.5 becomes "6.50". Null and 0 both fall back to the general text, so the line never
  // reads "0.00%".
  const rate = interestRate ? interestRate.toFixed(2) : 'Up to 7.1';
  const all: (Benefit & { only?: string })[] = [
    {
      icon: 'insert-chart',
      text: `${rate}% interest rate on FD`,
      subText2: 'Earn while you spend. Close your FD anytime.',
      only: QVL,
    },
    {
      icon: 'credit-card',
      text: 'Zero fees digital credit card',
      subText2: 'Control your card features from our Smart App.',
      only: QVL_NO_FD,
    },
    {
      icon: 'star',
      text: 'Improve your credit score',
      subText2: 'Increase chances of getting future loans/cards.',
      only: QVL,
    },
    {
      icon: 'receipt',
      text: 'Enjoy powerful EMI feature',
      subText2: 'Convert spends to EMI. Manage all EMIs from the app.',
    },
    {
      icon: 'redeem',
      text: 'Get Rewarded for Spends',
      subText2: 'Enjoy unique 5X rewards, Merchant offers, 1% Forex',
    },
    {
      icon: 'account-balance',
      text: 'Earn while you spend',
      subText2: 'Enjoy the benefits of a credit card while earning interest on your FD',
      only: QVL_NO_FD,
    },
  ];
  // Keeps the order of `all`. Each of the two products gets four benefits: two shared and two of
  // its own. Null or an unknown product gets only the two shared ones.
  return all.filter(({ only }) => !only || only === product);
}
