import { getMaskedNumber } from '../../../core/helpers/getMaskedNumber';
import type { SavedAccount } from '../../../shared/bank-verification/savedAccounts';
import type { InstalmentDetail } from '../../../shared/emi/conversion/calculateInstalments';
import { chargeTypes } from '../../../shared/emi/EmiPlan';
import type { LoanPlan } from '../../../shared/loans/loanOffer';

/** Costs of a loan that the customer sees and confirms. */
export interface LoanCosts {
  /** Loan amount in whole rupees. */
  selectedAmount: number;
  selectedCategory: string;
  selectedTenure: number;
  tenureUnit: string;
  installmentAmount: number;
  totalInterest: number;
  /** Processing fee in rupees. NaN if the fee is unknown. */
  processingAmount: number;
}

/** Costs of a loan, and the account that receives the money. */
export interface LoanTerms extends LoanCosts {
  account: SavedAccount;
}

const chargeIn = ({ charges }: Pick<LoanPlan, 'charges'>, type: keyof typeof chargeTypes) =>
  charges.find(({ chargeTypeId }) => chargeTypeId === chargeTypes[type]);

/** Returns the plan's processing fee, which is a percentage of the amount up to a maximum. */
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

/** Returns the interest rate: "1.5% p.m". Undefined if the plan contains no rate. */
export function interestOf(plan: LoanPlan): string | undefined {
  const { amount = Number.NaN, percentageRate } = chargeIn(plan, 'interest') ?? {};
  return Number.isNaN(amount) ? undefined : `${amount}% ${percentageRate === 'MPR' ? 'p.m' : 'p.a'}`;
}

/** Masks an account: "xxxx xxxx 1234" for a bank account, or the end of a long UPI ID. */
export function bankAccNumberOf({ accountNumber, bankVpa }: SavedAccount): string {
  if (!bankVpa) return getMaskedNumber(accountNumber, { mask: 'xxxx xxxx ' });
  const [name, ...handle] = bankVpa.split('@');
  const shown = name.length > 10 ? `...${name.slice(-10)}` : name;
  return [shown, ...handle].join('@');
}
