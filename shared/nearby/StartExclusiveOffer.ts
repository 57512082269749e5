import type { Coordinates, FoundPlace } from './findCustomer';

type Start =
  { isLoactionAvailable: true; coordinates: Coordinates } | { isLoactionAvailable: false; toastText: string };

const refused = 'Please grant location access to activate the offer!';
const texts: Readonly<Record<string, string>> = {
  unavailable: 'Location permission is required',
  denied: refused,
  blocked: refused,
};

/**
 * Returns the customer's location, which the backend needs to activate an exclusive offer. If the location is unknown,
 * returns an error message.
 */
export function StartExclusiveOffer({ coordinates, permissionState }: FoundPlace): Start {
  if (coordinates) return { isLoactionAvailable: true, coordinates };
  return {
    isLoactionAvailable: false,
    toastText:
      texts[permissionState ?? ''] ?? 'Something went wrong while fetching location. Please try later!',
  };
}
