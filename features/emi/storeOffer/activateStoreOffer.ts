import { recordValidator } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { textAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { exclusiveAroundYouOfferData } from '../../../shared/nearby/exclusiveAroundYouOfferData';
import { findCustomer } from '../../../shared/nearby/findCustomer';
import { StartExclusiveOffer } from '../../../shared/nearby/StartExclusiveOffer';

export interface Activation {
  /** How the offer stands now; without it, it can be activated again. */
  state?: string;
  /** Why the customer can't have it. */
  notice?: string;
  /** For a toast. */
  message?: string;
}

/** Activates the exclusive offer of the shop that the customer is in. */
export async function activateStoreOffer(storeUUId: string, offerUUId: string): Promise<Activation> {
  // Where the customer was when the page opened may be far from the shop.
  const start = StartExclusiveOffer(await findCustomer());
  if (!start.isLoactionAvailable) return { message: start.toastText };
  const { latitude: customerLat, longitude: customerLon } = start.coordinates;
  try {
    const request = new APIService(API_URLS.activeStoreExclusiveOffers, {
      method: 'POST',
      body: { physicalStoreUuid: storeUUId, offerUuid: offerUUId, customerLat, customerLon },
      validator: recordValidator,
    });
    const answer = await request.sendRequest();
    exclusiveAroundYouOfferData.activatedOfferData = answer;
    const state = textAt('exclusiveOfferActivationState', answer);
    const notice = textAt('description', answer);
    return state ? { state, notice } : { notice, message: textAt('activationDescription', answer) ?? FAILED };
  } catch (error) {
    if (isSessionExpired(error)) return {};
    sendErrorToFirebase(`Error in activateStoreOffer in StoreComponents ${error}`);
    return { message: FAILED };
  }
}

const FAILED = 'Something went wrong! Please try again later';
