import { recordValidator } from '../../core/errors/basicValidators';
import { isSessionExpired } from '../../core/errors/isSessionExpired';
import { numberAt, stringAt } from '../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../core/requests/API_URLS';
import { sendOnce } from '../../core/requests/sendOnce';
import { AroundYouApiService } from './AroundYouApiService';
import { activatedStores, isRunning } from './activeOffer';
import { exclusiveOfferState } from './exclusiveOfferState';
import { findCustomer } from './findCustomer';
import type { Shop } from './Shop';
import { StartExclusiveOffer } from './StartExclusiveOffer';

export interface Activation {
  /** State of the offer. If undefined, the customer can try to activate the offer again. */
  state?: string;
  /** Reason why the customer can't get the offer. */
  notice?: string;
  /** Text of a toast. */
  message?: string;
}

/**
 * Activates the exclusive offer of the store in which the customer is. `failure` is the message if the activation
 * fails.
 */
export async function activateStoreOffer(
  shop: Shop,
  offerUuid: string,
  failure = 'Something went wrong! Please try again later',
): Promise<Activation> {
  // Gets the current location, because the customer may have moved since the page was opened.
  const start = StartExclusiveOffer(await findCustomer());
  if (!start.isLoactionAvailable) return { message: start.toastText };
  const { latitude: customerLat, longitude: customerLon } = start.coordinates;
  const request = new AroundYouApiService(API_URLS.activeStoreExclusiveOffers, {
    method: 'POST',
    body: { physicalStoreUuid: shop.storeUuid, offerUuid, customerLat, customerLon },
    validator: recordValidator,
  });
  const name = shop.merchantName ? `Your offer at ${shop.merchantName}` : 'Your offer';
  const sent = await sendOnce({
    id: `offer of ${shop.storeUuid}`,
    send: () => request.sendRequest(),
    find: () => findActive(shop),
    texts: { made: `${name} has been activated`, notMade: `${name} was not activated` },
  });
  if (sent.is === 'unknown') return {};
  if (sent.is === 'refused') {
    if (isSessionExpired(sent.error)) return {};
    sendErrorToFirebase(`Error in activateStoreOffer ${sent.error}`);
    return { message: failure };
  }

  const { made: answer } = sent;
  const state = stringAt('exclusiveOfferActivationState', answer);
  const notice = stringAt('description', answer);
  if (!state) return { notice, message: stringAt('activationDescription', answer) ?? failure };
  if (state === exclusiveOfferState.ACTIVATED) await showActive(shop, answer);
  return { state, notice };
}

/** Returns the response for an offer that is already active. Undefined if the offer isn't active. */
async function findActive({ storeUuid }: Shop): Promise<Record<string, unknown> | undefined> {
  const stores = await activatedStores.refetch();
  const active = stores.find((each) => each.storeUuid === storeUuid && isRunning(each));
  return (
    active && {
      exclusiveOfferActivationState: exclusiveOfferState.ACTIVATED,
      expiry: active.exclusiveOfferExpiry,
    }
  );
}

/** Shows the offer as active after a successful activation. */
async function showActive(shop: Shop, answer: unknown): Promise<void> {
  const exclusiveOfferExpiry = stringAt('expiry', answer) ?? numberAt('expiry', answer);
  if (exclusiveOfferExpiry) activatedStores.setData([{ ...shop, exclusiveOfferExpiry }]);
  else await activatedStores.refetch().catch(() => {}); // The page with the countdown shows its own error message.
}
