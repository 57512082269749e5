/*
 * Reads the applicant's card offer from the backend, once for its card network and once for a
 * possible revision by the bank. Both methods identify the applicant by `cardHolderToken`, so the
 * session must hold it before either is called. Failures of both leave through `catchAndThrow`,
 * tagged with the method's name.
 */
import { catchAndThrow } from '../../../core/errors/catchAndThrow';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { checkInNested, stringAt } from '../../../core/helpers/lookups';
import { checkForNetwork } from '../../../core/helpers/product';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { readCardOffer } from '../../../shared/decision/cardOffer';
import { limitOf } from '../../../shared/decision/limitOf';

interface RevisedOffer {
  /**
   * "REVISE_CREDIT_LIMIT" if the bank has changed the credit limit, "EXISTING_CC_USER" if the applicant already has a
   * credit card from this bank. All other values mean that the offer hasn't changed.
   */
  offerStatus?: string;
  revisedCreditLimit?: number;
}

function revisedOfferValidator(answer: unknown): RevisedOffer {
  const offerStatus = stringAt('offerStatus', answer);
  const revisedCreditLimit = limitOf(answer, 'revisedCreditLimit');
  // A changed limit is useless without its amount, so "REVISE_CREDIT_LIMIT" with an undefined
  // limit is rejected. "EXISTING_CC_USER" with an undefined limit passes, so callers may rely on
  // `revisedCreditLimit` only for the first status.
  if (offerStatus === 'REVISE_CREDIT_LIMIT' && revisedCreditLimit === undefined) {
    const message = 'revised Credit Limit value incorrect';
    throw createQuorvelError(message, services.CardOffer, errorNames.ValidatorFailed);
  }
  return { offerStatus, revisedCreditLimit };
}

export const CardOffer = {
  /** Copies the card network of the offer into the session. */
  async getNetwork(): Promise<void> {
    try {
      const offer = await readCardOffer(GLOBAL_DATA.cardHolderToken);
      // This error is thrown inside the `try`, so it passes through the `catch` below like a
      // failed request.
      if (!checkInNested('offer.network', offer)[0])
        throw createQuorvelError('Network not present', services.CardOffer, errorNames.ValidatorFailed);
      checkForNetwork(offer, 'offer.network');
    } catch (error) {
      throw catchAndThrow(error, 'getNetwork', services.CardOfferApiService);
    }
  },

  async getRevisedOffer(): Promise<RevisedOffer> {
    try {
      // The `await` is needed: without it, a rejected request would bypass this `catch`.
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
