import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { TransactionReference } from '../../../shared/upi/details/TransactionReference';
import { getButtons, getTransactionStatus, type TransactionDetails } from './transactionDetails';

interface TransactionDetailsStore {
  transactionDetailsState: 'LOADING' | 'CONTENT' | 'ERROR';
  transactionDetails?: TransactionDetails;
  /** The details show at once, what can be done about the payment follows. */
  getTransactionDetails(reference: TransactionReference): Promise<void>;
}

/** The transaction whose page is open. */
export const useTransactionDetails = createSessionStore<TransactionDetailsStore>((set) => {
  let newest: TransactionReference | undefined;
  return {
    transactionDetailsState: 'LOADING',
    transactionDetails: undefined,

    async getTransactionDetails(reference) {
      newest = reference;
      const show = (changes: Partial<TransactionDetailsStore>) => newest === reference && set(changes);
      show({ transactionDetailsState: 'LOADING', transactionDetails: undefined });
      try {
        const transactionDetails = await getTransactionStatus(reference);
        show({ transactionDetails, transactionDetailsState: 'CONTENT' });
        const { uiData } = transactionDetails;
        // Without an answer there is nothing to press.
        const buttons = await getButtons(uiData.transactionData, reference).catch(() => uiData.buttons);
        show({ transactionDetails: { ...transactionDetails, uiData: { ...uiData, buttons } } });
      } catch {
        show({ transactionDetailsState: 'ERROR' });
      }
    },
  };
});
