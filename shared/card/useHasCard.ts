import { useSession } from '../../core/session/GLOBAL_DATA';

/**
 * Returns true if the customer has a card that isn't closed. If the result is false, the customer may still owe money
 * on a closed card.
 */
export const useHasCard = (): boolean =>
  useSession(
    ({ cardToken, cardState, skipToUpi }) =>
      cardToken !== null && cardState[0] !== 'CLOSED' && skipToUpi !== 'APPROVED',
  );
