import { lookAgain } from './places';

/** What the list and the map say of a search that failed. */
export const searchFailed = {
  errorTitle: 'Something went wrong',
  errorDescription: 'We couldn’t find out which shops are around this place.',
  onRetryPress: lookAgain,
};
