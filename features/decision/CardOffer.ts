/*
 * Asks the backend whether the card holder's offer has been revised and checks the answer before
 * passing it on. Errors from the request or the validator go through catchAndThrow, labelled with
 * the method and service.
 */
import { catchAndThrow } from '../../core/errors/catchAndThrow';
import { createQuorvelError } from '../../core/errors/errorFactory';
import { errorNames, services } from '../../core/errors/QuorvelError';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';

export interface RevisedOffer {
  /** "REVISE_CREDIT_LIMIT", "EXISTING_CC_USER"; with any other the offer stands. */
  offerStatus?: string;
  revisedCreditLimit?: number;
}

function revisedOfferValidator(answer: unknown): RevisedOffer {
  const offer = answer as RevisedOffer; // Every field may be missing.
  // The negated comparison also catches a missing limit: Number(undefined) is NaN, NaN > 0 is
  // false, and the offer is rejected. A test for <= 0 would let it through. With other statuses
  // the limit isn't checked.
  if (offer.offerStatus === 'REVISE_CREDIT_LIMIT' && !(Number(offer.revisedCreditLimit) > 0)) {
    const message = 'revised Credit Limit value incorrect';
    throw createQuorvelError(message, services.CardOffer, errorNames.ValidatorFailed);
  }
  return offer;
}

/** What the bank offers a card holder to be. */
export const CardOffer = {
  async getRevisedOffer(): Promise<RevisedOffer> {
    try {
      return await new APIService(API_URLS.checkRevisedOffer, {
        pathParams: `${GLOBAL_DATA.cardHolderToken}/revised-offer`,
        service: services.CardOffer,
        validator: revisedOfferValidator,
      }).sendRequest();
    } catch (error) {
      throw catchAndThrow(error, 'getRevisedOffer', services.CardOfferApiService);
    }
  },
};
