import { getMaskedNumber } from '../../../core/helpers/getMaskedNumber';
import type { SavedAccount } from '../../../shared/bank-verification/savedAccounts';
import type { InstalmentDetail } from '../../../shared/emi/conversion/calculateInstalments';
import { chargeTypes } from '../../../shared/emi/EmiPlan';
import type { LoanPlan } from '../../../shared/loans/loanOffer';

/** Amount, purpose, tenure and costs of a loan, as the customer sees them before confirming. */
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

export interface LoanTerms extends LoanCosts {
  account: SavedAccount;
}

const chargeIn = ({ charges }: Pick<LoanPlan, 'charges'>, type: keyof typeof chargeTypes) =>
  charges.find(({ chargeTypeId }) => chargeTypeId === chargeTypes[type]);

/**
 * Returns the processing fee for a loan amount, in rupees. The fee is a percentage of the amount, up to the plan's
 * maximum.
 */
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

/** Formats the plan's interest rate, such as "1.5% p.m". Undefined if the plan contains no rate. */
export function interestOf(plan: LoanPlan): string | undefined {
  const { amount = Number.NaN, percentageRate } = chargeIn(plan, 'interest') ?? {};
  return Number.isNaN(amount) ? undefined : `${amount}% ${percentageRate === 'MPR' ? 'p.m' : 'p.a'}`;
}

/**
 * Returns a short text for an account: "xxxx xxxx 1234" for a bank account, and the UPI ID for a UPI account. Long UPI
 * IDs are shortened: "12345678901@qv" → "...2345678901@qv".
 */
export function bankAccNumberOf({ accountNumber, bankVpa }: SavedAccount): string {
  if (!bankVpa) return getMaskedNumber(accountNumber, { mask: 'xxxx xxxx ' });
  const [name, ...handle] = bankVpa.split('@');
  const shown = name.length > 10 ? `...${name.slice(-10)}` : name;
  return [shown, ...handle].join('@');
}
