import { lookAgain } from './places';

/** Error message if a store search has failed. */
export const searchFailed = {
  errorTitle: 'Something went wrong',
  errorDescription: 'We couldn’t load the stores near this location.',
  onRetryPress: lookAgain,
};
