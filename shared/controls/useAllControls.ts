import { cardControls } from './cardQueries';

/** Returns the controls of all card networks, for settings and warnings that apply to all cards. */
export const useAllControls = () => ({
  VISA: cardControls.VISA.use(),
  MASTER_CARD: cardControls.MASTER_CARD.use(),
  RUPAY: cardControls.RUPAY.use(),
});
