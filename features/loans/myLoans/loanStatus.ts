import { THEME } from '../../../ui/theme/THEME';

const looks = {
  pending: { backgroundColor: THEME.pl_bg_status_pending, color: THEME.pl_text_status_pending },
  failed: { backgroundColor: THEME.pl_bg_status_failed, color: THEME.pl_text_status_failed },
  success: { backgroundColor: THEME.pl_bg_status_success, color: THEME.pl_text_status_success },
};

interface LoanOutcome {
  /** True if the loan was paid out. Null if the money is refunded to the card instead. */
  isGood: true | null;
  text: string;
  subText: string;
}

interface LoanStatus {
  look: keyof typeof looks;
  /**
   * What happened to the money. "unpaid": the card hasn't been charged yet. "refused": the card won't be charged.
   * "returned": the charge is or will be refunded. "paidOut": the customer receives the loan.
   */
  fate: 'unpaid' | 'refused' | 'returned' | 'paidOut';
  /** Texts of the result page. Undefined if the status isn't final or the transfer has failed. */
  outcome?: LoanOutcome;
}

const transferred: LoanOutcome = {
  isGood: true,
  text: 'Transfer is Successful',
  subText: 'Amount has been successfully transferred to your bank account',
};

/** Meaning of each loan status. The keys are the texts that the backend sends. */
const statuses: Readonly<Record<string, LoanStatus>> = {
  'Transaction Pending': { look: 'pending', fate: 'unpaid' },
  'Transaction Failed': { look: 'failed', fate: 'refused' },
  'Transfer Initiated': {
    look: 'pending',
    fate: 'paidOut',
    outcome: {
      isGood: true,
      text: 'Transfer Initiated Successfully',
      subText: 'Your transfer will reflect in 48-72 hours.',
    },
  },
  'Transfer Failed': { look: 'failed', fate: 'returned' },
  'Refund initiated': {
    look: 'pending',
    fate: 'returned',
    outcome: {
      isGood: null,
      text: 'Refund Initiated Successfully',
      subText:
        'The loan money didn’t reach your bank account. It will be refunded to your card within 48-72 hours.',
    },
  },
  Refunded: {
    look: 'success',
    fate: 'returned',
    outcome: {
      isGood: null,
      text: 'Refunded',
      subText:
        'The loan money didn’t reach your bank account. It was refunded to your card, so you have no EMI to pay.',
    },
  },
  // The backend sends both "Pending" and "pending". These are two different statuses.
  'EMI Creation Pending': { look: 'pending', fate: 'paidOut' },
  'EMI Creation pending': { look: 'pending', fate: 'paidOut', outcome: transferred },
  'EMI Creation Failed': { look: 'failed', fate: 'paidOut' },
  'EMI Created': { look: 'success', fate: 'paidOut', outcome: transferred },
  'EMI Foreclosed': { look: 'success', fate: 'paidOut' },
};

const find = (status = ''): LoanStatus | undefined =>
  Object.hasOwn(statuses, status) ? statuses[status] : undefined;

export const LoanStatusStyle = (status: string): { backgroundColor: string; color: string } =>
  looks[find(status)?.look ?? 'pending'];

/** Returns what happened to the loan money, such as "paidOut" or "returned". Undefined if the status is unknown. */
export const fateOf = (status: string): LoanStatus['fate'] | undefined => find(status)?.fate;

export const getLoanStatusData = (status?: string): LoanOutcome | undefined => find(status)?.outcome;

/** Returns true if the customer didn't get the loan. The card isn't charged then, or the charge is refunded. */
export const hasTransferFailed = (status?: string): boolean =>
  ['refused', 'returned'].includes(find(status)?.fate ?? '');
