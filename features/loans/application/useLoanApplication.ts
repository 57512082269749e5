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

/** A loan that is being put together. What it costs is always that of the newest quote for its amount. */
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
    // Another amount may do.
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
    /** Undefined until everything that it depends on is chosen and known. */
    costs,
    terms: costs && account && { ...costs, account },

    chooseAmount(amount: number): void {
      if (amount === selectedAmount) return;
      setSelectedAmount(amount);
      // These were chosen for another loan.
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
