/*
 * Sends the analytics event for starting a conversion, with the transaction's ID and both its
 * amounts.
 */
import { analytics } from '../../../platform/analytics';
import type { EligibleTransaction } from '../../../shared/emi/eligibleTransactions';

export const logConvertPress = ({ transactionId: txnId, amount, txnAmount }: EligibleTransaction): void =>
  analytics.event('Action_EMIDBConvert', { txnId, amount, txnAmount });
