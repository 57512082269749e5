import { useState } from 'react';
import { EMI_SOURCE } from '../../../core/records/EMI_SOURCE';
import { TRANSACTION_TYPES } from '../../../core/records/TRANSACTION_TYPES';
import { toast } from '../../../platform/toast';
import type { SavedAccount } from '../../../shared/bank-verification/savedAccounts';
import { useInstalments } from '../../../shared/emi/conversion/useInstalments';
import type { LoanPlan } from '../../../shared/loans/loanOffer';
import { costsOf } from './LoanTerms';

type LoanStep = 'amount' | 'tenure' | 'account' | 'confirmation';

export type LoanApplication = ReturnType<typeof useLoanApplication>;

/**
 * Holds the customer's choices in the loan application, and fetches the costs of the loan. If the amount changes, the
 * costs are cleared until a new quote is loaded.
 */
export function useLoanApplication(plan: LoanPlan) {
  const [step, setStep] = useState<LoanStep>('amount');
  const [selectedAmount, setSelectedAmount] = useState<number>();
  const [selectedCategory, setSelectedCategory] = useState<string>();
  const [selectedTenure, setSelectedTenure] = useState<number>();
  const [account, setAccount] = useState<SavedAccount>();
  const { emi, isLoading, hasFailed, reason, calculate, drop } = useInstalments();

  const quotes = emi?.instlDetails ?? [];
  const quote = quotes.find(({ tenure }) => tenure === selectedTenure);
  const costs =
    selectedAmount && selectedCategory && quote
      ? costsOf(plan, selectedAmount, selectedCategory, quote)
      : undefined;

  const askForQuotes = async () => {
    if (!selectedAmount) return;
    const { planId } = plan;
    const hindrance = await calculate({
      amount: selectedAmount,
      planId,
      src: EMI_SOURCE.calc,
      creditProductId: TRANSACTION_TYPES.PLCC,
    });
    if (hindrance.reason) toast.show(hindrance.reason, 'long');
    // If the backend has refused the request, returns to the first step, because the backend may accept another amount.
    if (hindrance.status !== undefined && hindrance.status !== 500) setStep('amount');
  };

  return {
    step,
    setStep,
    selectedAmount,
    selectedCategory,
    selectedTenure,
    account,
    quotes,
    isLoading,
    hasFailed,
    reason,
    /**
     * Costs of the loan, such as the interest. Undefined until the amount, the category and the tenure are chosen and
     * the quote is loaded.
     */
    costs,
    terms: costs && account && { ...costs, account },

    chooseAmount(amount: number): void {
      if (amount === selectedAmount) return;
      setSelectedAmount(amount);
      // Clears the quote, the tenure and the account, because they were chosen for the previous amount.
      drop();
      setSelectedTenure(undefined);
      setAccount(undefined);
    },
    chooseCategory: setSelectedCategory,
    openTenures(): void {
      setStep('tenure');
      askForQuotes();
    },
    askForQuotes,
    chooseTenure: setSelectedTenure,
    chooseAccount: setAccount,
  };
}
