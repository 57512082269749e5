import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { type Sent, sendOnce } from '../../../core/requests/sendOnce';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { creditOffer, creditOfferIn } from './CreditOffer';

const send = () =>
  new APIService(API_URLS.accept_credit_offer, {
    method: 'POST',
    pathParams: `${GLOBAL_DATA.cardHolderToken}/offer/accept`,
    successResp: [202],
    validator: creditOfferIn,
  }).sendRequest();

/**
 * Accepts the bank's offer, and shows a message if the backend refuses. After an unknown result, callers should open
 * `StatusScreen`, which fetches the state of the application.
 */
export async function acceptCreditOffer(): Promise<Sent<unknown>['is']> {
  const sent = await sendOnce({ id: 'bank’s offer', send });
  if (sent.is === 'made' && sent.made) creditOffer.setData(sent.made);
  if (sent.is !== 'refused') return sent.is;
  const { error } = sent;
  if (!isSessionExpired(error)) sendErrorToFirebase(`Error in acceptCreditOffer, ${error}`);
  showErrorToast(error, { 404: 'Error in processing offer!' }, 'Error in Service', 'long');
  return sent.is;
}
