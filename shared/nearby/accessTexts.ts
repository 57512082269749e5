import type { PlaceProblem } from './useCustomerPlace';

const refused = 'Allow Quorvel to know where you are, and you see what the shops around you give back.';

/** Why there are no shops around the customer. */
export const accessTexts: Readonly<Record<PlaceProblem, string>> = {
  denied: refused,
  blocked: refused,
  unavailable: 'This device doesn’t tell apps where it is.',
  no_gps: 'Your phone’s location is switched off. Switch it on, and you see the shops around you.',
  timeout: 'Your phone couldn’t find out where it is. It works best near a window or outside.',
};
