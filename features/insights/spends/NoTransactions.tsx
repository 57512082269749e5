import { ListError } from '../../../ui/placeholders/ListError';

/** Nothing went by the card, or by those that were chosen, in all the months there are. */
export const NoTransactions = () => (
  <ListError
    header="No transactions yet"
    description="What you pay with your card shows up here, a moment after you have paid."
  />
);
