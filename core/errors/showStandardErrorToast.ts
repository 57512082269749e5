import { showErrorToast } from './showErrorToast';

/** 0: no answer came. */
const texts = { 0: 'Error in Service', 500: 'Service Unavailable' };

/** What most pages say of a request that failed. */
export const showStandardErrorToast = (error: unknown, otherwise = 'Please try after sometime'): void =>
  showErrorToast(error, texts, otherwise, 'long');
