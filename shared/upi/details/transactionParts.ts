/*
 * Turns an untyped UPI transaction into display data: a title bar, a timeline, a status pill and
 * the other party. The title bar, the pill and the party first ask `entryOf` which fields and
 * texts belong to the transaction's type, and return blank data if the type is unknown. The
 * timeline ignores the type and depends on the bank's response code and message alone. The
 * functions share no changing state, so they can be called in any order.
 */
import { getFormattedDate } from '../../../core/helpers/dates';
import { idAt, stringAt } from '../../../core/helpers/lookups';
import type { IconName } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';
import { sdkEnums } from '../../paymentSdk/sdkMessages';
import { entryOf } from './transactionTypes';

// UPI transaction, as untyped data. `type` is one of `transactionType`.

export type Transaction = Record<string, unknown>;
const { SUCCESS, PENDING, DECLINE, EXPIRED } = sdkEnums.NPCI_RESPONSE_CODE;

/**
 * Spreads the text into code points, so a name that starts with an emoji gives the whole emoji and
 * not half of a surrogate pair. An empty text gives ''.
 */
const firstOf = (name: string) => [...name][0] ?? '';

export interface TitleBar {
  logo: string;
  name: string;
  transactionTime: string;
  amount: { money: string; color: string; prefix?: IconName };
}

export function getTitleBar(transaction: Transaction): TitleBar {
  const entry = entryOf(transaction);
  if (!entry)
    return { logo: '', name: '', transactionTime: '', amount: { money: '', color: THEME.text_black } };
  // Shows the UPI ID in place of a missing name, so the logo letter then comes from the UPI ID
  // too.
  const name = stringAt(entry.name, transaction) ?? stringAt(entry.vpa, transaction) ?? '';
  const date = stringAt('transactionTimestamp', transaction);
  // The arrow is kept for every status, but the type's colour needs a successful payment: received
  // money is green after SUCCESS and black while it is pending or after it failed.
  return {
    logo: firstOf(name),
    name,
    transactionTime: date
      ? `${getFormattedDate({ date, format: 'DD MMM, YY' })} at ${getFormattedDate({ date, format: 'HH:mm A' })}`
      : '',
    amount: {
      money: idAt('amount', transaction) ?? '',
      prefix: entry.amount.prefix,
      color: transaction.gatewayResponseCode === SUCCESS ? entry.amount.color : THEME.text_black,
    },
  };
}

export interface TimelineStep {
  id: number;
  header: string;
  subHeader?: string;
  note?: { header: string; backgroundColor: string };
  color: string;
}

/**
 * First step of every timeline that isn't empty. It keeps the success colour even if the second
 * step says that the transaction failed.
 */
const begun: TimelineStep = {
  id: 0,
  header: 'Transaction in progress',
  color: THEME.pl_text_status_success,
};

/** Returns the timeline steps of a transaction. Empty if the bank has returned no status. */
export function getTimelineUiData(transaction: Transaction): readonly TimelineStep[] {
  const code = stringAt('gatewayResponseCode', transaction);
  const message = stringAt('gatewayResponseMessage', transaction);
  // Needs both values: a code without a message also gives an empty timeline.
  if (!code || !message) return [];
  const end = (header: string, color: string, more?: Partial<TimelineStep>): readonly TimelineStep[] => [
    begun,
    { id: 1, header, color, ...more },
  ];
  switch (code) {
    case SUCCESS:
      return end('Transaction Completed', THEME.pl_text_status_success);
    case PENDING:
      return end('Transaction Pending', THEME.pl_text_status_pending, {
        subHeader: message,
        note: {
          header: 'Waiting for receiver bank confirmation',
          backgroundColor: THEME.pl_bg_status_pending,
        },
      });
    case DECLINE:
      return end('Transaction Declined', THEME.text_mild_gray);
    case EXPIRED:
      return end('Transaction Expired', THEME.text_mild_gray);
    default:
      // Catches every code that isn't listed above. The message "Transaction failed" would only
      // repeat the header, so a space takes its place.
      return end('Transaction Failed', '#E3936C', {
        subHeader: message === 'Transaction failed' ? ' ' : message,
        note: {
          header: 'Amount debited, if any, will be refunded in 5-7 working days.',
          backgroundColor: THEME.bg_blue_label,
        },
      });
  }
}

export interface StatusPillData {
  text: string;
  color: string;
  backgroundColor: string;
  /** Reason why the transaction failed, if the bank gave one. */
  errorMessage?: string | null;
}

/**
 * Keeps the first character and lowers the rest: "INSUFFICIENT FUNDS" becomes "Insufficient
 * funds".
 */
const sentence = (text: string) => text.slice(0, 1) + text.slice(1).toLowerCase();

/**
 * Differs from the timeline for a transaction without a response code: the pill says "Pending",
 * while the timeline is empty.
 */
export function getStatusPillData(transaction: Transaction): StatusPillData {
  const entry = entryOf(transaction);
  if (!entry) return { text: '', color: THEME.text_white, backgroundColor: THEME.bg_white };
  const message = stringAt('gatewayResponseMessage', transaction);
  const over = { color: THEME.text_mild_gray, backgroundColor: '#F2F2F2' };
  // A transaction without a response code counts as pending, because the money may have been debited.
  switch (stringAt('gatewayResponseCode', transaction) ?? PENDING) {
    case SUCCESS:
      return { text: entry.pillText, color: THEME.pl_text_green, backgroundColor: '#bdf0cd' };
    case DECLINE:
      return { text: 'Declined', ...over };
    case EXPIRED:
      return { text: 'Expired', ...over };
    case PENDING:
      return { text: 'Pending', color: THEME.bg_orange, backgroundColor: '#ffe4d8' };
    default:
      return {
        text: 'Failed',
        color: THEME.text_error,
        backgroundColor: '#FFDBCB',
        errorMessage: message ? sentence(message) : null,
      };
  }
}

interface Party {
  header: string;
  name: string;
  vpa: string;
  logo: string;
}

/** Returns the other party of the transaction, with a header such as "Paid to". */
export function getInitiatedFrom(transaction: Transaction): Party {
  const entry = entryOf(transaction);
  if (!entry) return { header: '', name: '', vpa: '', logo: '' };
  const name = stringAt(entry.name, transaction) ?? '';
  const vpa = stringAt(entry.vpa, transaction) ?? '';
  // A missing name stays blank here and only the logo falls back to the UPI ID: "asha@qv" without
  // a name gives the logo "a".
  return { header: entry.initiatedText, name, vpa, logo: firstOf(name || vpa) };
}
