/*
 * Error texts for a failed store search, with `lookAgain` as retry.
 */
import { lookAgain } from './places';

export const searchFailed = {
  errorTitle: 'Something went wrong',
  errorDescription: 'We couldn’t load the stores near this location.',
  onRetryPress: lookAgain,
};
