import { ListError } from '../../../ui/placeholders/ListError';

/** Shown if there are no transactions in any month for the chosen filter. */
export const NoTransactions = () => (
  <ListError
    header="No transactions found"
    description="When you pay with your card, you’ll see the payment here."
  />
);
