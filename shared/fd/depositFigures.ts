import { PRODUCT_CONSTANTS } from '../../core/records/PRODUCT_CONSTANTS';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { FdDetailsState } from './FdDetailsState';

// Calculations for fixed deposits. Amounts are in rupees, interest rates in percent per year and tenures in years. A
// multiplier is the credit limit for each rupee of the deposit.

type Figure = number | string | null | undefined;

interface Terms {
  days: number | null;
  /** Number of times per year that the bank adds interest to the deposit. */
  periods: number;
}

const { banks, variants } = PRODUCT_CONSTANTS;
const yearly: Terms = { days: null, periods: 1 };
const termsByBank = new Map<string | null, Terms>([
  [banks.SBM, { days: 390, periods: 4 }],
  [banks.FED, { days: 365, periods: 4 }],
]);
const termsOfTheBank = () => termsByBank.get(GLOBAL_DATA.bankCode) ?? yearly;

/** Returns the value of a deposit at the end of its tenure. NaN if an argument is missing. */
export function calculateFdInterest(deposit: {
  fdAmount?: Figure;
  rateOfInt?: Figure;
  tenure?: Figure;
}): number {
  const [amount, rate, years] = [deposit.fdAmount, deposit.rateOfInt, deposit.tenure].map(Number);
  const { periods } = termsOfTheBank();
  return amount * (1 + rate / 100 / periods) ** (periods * years);
}

/**
 * Formats the tenure of a deposit: "390 days" or "1 Year". Only strings get a plural: "3" → "3 years", but 3 → "3
 * Year".
 */
export function getTenure(tenure: number | string | null | undefined): string {
  const { days } = termsOfTheBank();
  if (days) return `${days} days`;
  if (typeof tenure === 'string' && tenure !== '')
    return `${tenure} ${Number(tenure) > 1 ? 'years' : 'year'}`;
  return `${tenure || 1} Year`;
}

/**
 * Returns true if the customer gets a metal card, because the bank has offered one or because the deposit is large
 * enough. If `forAmt` is true, only the amount of the deposit counts.
 */
export function getMetalStatus({ amount, forAmt }: { amount?: Figure; forAmt?: boolean } = {}): boolean {
  if (GLOBAL_DATA.shortCode === variants.MC && forAmt !== true) return true;
  const { isVisible, amountRequiredToUnlock } = FdDetailsState.config.metalStatus;
  return isVisible && Number(amount ?? 0) >= amountRequiredToUnlock;
}

export function getCreditLimit({
  amount = 0,
  multiplier = 1.1,
}: {
  amount?: Figure;
  multiplier?: Figure;
} = {}): number {
  return Number.parseFloat(String(amount)) * Number.parseFloat(String(multiplier));
}

/** Sets the smallest and largest amount of the first deposit, in rupees. */
export function updateFDSelection(smallest: number, largest: number): void {
  Object.assign(FdDetailsState.config.onboarding, {
    FD_MINIMUM: smallest,
    FD_MAXIMUM: largest,
    isKnown: true,
  });
}

const none = '- %';

export const interestText = (rate: number | undefined): string => (rate ? `${rate}%` : none);

/**
 * Formats a multiplier as a percentage without decimals: 1.1 → "110%". `toFixed` removes the floating point error
 * first, because 1.15 * 100 is 114.99999999999999.
 */
export const limitText = (multiplier: number | undefined): string =>
  multiplier ? `${Math.trunc(Number((multiplier * 100).toFixed(2)))}%` : none;
