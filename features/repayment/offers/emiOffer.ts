import { booleanAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { EMI_SOURCE } from '../../../core/records/EMI_SOURCE';
import { type PreConversionData, planIdAt } from '../../../shared/emi/conversion/PreConversionData';

interface EmiOffer {
  text: string;
  /** What is paid first, or what becomes EMIs where nothing is. */
  amount: number;
  /** "TPD": the total that is late, "MAD": the minimum amount due. */
  downPaymentType: 'TPD' | 'MAD';
  isPaidFirst: boolean;
  preConversionData: PreConversionData;
}

/** The offer to turn a late bill into EMIs; undefined for one that lacks its amounts. */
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
    text: isPaidFirst ? 'Pay first' : 'In EMIs',
    amount: isPaidFirst ? unpaid : txnAmount,
    downPaymentType: isTotal ? 'TPD' : 'MAD',
    isPaidFirst,
    preConversionData: {
      merchantName: stringAt('merchantName', offer) ?? 'Quorvel bill',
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
