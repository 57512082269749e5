import { createRecord } from '../../core/records/createRecord';

interface LoanSelection {
  /** What the loan is for, as the backend names it. */
  selectedCategory: string | null;
  /** Whole rupees. */
  selectedAmount: number | null;
  selectedTenure: number | null;
  interestRate: number | null;
  totalInterest: number | null;
  /** The most that the customer may borrow, and the least. */
  totalApprovedLimit: number | null;
  minWithdrawalLimit: number | null;
  installmentAmount: number | null;
  /** Where the money goes, as the customer sees it: "xxxx xxxx 1234". */
  bankAccNumber: string | null;
  /** Amounts to choose from. */
  amountList: number[];
  /** In percent of the amount. */
  processingFee: number | null;
  /** "MPR" for a monthly rate, anything else for a yearly one. */
  interestPercentageRate: string;
  totalTaxes: number | null;
  foreclosureFee: number | null;
  /** In rupees. */
  processingAmount: number | null;
  minProcessingAmount: number | null;
  maxProcessingAmount: number | null;
}

/** The loan on the card that is being put together. */
export const LoanSelectionState = createRecord<LoanSelection>(() => ({
  selectedCategory: null,
  selectedAmount: null,
  selectedTenure: null,
  interestRate: null,
  totalInterest: null,
  totalApprovedLimit: null,
  minWithdrawalLimit: null,
  installmentAmount: null,
  bankAccNumber: null,
  amountList: [],
  processingFee: null,
  interestPercentageRate: 'MPR',
  totalTaxes: null,
  foreclosureFee: null,
  processingAmount: null,
  minProcessingAmount: null,
  maxProcessingAmount: null,
}));
