import { cardControls } from './cardQueries';

/** Returns the controls of all card networks, for settings and warnings that apply to all cards. */
export const useAllControls = () => ({
  VISA: cardControls.VISA.useData(),
  MASTER_CARD: cardControls.MASTER_CARD.useData(),
  RUPAY: cardControls.RUPAY.useData(),
});
