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
 * Returns the customer's location, which is necessary to activate an exclusive offer, or the error message if the
 * location is unknown.
 */
export function StartExclusiveOffer({ coordinates, permissionState }: FoundPlace): Start {
  if (coordinates) return { isLoactionAvailable: true, coordinates };
  return {
    isLoactionAvailable: false,
    toastText:
      texts[permissionState ?? ''] ?? 'Something went wrong while fetching location. Please try later!',
  };
}
