import { useSession } from '../../core/session/GLOBAL_DATA';

/** Whether the customer has a card that isn't closed. Money can still be owed on one that is. */
export const useHasCard = (): boolean =>
  useSession(
    ({ cardToken, cardState, skipToUpi }) =>
      cardToken !== null && cardState[0] !== 'CLOSED' && skipToUpi !== 'APPROVED',
  );
