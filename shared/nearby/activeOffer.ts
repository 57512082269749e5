import { isSessionExpired } from '../../core/errors/isSessionExpired';
import { API_URLS } from '../../core/requests/API_URLS';
import { createQuery } from '../../core/requests/createQuery';
import { toast } from '../../platform/toast';
import { getExpiryTime } from '../rewards/deals/dealTimes';
import { AroundYouApiService } from './AroundYouApiService';
import { physicalStoresIn, type Shop } from './Shop';

/** Stores in which the customer has an active exclusive offer. Only one offer can be active at a time. */
export const activatedStores = createQuery({
  request: () =>
    new AroundYouApiService(API_URLS.getActivatedOfferStores, { validator: physicalStoresIn }).sendRequest(),
});

/** Returns true if the store's offer hasn't expired. The backend also lists expired offers. */
export const isRunning = ({ exclusiveOfferExpiry }: Shop): boolean => getExpiryTime(exclusiveOfferExpiry) > 0;

/** Returns the store with the active offer. Null if there is none, undefined while the data is loading. */
export const useActiveOffer = (): Shop | null | undefined =>
  activatedStores.use(({ data }) => data && (data.find(isRunning) ?? null));

/** Refetches the active offer, because the customer may have used or changed it on another phone. */
export function readActiveOffer(): void {
  activatedStores.refetch().catch((error) => {
    if (!isSessionExpired(error)) toast.show('Something went wrong! Please try again later.', 'long');
  });
}

/** Removes expired offers from the loaded list. */
export const endActiveOffer = (): void => activatedStores.updateData((stores) => stores.filter(isRunning));
