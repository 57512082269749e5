import { required } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { booleanAt, stringAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import type { LatLng } from '../../../platform/position';
import { toast } from '../../../platform/toast';
import { AroundYouApiService, offerTypes } from '../../../shared/nearby/AroundYouApiService';
import { type Brand, brandsIn } from '../../../shared/nearby/Brand';
import { useOfferAroundYouStore } from '../../../shared/nearby/useOfferAroundYouStore';

const { getState, setState } = useOfferAroundYouStore;

interface Page {
  brands: Brand[];
  /** True if the backend may have more brands. */
  storesAvailable: boolean;
  /** True if the brands on earlier pages are outdated. `brands` then replaces the whole list. */
  reloadPage: boolean;
  errorMessage?: string;
}

function askForPage({ latitude, longitude }: LatLng, page: number): Promise<Page> {
  const { categoryCodes, searchedQuery: searchQuery } = getState();
  return new AroundYouApiService(API_URLS.getNearbyBrands, {
    queryParams: {
      lat: latitude,
      lon: longitude,
      page,
      ...(categoryCodes && { categories: categoryCodes }),
      offerTypes,
      searchQuery,
    },
    validator: (found) => ({
      brands: brandsIn(found),
      storesAvailable: required(booleanAt('storesAvailable', found), 'storesAvailable'),
      reloadPage: booleanAt('reloadPage', found) ?? false,
      errorMessage: stringAt('errorMessage', found),
    }),
  }).sendRequest();
}

let lastSearch = 0;

/**
 * Fetches one page of the latest search. The response is ignored if the customer has started another search meanwhile.
 */
async function search(place: LatLng, page: number, show: (found: Page) => void): Promise<void> {
  const turn = lastSearch;
  const isAsked = () => turn === lastSearch && getState().selectedCoordinates === place;
  try {
    const found = await askForPage(place, page);
    if (!isAsked()) return;
    show(found);
    if (found.errorMessage) toast.show(found.errorMessage);
  } catch (error) {
    if (isSessionExpired(error)) return;
    sendErrorToFirebase(`Error in getSearchedQuery ${error}`);
    // If a new search fails, removes the results of the previous search, because they don't match the new search text.
    if (isAsked())
      setState({ hasFailed: true, isLoadingPage: false, ...(page === 1 && { brandsList: null }) });
  }
}

/** Searches brands by the selected location, the selected category and the typed name. */
export async function getSearchedQuery(): Promise<void> {
  const { selectedCoordinates } = getState();
  if (!selectedCoordinates) return;
  lastSearch += 1;
  setState({ hasFailed: false, isLoadingPage: false });
  await search(selectedCoordinates, 1, ({ brands, storesAvailable, reloadPage }) =>
    setState({ brandsList: brands, page: storesAvailable && !reloadPage ? 2 : 1 }),
  );
}

/**
 * Adds the next page of brands to the list. If the last page is already loaded, fetches it again and adds only new
 * brands.
 */
export async function getNextBrands(): Promise<void> {
  const { selectedCoordinates, brandsList, page, isLoadingPage } = getState();
  if (!selectedCoordinates || !brandsList?.length || isLoadingPage) return;
  setState({ hasFailed: false, isLoadingPage: true });
  await search(selectedCoordinates, page, ({ brands, storesAvailable, reloadPage }) => {
    const isFirst = reloadPage || page === 1;
    const known = new Set(isFirst ? [] : brandsList.map(({ storeUuids }) => storeUuids[0]));
    const more = brands.filter(({ storeUuids }) => !known.has(storeUuids[0]));
    setState({
      brandsList: isFirst ? brands : [...brandsList, ...more],
      page: reloadPage ? 1 : page + (storesAvailable ? 1 : 0),
      isLoadingPage: false,
    });
  });
}
