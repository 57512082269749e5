/*
 * Keeps the details of one transaction in a store and fills them in two stages: first the content
 * with all buttons off, then the same content with the buttons from `getButtons`. Calls can
 * overlap when the customer opens another transaction, so before each change a call checks that
 * its reference is still the newest.
 */
import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { TransactionReference } from '../../../shared/upi/details/TransactionReference';
import { getButtons, getTransactionStatus, type TransactionDetails } from './transactionDetails';

interface TransactionDetailsStore {
  transactionDetailsState: 'LOADING' | 'CONTENT' | 'ERROR';
  transactionDetails?: TransactionDetails;
  /** Fetches and shows the details of a transaction. The buttons appear later, after another request. */
  getTransactionDetails(reference: TransactionReference): Promise<void>;
}

export const useTransactionDetails = createSessionStore<TransactionDetailsStore>((set) => {
  let newest: TransactionReference | undefined;
  return {
    transactionDetailsState: 'LOADING',
    transactionDetails: undefined,

    async getTransactionDetails(reference) {
      newest = reference;
      // Compares the objects themselves, not their IDs. Once a call with another object has begun,
      // an older call runs on but changes nothing, not even to report an error.
      const show = (changes: Partial<TransactionDetailsStore>) => newest === reference && set(changes);
      show({ transactionDetailsState: 'LOADING', transactionDetails: undefined });
      try {
        const transactionDetails = await getTransactionStatus(reference);
        show({ transactionDetails, transactionDetailsState: 'CONTENT' });
        const { uiData } = transactionDetails;
        // The page shows no buttons if the request for them fails.
        const buttons = await getButtons(uiData.transactionData, reference).catch(() => uiData.buttons);
        // Builds new objects instead of changing the stored ones, so that components reading the
        // store notice the update.
        show({ transactionDetails: { ...transactionDetails, uiData: { ...uiData, buttons } } });
      } catch {
        show({ transactionDetailsState: 'ERROR' });
      }
    },
  };
});
