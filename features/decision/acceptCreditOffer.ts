import { needed } from '../../core/errors/basicValidators';
import { isSessionExpired } from '../../core/errors/isSessionExpired';
import { tellFailure } from '../../core/errors/tellFailure';
import { numberAt, recordAt, textAt } from '../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { makeChange } from '../../core/requests/makeChange';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';

const send = () =>
  new APIService(API_URLS.accept_credit_offer, {
    method: 'POST',
    pathParams: `${GLOBAL_DATA.cardHolderToken}/offer/accept`,
    successResp: [202],
    validator: (answer) => needed(recordAt('offer', answer), 'offer'),
  }).sendRequest();

function keep(offer: Record<string, unknown>): void {
  GLOBAL_DATA.fdAmount[0] = numberAt('fdAmount', offer) ?? null;
  GLOBAL_DATA.cardLimit[0] = numberAt('approvedOffer', offer) ?? null;
  GLOBAL_DATA.offerId[0] = textAt('offerId', offer) ?? null;
  GLOBAL_DATA.fdInterestRate = numberAt('fdInterestRate', offer) ?? null;
  GLOBAL_DATA.bankName = textAt('bankName', offer) ?? null;
  GLOBAL_DATA.tenureYears = numberAt('tenureYears', offer) ?? null;
}

/**
 * Says yes to the bank's offer, with a deposit behind it or without. False: the bank has refused, and the applicant was
 * told. Otherwise the router knows how the account stands, also where the answer was lost.
 */
export async function acceptCreditOffer(): Promise<boolean> {
  const outcome = await makeChange(send, async () => {});
  if (outcome.is === 'made') keep(outcome.answer);
  if (outcome.is !== 'refused') return true;
  const { error } = outcome;
  if (!isSessionExpired(error)) sendErrorToFirebase(`Error in acceptCreditOffer, ${error}`);
  tellFailure(error, { 404: 'Error in processing offer!' }, 'Error in Service', 'long');
  return false;
}
