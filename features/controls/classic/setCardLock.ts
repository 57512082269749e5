import { tellFailure } from '../../../core/errors/tellFailure';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { CardDetailsList } from '../../card/details/CardDetailsList';
import { sendChange } from '../cardChanges';

/** Locks or unlocks the primary card; false when it stayed as it was, of which the customer is told. */
export async function setCardLock(cardActions: 'LOCK' | 'UNLOCK', duration?: 'long'): Promise<boolean> {
  const { cardToken, cardHolderToken } = GLOBAL_DATA;
  try {
    await sendChange(() =>
      new APIService(API_URLS.lockUnlockCard, {
        method: 'PUT',
        pathParams: `/${cardToken}`,
        body: { cardParams: { cardActions, cardHolderToken } },
        successResp: [202],
        timeout: 8000,
      }).sendRequest(),
    );
  } catch (error) {
    sendErrorToFirebase(`Error in lockUnlockCard in LockCard, ${error}`);
    const wrong = 'Something went wrong';
    tellFailure(error, { 400: wrong, 404: wrong }, 'Service Unavailable', duration);
    return false;
  }
  const cards = new CardDetailsList().getAllCardsList();
  cards.find((card) => card.cardToken === cardToken)?.handleCardStatusChange(cardActions);
  return true;
}
