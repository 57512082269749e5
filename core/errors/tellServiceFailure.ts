import { tellFailure } from './tellFailure';

/** 0: no answer came. */
const texts = { 0: 'Error in Service', 500: 'Service Unavailable' };

/** What most pages say of a request that failed. */
export const tellServiceFailure = (error: unknown, otherwise = 'Please try after sometime'): void =>
  tellFailure(error, texts, otherwise, 'long');
