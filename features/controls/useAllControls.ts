import { cardControls } from '../../shared/controls/cardQueries';

/** What each of the customer's cards may do, for pages that show what counts for all of them. */
export const useAllControls = () => ({
  VISA: cardControls.VISA.use(),
  MASTER_CARD: cardControls.MASTER_CARD.use(),
  RUPAY: cardControls.RUPAY.use(),
});
