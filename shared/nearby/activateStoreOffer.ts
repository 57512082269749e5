import { recordValidator } from '../../core/errors/basicValidators';
import { isSessionExpired } from '../../core/errors/isSessionExpired';
import { numberAt, textAt } from '../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../core/requests/API_URLS';
import { makeChange } from '../../core/requests/makeChange';
import { AroundYouApiService } from './AroundYouApiService';
import { activatedStores, isRunning } from './activeOffer';
import { exclusiveOfferState } from './exclusiveOfferState';
import { findCustomer } from './findCustomer';
import type { Shop } from './Shop';
import { StartExclusiveOffer } from './StartExclusiveOffer';

export interface Activation {
  /** How the offer stands now; without it, it can be activated again. */
  state?: string;
  /** Why the customer can't have it. */
  notice?: string;
  /** For a toast. */
  message?: string;
}

/** Activates the exclusive offer of the shop that the customer is in. `failure` is what is said where that fails. */
export async function activateStoreOffer(
  shop: Shop,
  offerUuid: string,
  failure = 'Something went wrong! Please try again later',
): Promise<Activation> {
  // Where the customer was when the page opened may be far from the shop.
  const start = StartExclusiveOffer(await findCustomer());
  if (!start.isLoactionAvailable) return { message: start.toastText };
  const { latitude: customerLat, longitude: customerLon } = start.coordinates;
  const request = new AroundYouApiService(API_URLS.activeStoreExclusiveOffers, {
    method: 'POST',
    body: { physicalStoreUuid: shop.storeUuid, offerUuid, customerLat, customerLon },
    validator: recordValidator,
  });
  const outcome = await makeChange(() => request.sendRequest(), activatedStores.readAgain);

  if (outcome.is === 'refused') {
    if (isSessionExpired(outcome.error)) return {};
    sendErrorToFirebase(`Error in activateStoreOffer ${outcome.error}`);
    return { message: failure };
  }
  if (outcome.is === 'unknown') {
    // What the customer was told last is that nobody knows.
    if (!outcome.holds) return {};
    const isActive = outcome.holds.some((each) => each.storeUuid === shop.storeUuid && isRunning(each));
    return isActive ? { state: exclusiveOfferState.ACTIVATED } : { message: failure };
  }

  const { answer } = outcome;
  const state = textAt('exclusiveOfferActivationState', answer);
  const notice = textAt('description', answer);
  if (!state) return { notice, message: textAt('activationDescription', answer) ?? failure };
  if (state === exclusiveOfferState.ACTIVATED) await showActive(shop, answer);
  return { state, notice };
}

/** Nothing but a success makes an offer the active one. */
async function showActive(shop: Shop, answer: unknown): Promise<void> {
  const exclusiveOfferExpiry = textAt('expiry', answer) ?? numberAt('expiry', answer);
  if (exclusiveOfferExpiry) activatedStores.accept([{ ...shop, exclusiveOfferExpiry }]);
  else await activatedStores.readAgain().catch(() => {}); // Whoever shows the time says that it couldn't be read.
}
