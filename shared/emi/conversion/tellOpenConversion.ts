import { tellServiceFailure } from '../../../core/errors/tellServiceFailure';

/** A conversion that the company refuses can be tried again, that of a late bill once its payment is booked. */
export const tellOpenConversion = ({ error }: { error?: unknown }, isBillLate = false): void =>
  tellServiceFailure(
    error,
    isBillLate ? 'Your down payment is under process. Please try after 24 hours.' : undefined,
  );
