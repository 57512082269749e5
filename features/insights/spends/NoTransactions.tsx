import { ListError } from '../../../ui/placeholders/ListError';

/** Message if no month has transactions that match the filter. */
export const NoTransactions = () => (
  <ListError
    header="No transactions found"
    description="When you pay with your card, you’ll see the payment here."
  />
);
