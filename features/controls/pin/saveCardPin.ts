import { required } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { booleanAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { isRefusal, wasNeverSent } from '../../../core/requests/isRefusal';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { CardDetailsList, listedCards } from '../../../shared/card/details/CardDetailsList';

const TRY_LATER = 'Please try after some time';
const WEAK = 400;
/**
 * Shown if it is unknown whether the backend has saved the PIN. The customer must set the PIN again, because typing an
 * outdated PIN at an ATM could block the card.
 */
const PIN_UNKNOWN = 'We’re not sure if your new card PIN was saved. Please set it again.';

const cardWithToken = (cardToken: string | null) =>
  new CardDetailsList().getAllCardsList().find((card) => card.cardToken === cardToken);
const hasPin = (cardToken: string | null): boolean => cardWithToken(cardToken)?.cardState === 'PINSET';

/**
 * Returns true if the PIN was saved although the request failed, and undefined if this is unknown. The PIN may even be
 * saved if the backend refuses the request, because the phone can send a request twice if the connection breaks. Only a
 * card's first PIN can be checked, because a later PIN doesn't change the card's state in the backend.
 */
async function wasSavedDespiteError(
  error: unknown,
  cardToken: string | null,
  isFirst: boolean,
): Promise<boolean | undefined> {
  if (wasNeverSent(error) || httpStatusOf(error) === WEAK) return false;
  if (!isFirst) return undefined;
  await listedCards.fetchIfNeeded();
  return hasPin(cardToken) || (isRefusal(error) && !listedCards.hasFailed() ? false : undefined);
}

/**
 * Sets the PIN of a card, by default of the primary card. Only call this function after the customer has verified an
 * OTP. If the PIN wasn't saved or the result is unknown, shows a message and returns false.
 */
export async function saveCardPin(pin: string, network?: CardNetwork): Promise<boolean> {
  const { processId, cardHolderToken } = GLOBAL_DATA;
  const chosen = new CardDetailsList().findCard(network);
  // The bank may have closed the chosen card meanwhile. The PIN of the primary card must not change then.
  if (network && !chosen) {
    toast.show(TRY_LATER, 'long');
    return false;
  }
  const cardToken = chosen?.cardToken ?? GLOBAL_DATA.cardToken;
  const isFirst = !hasPin(cardToken);
  let isSet: boolean;
  try {
    isSet = await new APIService(API_URLS.set_update_card_pin, {
      method: 'PUT',
      body: { processId, cardToken, cardHolderToken, pin },
      successResp: [202],
      validator: (answer) => required(booleanAt('setCardPinSuccess', answer), 'setCardPinSuccess'),
    })
      .sendRequest()
      // A list of cards that was requested before the change could show the card without its new PIN.
      .finally(listedCards.invalidate);
  } catch (error) {
    if (httpStatusOf(error) === undefined && !isSessionExpired(error))
      sendErrorToFirebase(`Error in setCardPin in SetCardPin${error}`);
    const isSetNow = await wasSavedDespiteError(error, cardToken, isFirst);
    if (!isSetNow) {
      const otherwise = isSetNow === false ? TRY_LATER : PIN_UNKNOWN;
      showErrorToast(error, { [WEAK]: 'Set a Strong PIN' }, otherwise, 'long');
      return false;
    }
    isSet = isSetNow;
  }
  GLOBAL_DATA.processId = null;
  if (!isSet) {
    toast.show(TRY_LATER, 'long');
    return false;
  }
  const card = cardWithToken(cardToken);
  if (card) card.cardState = 'PINSET';
  if (cardToken === GLOBAL_DATA.cardToken) GLOBAL_DATA.cardState[0] = 'PINSET';
  return true;
}
