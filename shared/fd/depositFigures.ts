import { PRODUCT_CONSTANTS } from '../../core/records/PRODUCT_CONSTANTS';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { FdDetailsState } from './FdDetailsState';

// What a deposit buys and earns. Rupees, percent a year, years; a multiplier is the credit limit for each rupee.

/** As answers and pages have them: a number, or one written as text. */
type Figure = number | string | null | undefined;

interface Terms {
  days: number | null;
  /** How often a year the interest is added to the deposit. */
  periods: number;
}

const { banks, variants } = PRODUCT_CONSTANTS;
const yearly: Terms = { days: null, periods: 1 };
const termsByBank = new Map<string | null, Terms>([
  [banks.SBM, { days: 390, periods: 4 }],
  [banks.FED, { days: 365, periods: 4 }],
]);
const termsOfTheBank = () => termsByBank.get(GLOBAL_DATA.bankCode) ?? yearly;

/** What the deposit has grown to in the end. NaN where a figure is missing: then there is nothing to show. */
export function calculateFdInterest(deposit: {
  fdAmount?: Figure;
  rateOfInt?: Figure;
  tenure?: Figure;
}): number {
  const [amount, rate, years] = [deposit.fdAmount, deposit.rateOfInt, deposit.tenure].map(Number);
  const { periods } = termsOfTheBank();
  return amount * (1 + rate / 100 / periods) ** (periods * years);
}

/** "390 days", "1 Year"; the years as text are counted: "3 years". */
export function getTenure(tenure: number | string | null | undefined): string {
  const { days } = termsOfTheBank();
  if (days) return `${days} days`;
  if (typeof tenure === 'string' && tenure !== '')
    return `${tenure} ${Number(tenure) > 1 ? 'years' : 'year'}`;
  return `${tenure || 1} Year`;
}

/** Whether the card is a metal one. `forAmt`: by the amount alone, also for whoever has been offered a metal card. */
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

/** From now on the first deposit lies between these. */
export function updateFDSelection(smallest: number, largest: number): void {
  Object.assign(FdDetailsState.config.onboarding, {
    FD_MINIMUM: smallest,
    FD_MAXIMUM: largest,
    isKnown: true,
  });
}

const none = '- %';

export const interestText = (rate: number | undefined): string => (rate ? `${rate}%` : none);

/** 1.1 times the deposit is 110 %. Fractions of a percent are dropped, but not those that the product invents. */
export const limitText = (multiplier: number | undefined): string =>
  multiplier ? `${Math.trunc(Number((multiplier * 100).toFixed(2)))}%` : none;
