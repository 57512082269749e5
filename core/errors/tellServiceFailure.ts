import { tellFailure } from './tellFailure';

/** 0: no answer came. */
const texts = { 0: 'Error in Service', 500: 'Service Unavailable' };

/** What most pages say of a request that failed. */
export const tellServiceFailure = (error: unknown): void =>
  tellFailure(error, texts, 'Please try after sometime', 'long');
