import { required } from '../../../core/errors/basicValidators';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import type { LatLng } from '../../../platform/position';
import { AroundYouApiService, offerTypes } from '../../../shared/nearby/AroundYouApiService';
import type { BrandShops } from '../../../shared/nearby/Brand';
import { shopsOf } from '../../../shared/nearby/Shop';
import { useOfferAroundYouStore } from '../../../shared/nearby/useOfferAroundYouStore';

const { getState, setState } = useOfferAroundYouStore;

/** Fetches the stores of a brand, with their distances from the location `from`. */
export const fetchBrandShops = (storeUuids: readonly string[], from: LatLng): Promise<BrandShops> =>
  new AroundYouApiService(API_URLS.fetchStoreDetails, {
    queryParams: { lat: from.latitude, lon: from.longitude, offerTypes, storeUuids },
    validator(answer) {
      const offerAroundMeStoreDetails = shopsOf(objectsAt('offerAroundMeStoreDetails', answer) ?? []);
      required(offerAroundMeStoreDetails[0], 'store');
      return {
        storeUuids,
        offerAroundMeStoreDetails,
        offerDescription: stringAt('offerDescription', answer),
      };
    },
  }).sendRequest();

/** Loads the offer and the stores that a brand's card shows. Does nothing while another brand is loading. */
export async function getOfferDescription(storeUuids: readonly string[]): Promise<void> {
  const { selectedCoordinates: place, loadingBrand } = getState();
  if (!place || loadingBrand) return;
  setState({ loadingBrand: storeUuids[0] });
  let opened: BrandShops | null = null;
  try {
    opened = await fetchBrandShops(storeUuids, place);
  } catch (error) {
    showErrorToast(error, {}, 'Please try again.', 'long');
  }
  // Ignores the response if the customer has selected another location meanwhile.
  if (getState().selectedCoordinates === place) {
    const nearest = opened?.offerAroundMeStoreDetails[0].storeUuid;
    setState({ brandOfferDescriptionData: opened, ...(nearest && { selectedStoreUuid: nearest }) });
  }
  setState({ loadingBrand: null });
}
