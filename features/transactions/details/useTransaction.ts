import { useCallback, useEffect, useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { analytics } from '../../../platform/analytics';
import { hasFeature } from '../../../shared/card/manage/eligibilities';
import type { PlanId } from '../../../shared/emi/conversion/PreConversionData';
import type { CardTransaction } from '../../../shared/transactions/CardTransaction';
import { isReversed } from '../../../shared/transactions/isReversed';
import {
  type Refund,
  type RefundTransfer,
  readEmiPlan,
  readRefund,
  readTransaction,
  readTransfer,
  type TransactionDetails,
} from './transactionRequests';

interface Loaded extends TransactionDetails {
  /**
   * EMI plan for the transaction. "asked" while the app is loading the plan, "later" if the transaction must be settled
   * first, null if the transaction can't be converted to EMIs.
   */
  emi: 'asked' | 'later' | { planId: PlanId } | null;
  refund?: Refund | null;
  transfer?: RefundTransfer;
}

/** Backend's transaction code for the transfer of a refund to a bank account. */
const REFUND_TRANSFER = 'TWLT.000.550.000.DR';

function emiChance(transaction: CardTransaction): Loaded['emi'] {
  const { repayment, type, state } = transaction;
  if (!hasFeature('EMI') || repayment !== false || type !== 'debit' || isReversed(transaction)) return null;
  return state === 'Settled' ? 'asked' : 'later';
}

/**
 * Loads a transaction with its EMI plan and its refund. If `load` is called again or the page closes, late responses
 * are ignored.
 */
export function useTransaction(transactionId: string) {
  const [loaded, setLoaded] = useState<Loaded>();
  const newest = useRef<object>(undefined);
  useEffect(
    () => () => {
      newest.current = undefined;
    },
    [],
  );

  /**
   * Loads the transaction. The promise resolves when the refund is loaded too, and rejects if the transaction itself
   * can't be loaded.
   */
  const load = useCallback(async () => {
    const run = {};
    newest.current = run;
    // Marks the EMI plan as loading, because the customer may have converted the transaction to EMIs on another page.
    setLoaded((shown) => (shown?.emi && shown.emi !== 'later' ? { ...shown, emi: 'asked' } : shown));
    const details = await readTransaction(transactionId).catch((error) => {
      if (newest.current === run) throw error;
    });
    if (!details || newest.current !== run) return;
    const { transaction = {} } = details;
    const emi = emiChance(transaction);
    setLoaded({ ...details, emi });
    analytics.event('Page_TransactionDetails', { state: transaction.state, forex: transaction.forex });

    const add = (found: Partial<Loaded>) =>
      setLoaded((shown) => (shown && newest.current === run ? { ...shown, ...found } : shown));
    if (emi === 'asked')
      readEmiPlan(transaction.transactionId ?? transactionId).then(
        (planId) => add({ emi: planId === null ? null : { planId } }),
        (error) => {
          add({ emi: null });
          if (httpStatusOf(error) === undefined && !isSessionExpired(error))
            sendErrorToFirebase(`Error in checkEmiEligiblity in TransactionDtails Index ${error}`);
        },
      );

    const { refund, itc } = transaction.additionalTransactionDetails ?? {};
    if (itc === REFUND_TRANSFER)
      readTransfer(transactionId, refund ?? '').then(
        (transfer) => add({ transfer }),
        () => {},
      );
    if (refund)
      await readRefund(transaction).then(
        (found) => add({ refund: found }),
        (error) => {
          if (httpStatusOf(error) === undefined && !isSessionExpired(error))
            EventLogger.errorEvent({
              methodName: 'getRefundEligibility',
              pageName: 'TransactionDetails',
              error,
            });
        },
      );
  }, [transactionId]);

  return { loaded, load };
}
