import { booleanAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { EMI_SOURCE } from '../../../core/records/EMI_SOURCE';
import { type PreConversionData, planIdAt } from '../../../shared/emi/conversion/PreConversionData';

interface EmiOffer {
  text: string;
  /** Amount of the down payment. If no down payment is needed, the amount that is converted into EMIs. */
  amount: number;
  /** "TPD": total overdue amount. "MAD": minimum amount due. */
  downPaymentType: 'TPD' | 'MAD';
  isPaidFirst: boolean;
  preConversionData: PreConversionData;
}

/** Parses the offer to convert an overdue bill into EMIs. Returns undefined if amounts are missing. */
export function emiOfferOf(offer: unknown): EmiOffer | undefined {
  const isTotal = booleanAt('tpdEMIEligibile', offer);
  const unpaidTpd = amountAt('unpaidTpd', offer);
  const unpaidMad = amountAt('unpaidMad', offer);
  const txnAmount = amountAt('maxEligibleAmt', offer) ?? 0;
  if (isTotal === undefined || unpaidTpd === undefined || unpaidMad === undefined || !(txnAmount > 0))
    return undefined;
  const unpaid = isTotal ? unpaidTpd : unpaidMad;
  const isPaidFirst = unpaid !== 0;
  return {
    text: isPaidFirst ? 'Amount to pay first' : 'Amount to pay in EMIs',
    amount: isPaidFirst ? unpaid : txnAmount,
    downPaymentType: isTotal ? 'TPD' : 'MAD',
    isPaidFirst,
    preConversionData: {
      merchantName: stringAt('merchantName', offer) ?? 'Card bill',
      category: stringAt('category', offer),
      merchantLogo: null,
      txnAmount,
      amount: txnAmount,
      planId: planIdAt('planDetails[0].planId', offer),
      entityId: planIdAt('planDetails[0].entityId', offer),
      src: EMI_SOURCE.statementBalance,
      isBalance: true,
    },
  };
}
