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

/** The answer of one who has it already. */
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

/** Nothing but a success makes an offer the active one. */
async function showActive(shop: Shop, answer: unknown): Promise<void> {
  const exclusiveOfferExpiry = stringAt('expiry', answer) ?? numberAt('expiry', answer);
  if (exclusiveOfferExpiry) activatedStores.setData([{ ...shop, exclusiveOfferExpiry }]);
  else await activatedStores.refetch().catch(() => {}); // The page that shows the time says that it couldn't be read.
}
