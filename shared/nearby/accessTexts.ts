import type { PlaceProblem } from './useCustomerPlace';

const refused = 'Allow location access to see offers at stores near you.';

/** Messages that explain why the app doesn't know the customer's location. */
export const accessTexts: Readonly<Record<PlaceProblem, string>> = {
  denied: refused,
  blocked: refused,
  unavailable: 'We can’t find your location on this device.',
  no_gps: 'Your phone’s location is off. Turn it on to see stores near you.',
  timeout: 'We couldn’t find your location. Please go near a window or outside, and try again.',
};
