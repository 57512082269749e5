import { isSessionExpired } from '../../core/errors/isSessionExpired';
import { API_URLS } from '../../core/requests/API_URLS';
import { createQuery } from '../../core/requests/createQuery';
import { toast } from '../../platform/toast';
import { getExpiryTime } from '../rewards/deals/dealTimes';
import { AroundYouApiService } from './AroundYouApiService';
import { physicalStoresIn, type Shop } from './Shop';

/**
 * Query for the stores in which the customer has activated an exclusive offer. Only one offer can be active at a time,
 * but the list may also contain expired offers.
 */
export const activatedStores = createQuery({
  request: () =>
    new AroundYouApiService(API_URLS.getActivatedOfferStores, { validator: physicalStoresIn }).sendRequest(),
});

/** Returns true if the customer's offer in this store hasn't expired. */
export const isRunning = ({ exclusiveOfferExpiry }: Shop): boolean => getExpiryTime(exclusiveOfferExpiry) > 0;

/** Returns the store where the customer has an active offer. Null if no offer is active, undefined while loading. */
export const useActiveOffer = (): Shop | null | undefined =>
  activatedStores.useData(({ data }) => data && (data.find(isRunning) ?? null));

/** Refetches the active offer, because the customer may have used or changed the offer on another phone. */
export function readActiveOffer(): void {
  activatedStores.refetch().catch((error) => {
    if (!isSessionExpired(error)) toast.show('Something went wrong! Please try again later.', 'long');
  });
}

/** Removes expired offers from `activatedStores`. Call this function when the countdown of the active offer ends. */
export const endActiveOffer = (): void => activatedStores.updateData((stores) => stores.filter(isRunning));
