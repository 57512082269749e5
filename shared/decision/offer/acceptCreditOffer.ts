import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { tellFailure } from '../../../core/errors/tellFailure';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { makeChange, type Outcome } from '../../../core/requests/makeChange';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { creditOfferIn, keepCreditOffer } from './CreditOffer';

const send = () =>
  new APIService(API_URLS.accept_credit_offer, {
    method: 'POST',
    pathParams: `${GLOBAL_DATA.cardHolderToken}/offer/accept`,
    successResp: [202],
    validator: creditOfferIn,
  }).sendRequest();

/**
 * Says yes to the bank's offer, with a deposit behind it or without. Of a refusal the applicant was told. Otherwise the
 * router knows how the account stands, also where the answer was lost.
 */
export async function acceptCreditOffer(): Promise<Outcome<unknown, unknown>['is']> {
  const outcome = await makeChange(send, async () => {});
  if (outcome.is === 'made' && outcome.answer) keepCreditOffer(outcome.answer);
  if (outcome.is !== 'refused') return outcome.is;
  const { error } = outcome;
  if (!isSessionExpired(error)) sendErrorToFirebase(`Error in acceptCreditOffer, ${error}`);
  tellFailure(error, { 404: 'Error in processing offer!' }, 'Error in Service', 'long');
  return outcome.is;
}
