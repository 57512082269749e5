/*
 * Message for an empty list of offers, with fixed texts.
 */
import { ListError } from '../../../ui/placeholders/ListError';

export const NoOffersFound = () => (
  <ListError
    header="No Offers found"
    description="We are working hard to get offers for you in this category"
  />
);
