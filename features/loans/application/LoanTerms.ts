import { getMaskedNumber } from '../../../core/helpers/getMaskedNumber';
import type { SavedAccount } from '../../../shared/bank-verification/savedAccounts';
import type { InstalmentDetail } from '../../../shared/emi/conversion/calculateInstalments';
import { chargeTypes } from '../../../shared/emi/EmiPlan';
import type { LoanPlan } from '../../../shared/loans/loanOffer';

/** What a loan would cost, as it is shown and then confirmed. */
export interface LoanCosts {
  /** Whole rupees. */
  selectedAmount: number;
  selectedCategory: string;
  selectedTenure: number;
  tenureUnit: string;
  installmentAmount: number;
  totalInterest: number;
  /** NaN where nobody says. */
  processingAmount: number;
}

/** The same with the account that gets the money. */
export interface LoanTerms extends LoanCosts {
  account: SavedAccount;
}

const chargeIn = ({ charges }: Pick<LoanPlan, 'charges'>, type: keyof typeof chargeTypes) =>
  charges.find(({ chargeTypeId }) => chargeTypeId === chargeTypes[type]);

/** A plan's fee is a share of the amount, up to its most. */
function feeOf(plan: LoanPlan, amount: number): number {
  const { amount: percent = Number.NaN, maxAmount = Number.POSITIVE_INFINITY } =
    chargeIn(plan, 'processing') ?? {};
  return Math.min((amount * percent) / 100, maxAmount);
}

export const costsOf = (
  plan: LoanPlan,
  selectedAmount: number,
  selectedCategory: string,
  quote: InstalmentDetail,
): LoanCosts => ({
  selectedAmount,
  selectedCategory,
  selectedTenure: quote.tenure,
  tenureUnit: quote.tenureUnit,
  installmentAmount: quote.instalmentAmount,
  totalInterest: quote.totalInterestAmt,
  processingAmount: chargeIn(quote, 'processing')?.amount ?? feeOf(plan, selectedAmount),
});

/** "1.5% p.m"; undefined where the plan doesn't say. */
export function interestOf(plan: LoanPlan): string | undefined {
  const { amount = Number.NaN, percentageRate } = chargeIn(plan, 'interest') ?? {};
  return Number.isNaN(amount) ? undefined : `${amount}% ${percentageRate === 'MPR' ? 'p.m' : 'p.a'}`;
}

/** An account as customers see it: "xxxx xxxx 1234", or the end of a long UPI ID. */
export function bankAccNumberOf({ accountNumber, bankVpa }: SavedAccount): string {
  if (!bankVpa) return getMaskedNumber(accountNumber, { mask: 'xxxx xxxx ' });
  const [name, ...handle] = bankVpa.split('@');
  const shown = name.length > 10 ? `...${name.slice(-10)}` : name;
  return [shown, ...handle].join('@');
}
