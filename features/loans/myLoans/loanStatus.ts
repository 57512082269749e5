import { THEME } from '../../../ui/theme/THEME';

const looks = {
  pending: { backgroundColor: THEME.pl_bg_status_pending, color: THEME.pl_text_status_pending },
  failed: { backgroundColor: THEME.pl_bg_status_failed, color: THEME.pl_text_status_failed },
  success: { backgroundColor: THEME.pl_bg_status_success, color: THEME.pl_text_status_success },
};

interface LoanOutcome {
  /** Null: it comes back to the card, and the account gets nothing. */
  isGood: true | null;
  text: string;
  subText: string;
}

interface LoanStatus {
  look: keyof typeof looks;
  /**
   * Where the money is. "unpaid": nobody has charged the card, as far as the backend knows. "refused": nobody will.
   * "returned": what the card was charged comes back, or has.
   */
  fate: 'unpaid' | 'refused' | 'returned' | 'paidOut';
  /** What is said of it right after the loan was confirmed; nothing where it tells no outcome yet. */
  outcome?: LoanOutcome;
}

const transferred: LoanOutcome = {
  isGood: true,
  text: 'Transfer is Successfull',
  subText: 'Amount has been successfully transfered to your bank account',
};

/** All that can become of a loan, by the backend's words. */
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
      subText: 'Your bank returned the money. You’ll see it on your card within 48-72 hours.',
    },
  },
  Refunded: {
    look: 'success',
    fate: 'returned',
    outcome: {
      isGood: null,
      text: 'Refunded',
      subText: 'Your bank returned the money to your card. You have no EMI to pay.',
    },
  },
  // Two statuses, which differ in one letter.
  'EMI Creation Pending': { look: 'pending', fate: 'paidOut' },
  'EMI Creation pending': { look: 'pending', fate: 'paidOut', outcome: transferred },
  'EMI Creation Failed': { look: 'failed', fate: 'paidOut' },
  'EMI Created': { look: 'success', fate: 'paidOut', outcome: transferred },
  'EMI Foreclosed': { look: 'success', fate: 'paidOut' },
};

const find = (status = ''): LoanStatus | undefined =>
  Object.hasOwn(statuses, status) ? statuses[status] : undefined;

/** The colours of an application's status. */
export const LoanStatusStyle = (status: string): { backgroundColor: string; color: string } =>
  looks[find(status)?.look ?? 'pending'];

/** Undefined where the status doesn't tell. */
export const fateOf = (status: string): LoanStatus['fate'] | undefined => find(status)?.fate;

export const getLoanStatusData = (status?: string): LoanOutcome | undefined => find(status)?.outcome;

/** No money has arrived, and what the card was charged comes back. */
export const hasTransferFailed = (status?: string): boolean =>
  ['refused', 'returned'].includes(find(status)?.fate ?? '');
