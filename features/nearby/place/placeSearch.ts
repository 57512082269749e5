/*
 * Wraps the two backend calls of the location search and checks their answers before the pages see
 * them. A search yields suggestions with a `placeId`, which `getLatLng` later resolves to
 * coordinates. Without a starting location, `lat` and `lng` are left out of the search query.
 */
import { required } from '../../../core/errors/basicValidators';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import type { LatLng } from '../../../platform/position';
import { AroundYouApiService } from '../../../shared/nearby/AroundYouApiService';

export interface Suggestion {
  placeId: string;
  heading: string;
  subHeading?: string;
  /** Distance from the customer's location, in metres. */
  distance?: number;
}

/** Searches locations whose name matches a text. Locations near `from` come first. */
export const getSuggestedPlaces = (input: string, from: LatLng | null): Promise<Suggestion[]> =>
  new AroundYouApiService(API_URLS.getSuggestedPlaces, {
    queryParams: { input, ...(from && { lat: from.latitude, lng: from.longitude }) },
    // The list as a whole is required, whereas a single unusable result is just dropped: in
    // `flatMap`, an empty array adds nothing and a plain object adds one suggestion.
    validator: (answer) =>
      required(objectsAt('results', answer), 'results').flatMap((result) => {
        // Only these two fields are essential. `placeId` is also the key of the list row, and an
        // empty string counts as missing. The subheading and distance may be undefined.
        const [placeId, heading] = [stringAt('placeId', result), stringAt('heading', result)];
        if (!placeId || !heading) return [];
        return {
          placeId,
          heading,
          subHeading: stringAt('subHeading', result),
          distance: numberAt('distance', result),
        };
      }),
  }).sendRequest();

/**
 * Compares with undefined instead of testing truthiness, because 0 is a valid latitude (the
 * equator) and longitude.
 */
function validateLatLon(answer: unknown): LatLng {
  const [latitude, longitude] = [numberAt('lat', answer), numberAt('lng', answer)];
  if (latitude !== undefined && longitude !== undefined) return { latitude, longitude };
  throw createQuorvelError('lat/lng not present', services.AroundYouService, errorNames.ValidatorFailed);
}

/**
 * The parameter's name becomes the name of the query parameter, so renaming it would change the
 * request.
 */
export const getLatLng = (place_id: string): Promise<LatLng> =>
  new AroundYouApiService(API_URLS.getLatLng, {
    queryParams: { place_id },
    validator: validateLatLon,
  }).sendRequest();

/** Formats a distance, rounded down: 950 → "950 m", 1999 → "1 km". */
export const distanceText = (metres: number): string =>
  metres < 1000 ? `${Math.floor(metres)} m` : `${Math.floor(metres / 1000)} km`;
