import { showErrorToast } from './showErrorToast';

/** Toast texts by HTTP status. 0 means that no response arrived. */
const texts = { 0: 'Error in Service', 500: 'Service Unavailable' };

/** Shows the toast that most pages use for a failed request. */
export const showStandardErrorToast = (error: unknown, otherwise = 'Please try after some time'): void =>
  showErrorToast(error, texts, otherwise, 'long');
