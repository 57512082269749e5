import { required } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { objectAt, stringAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import type { LatLng } from '../../../platform/position';
import { AroundYouApiService } from '../../../shared/nearby/AroundYouApiService';
import { useOfferAroundYouStore } from '../../../shared/nearby/useOfferAroundYouStore';
import { getSearchedQuery } from './getSearchedQuery';

const { getState, setState } = useOfferAroundYouStore;

/** Fields of an address, from the building to the state. */
const parts = [
  'premise',
  'streetAddress',
  'route',
  'subLocalityLevel3',
  'subLocalityLevel2',
  'subLocalityLevel1',
  'sublocality',
  'locality',
  'city',
  'state',
];

/** Formats an address in one line. Uses the three most precise fields that the response contains. */
export const getFormattedAddress = (answer: unknown): string =>
  parts
    .flatMap((part) => stringAt(`result.${part}`, answer) ?? [])
    .slice(0, 3)
    .join(', ');

const addressOf = (place: LatLng) =>
  new AroundYouApiService(API_URLS.getCurrentAddress, {
    queryParams: { lat: place.latitude, lng: place.longitude },
    validator(answer) {
      const result = objectAt('result', answer);
      // A selected location may have no address. If the phone's own location has none, the request counts as failed, so
      // that `chooseCurrentPlace` repeats it.
      if (getState().coordinates === place) required(result, 'result');
      const smallAddress = getFormattedAddress(answer);
      return { smallAddress, addressComponent: stringAt('addressComponent', result) ?? smallAddress };
    },
  }).sendRequest();

/** Searches stores around a location and fetches the location's address. */
async function lookAround(place: LatLng): Promise<void> {
  const searching = getSearchedQuery();
  try {
    const address = await addressOf(place);
    if (getState().coordinates === place) setState({ currentAddress: address });
    if (getState().selectedCoordinates === place) setState({ selectedAddress: address.smallAddress });
  } catch (error) {
    if (isSessionExpired(error)) return;
    sendErrorToFirebase(`Error in getCurrentAddress ${error}`);
    if (getState().selectedCoordinates === place) setState({ hasFailed: true });
  }
  await searching;
}

const newPlace = (selectedCoordinates: LatLng, selectedAddress = '') =>
  setState({ selectedCoordinates, selectedAddress, brandsList: null, hasFailed: false });

/**
 * Stores the customer's current location. Also searches stores around this location, unless the customer has selected
 * another location meanwhile.
 */
export function setCurrentPlace({ latitude, longitude }: LatLng, chosenBefore: LatLng | null): void {
  const place = { latitude, longitude };
  setState({ coordinates: place, currentAddress: null });
  if (getState().selectedCoordinates !== chosenBefore) return;
  newPlace(place);
  lookAround(place);
}

export function choosePlace(place: LatLng): void {
  newPlace(place);
  lookAround(place);
}

export function chooseCurrentPlace(): void {
  const { coordinates, currentAddress } = getState();
  if (!coordinates) return;
  newPlace(coordinates, currentAddress?.smallAddress);
  if (currentAddress) getSearchedQuery();
  else lookAround(coordinates);
}

/**
 * Tries again after an error: fetches the address and the stores, or only the stores if the address is already loaded.
 */
export function lookAgain(): void {
  const { selectedCoordinates: place, selectedAddress, brandsList } = getState();
  setState({ hasFailed: false });
  if (!place) return;
  if (!selectedAddress) lookAround(place);
  else if (!brandsList) getSearchedQuery();
}
