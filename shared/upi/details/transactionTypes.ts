import { stringAt } from '../../../core/helpers/lookups';
import type { IconName } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';
import { transactionPayType, type transactionType } from '../bridge/upiEnums';

type TransactionType = keyof typeof transactionType;

interface TypeEntry {
  /**
   * Fields of the transaction in which the other person's name and UPI ID are stored, for example "payeeName" and
   * "payeeVpa".
   */
  name: string;
  vpa: string;
  amount: { prefix: IconName; color: string };
  /** Text of the status pill after a successful transaction. */
  pillText: string;
  initiatedText: string;
  receivedText: string;
}

const paid: TypeEntry = {
  name: 'payeeName',
  vpa: 'payeeVpa',
  amount: { prefix: 'arrow-up-right', color: THEME.text_black },
  pillText: 'Paid',
  initiatedText: 'Paid to',
  receivedText: 'Paid from',
};
const received: TypeEntry = {
  name: 'payerName',
  vpa: 'payerVpa',
  amount: { prefix: 'arrow-down-left', color: THEME.pl_text_green },
  pillText: 'Received',
  initiatedText: 'Received from',
  receivedText: 'Received in account',
};

const paymentTypeMapping: Readonly<Record<TransactionType, TypeEntry>> = {
  CUSTOMER_DEBITED_VIA_PAY: paid,
  CUSTOMER_DEBITED_VIA_COLLECT: paid,
  CUSTOMER_CREDITED_VIA_PAY: received,
  CUSTOMER_CREDITED_VIA_COLLECT: received,
};

/** Returns the texts and fields for the transaction's type, or undefined if the type is unknown. */
export function entryOf(transaction: unknown): TypeEntry | undefined {
  const type = stringAt('type', transaction) ?? '';
  return Object.hasOwn(paymentTypeMapping, type) ? paymentTypeMapping[type as TransactionType] : undefined;
}

/**
 * Returns the transaction type, which depends on who started the payment. Returns null if `type` is unknown, and throws
 * if `selfInitiated` is missing.
 */
export function getTransactionType({
  type,
  selfInitiated,
}: {
  type?: unknown;
  selfInitiated?: unknown;
}): TransactionType | null {
  const isOwn = Boolean(JSON.parse(String(selfInitiated)));
  if (type === transactionPayType.PAY)
    return isOwn ? 'CUSTOMER_DEBITED_VIA_PAY' : 'CUSTOMER_CREDITED_VIA_PAY';
  if (type !== transactionPayType.COLLECT) return null;
  return isOwn ? 'CUSTOMER_CREDITED_VIA_COLLECT' : 'CUSTOMER_DEBITED_VIA_COLLECT';
}
