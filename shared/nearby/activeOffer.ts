import { isSessionExpired } from '../../core/errors/isSessionExpired';
import { API_URLS } from '../../core/requests/API_URLS';
import { createQuery } from '../../core/requests/createQuery';
import { toast } from '../../platform/toast';
import { getExpiryTime } from '../rewards/deals/dealTimes';
import { AroundYouApiService } from './AroundYouApiService';
import { physicalStoresIn, type Shop } from './Shop';

/** The shops in which the customer has activated an exclusive offer: one at the most, and its time runs. */
export const activatedStores = createQuery({
  request: () =>
    new AroundYouApiService(API_URLS.getActivatedOfferStores, { validator: physicalStoresIn }).sendRequest(),
});

/** The backend may also list a shop whose offer is over. */
export const isRunning = ({ exclusiveOfferExpiry }: Shop): boolean => getExpiryTime(exclusiveOfferExpiry) > 0;

/** The shop whose exclusive offer counts now; undefined until that is known. */
export const useActiveOffer = (): Shop | null | undefined =>
  activatedStores.use(({ data }) => data && (data.find(isRunning) ?? null));

/** The offer may have been used, given up or activated since, also on another phone. */
export function readActiveOffer(): void {
  activatedStores.refetch().catch((error) => {
    if (!isSessionExpired(error)) toast.show('Something went wrong! Please try again later.', 'long');
  });
}

/** Its time is up: that shows wherever it stands. */
export const endActiveOffer = (): void => activatedStores.updateData((stores) => stores.filter(isRunning));
