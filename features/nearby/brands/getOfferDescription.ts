import { needed } from '../../../core/errors/basicValidators';
import { tellFailure } from '../../../core/errors/tellFailure';
import { recordsAt, textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import type { Place } from '../../../platform/position';
import { AroundYouApiService, offerTypes } from '../../../shared/nearby/AroundYouApiService';
import type { BrandShops } from '../../../shared/nearby/Brand';
import { shopsOf } from '../../../shared/nearby/Shop';
import { useOfferAroundYouStore } from '../../../shared/nearby/useOfferAroundYouStore';

const { getState, setState } = useOfferAroundYouStore;

/** The shops of a brand and how far they are from the place. */
export const fetchBrandShops = (storeUuids: readonly string[], from: Place): Promise<BrandShops> =>
  new AroundYouApiService(API_URLS.fetchStoreDetails, {
    queryParams: { lat: from.latitude, lon: from.longitude, offerTypes, storeUuids },
    validator(answer) {
      const offerAroundMeStoreDetails = shopsOf(recordsAt('offerAroundMeStoreDetails', answer) ?? []);
      needed(offerAroundMeStoreDetails[0], 'store');
      return { storeUuids, offerAroundMeStoreDetails, offerDescription: textAt('offerDescription', answer) };
    },
  }).sendRequest();

/** Opens a brand in the list. One is loaded at a time. */
export async function getOfferDescription(storeUuids: readonly string[]): Promise<void> {
  const { selectedCoordinates: place, loadingBrand } = getState();
  if (!place || loadingBrand) return;
  setState({ loadingBrand: storeUuids[0] });
  let opened: BrandShops | null = null;
  try {
    opened = await fetchBrandShops(storeUuids, place);
  } catch (error) {
    tellFailure(error, {}, 'Please try again.', 'long');
  }
  // Another place may have been chosen meanwhile.
  if (getState().selectedCoordinates === place) setState({ brandOfferDescriptionData: opened });
  setState({ loadingBrand: null });
}
