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
  /** State of the offer after the attempt to activate it. If undefined, the customer can try again. */
  state?: string;
  /** Reason why the customer can't activate the offer. */
  notice?: string;
  /** Text to show in a toast. */
  message?: string;
}

/**
 * Activates the exclusive offer of a store. The customer must be in the store. `failure` is the toast text if the
 * request fails.
 */
export async function activateStoreOffer(
  shop: Shop,
  offerUuid: string,
  failure = 'Something went wrong! Please try again later',
): Promise<Activation> {
  // Reads the location again, because the customer may have moved since the page was opened.
  const start = StartExclusiveOffer(await findCustomer());
  if (!start.isLoactionAvailable) return { message: start.toastText };
  const { latitude: customerLat, longitude: customerLon } = start.coordinates;
  const request = new AroundYouApiService(API_URLS.activeStoreExclusiveOffers, {
    method: 'POST',
    body: { physicalStoreUuid: shop.storeUuid, offerUuid, customerLat, customerLon },
    validator: recordValidator,
  });
  const offer = shop.merchantName ? `offer at ${shop.merchantName}` : 'offer';
  const sent = await sendOnce({
    id: `offer of ${shop.storeUuid}`,
    send: () => request.sendRequest(),
    find: () => findActive(shop),
    texts: {
      made: `Your ${offer} has been activated`,
      notMade: `We couldn’t activate your ${offer}. Please try again.`,
    },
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

/**
 * If the store's offer is already active, returns the response that an activation would return. Otherwise returns
 * undefined.
 */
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

/** Updates `activatedStores`, so that all pages show the new offer. */
async function showActive(shop: Shop, answer: unknown): Promise<void> {
  const exclusiveOfferExpiry = stringAt('expiry', answer) ?? numberAt('expiry', answer);
  if (exclusiveOfferExpiry) activatedStores.setData([{ ...shop, exclusiveOfferExpiry }]);
  // Ignores the error, because the page with the offer's countdown (`OfferTimer`) shows an error itself if the offers
  // can't be loaded.
  else await activatedStores.refetch().catch(() => {});
}
