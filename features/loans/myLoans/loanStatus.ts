import { THEME } from '../../../ui/theme/THEME';

const looks = {
  pending: { backgroundColor: THEME.pl_bg_status_pending, color: THEME.pl_text_status_pending },
  failed: { backgroundColor: THEME.pl_bg_status_failed, color: THEME.pl_text_status_failed },
  success: { backgroundColor: THEME.pl_bg_status_success, color: THEME.pl_text_status_success },
};

const failed = ['Transfer Failed', 'Transaction Failed', 'EMI Creation Failed'];
const succeeded = ['EMI Created', 'EMI Foreclosed', 'Refunded'];

/** The colours of an application's status. */
export function LoanStatusStyle(status: string): { backgroundColor: string; color: string } {
  if (failed.includes(status)) return looks.failed;
  return succeeded.includes(status) ? looks.success : looks.pending;
}

/** No money has arrived, and what the card was charged comes back. */
export const hasTransferFailed = (status?: string): boolean =>
  status === 'Transfer Failed' || status === 'Transaction Failed';

const fates = {
  'Transaction Pending': 'unpaid',
  'Transaction Failed': 'refused',
  'Transfer Failed': 'returned',
  'Refund initiated': 'returned',
  Refunded: 'returned',
  'Transfer Initiated': 'paidOut',
  'EMI Creation Pending': 'paidOut',
  'EMI Creation pending': 'paidOut',
  'EMI Creation Failed': 'paidOut',
  'EMI Created': 'paidOut',
  'EMI Foreclosed': 'paidOut',
} as const;

/**
 * Where the money is. "unpaid": nobody has charged the card, as far as the company knows. "refused": nobody will.
 * Undefined where the status doesn't tell.
 */
export const fateOf = (status: string): (typeof fates)[keyof typeof fates] | undefined =>
  Object.hasOwn(fates, status) ? fates[status as keyof typeof fates] : undefined;

interface LoanStatusData {
  /** Null: it comes back to the card, and the account gets nothing. */
  isGood: true | null;
  text: string;
  subText: string;
}

const transferred: LoanStatusData = {
  isGood: true,
  text: 'Transfer is Successfull',
  subText: 'Amount has been successfully transfered to your bank account',
};
/** "EMI Creation Pending" is another status. */
const outcomes: Readonly<Record<string, LoanStatusData>> = {
  'Transfer Initiated': {
    isGood: true,
    text: 'Transfer Initiated Successfully',
    subText: 'Your transfer will reflect in 48-72 hours.',
  },
  'EMI Creation pending': transferred,
  'EMI Created': transferred,
  'Refund initiated': {
    isGood: null,
    text: 'Refund Initiated Successfully',
    subText: 'Your bank has sent the money back. It will reflect on your card within 48-72 hours.',
  },
  Refunded: {
    isGood: null,
    text: 'Refunded',
    subText: 'Your bank has sent the money back. It is on your card again, and there is no EMI to pay.',
  },
};

/** What to say of a loan right after it was confirmed; nothing where its status tells no outcome yet. */
export const getLoanStatusData = (status = ''): LoanStatusData | undefined =>
  Object.hasOwn(outcomes, status) ? outcomes[status] : undefined;
