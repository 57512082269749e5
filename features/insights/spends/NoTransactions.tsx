/*
 * Fills `ListError` with fixed texts for a card without transactions.
 */
import { ListError } from '../../../ui/placeholders/ListError';

export const NoTransactions = () => (
  <ListError
    header="No transactions found"
    description="When you pay with your card, you’ll see the payment here."
  />
);
