import { tellFailure } from '../../../core/errors/tellFailure';

/** 0: no answer came. */
const texts = { 0: 'Error in Service', 500: 'Service Unavailable' };

/** Says that a request for EMIs failed. */
export const tellServiceFailure = (error: unknown): void =>
  tellFailure(error, texts, 'Please try after sometime', 'long');
