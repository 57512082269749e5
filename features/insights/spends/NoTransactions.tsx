import { ListError } from '../../../ui/placeholders/ListError';

/** Shown if there are no transactions in any month for the chosen filter. */
export const NoTransactions = () => (
  <ListError
    header="No transactions yet"
    description="Your card payments show up here a moment after you pay."
  />
);
