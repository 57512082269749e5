/*
 * Loads the pins around the current search coordinates and puts them into the shared store, where
 * the map picks them up. The input comes from the same store, so callers pass nothing and wait for
 * no result. Calls may overlap, and only the latest one may write its answer.
 */
import { required } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { objectsAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { AroundYouApiService, offerTypes } from '../../../shared/nearby/AroundYouApiService';
import { pinsIn } from '../../../shared/nearby/Brand';
import { useOfferAroundYouStore } from '../../../shared/nearby/useOfferAroundYouStore';

const { getState, setState } = useOfferAroundYouStore;

/**
 * Number of the latest call. It lives in the module, so all callers share one sequence.
 */
let lastRequest = 0;

/**
 * Fetches the coordinates of all stores near the customer. If the request fails, the map still shows the stores of the
 * selected brand.
 */
export async function getStoreMapPins(): Promise<void> {
  const { coordinates, radius, categoryCodes } = getState();
  if (!coordinates) return;
  const turn = ++lastRequest;
  // Checked after the response: if call 2 starts while call 1 is waiting, `lastRequest` is 2 and
  // the answer of call 1 is dropped. The comparison of coordinates also drops an answer if the
  // place has changed without a newer call.
  const isAsked = () => turn === lastRequest && getState().coordinates === coordinates;
  try {
    const storePins = await new AroundYouApiService(API_URLS.fetchNearbyPins, {
      queryParams: {
        lat: coordinates.latitude,
        lon: coordinates.longitude,
        radiusInMeters: radius * 1000,
        ...(categoryCodes && { categoryCode: categoryCodes }),
        offerTypes,
      },
      validator(answer) {
        required(objectsAt('storePinDetails', answer), 'storePinDetails');
        return pinsIn(answer);
      },
    }).sendRequest();
    if (isAsked()) setState({ storePins });
  } catch (error) {
    // The error isn't thrown again, so callers need no handler, and the pins already in the store
    // stay. An expired session isn't reported as an error.
    if (!isSessionExpired(error)) sendErrorToFirebase(`Error in getStoreMapPins ${error}`);
  }
}
