import { showStandardErrorToast } from '../../../core/errors/showStandardErrorToast';

/** A conversion that the backend refuses can be tried again, that of a late bill once its payment is booked. */
export const tellOpenConversion = ({ error }: { error?: unknown }, isBillLate = false): void =>
  showStandardErrorToast(
    error,
    isBillLate ? 'Your down payment is under process. Please try after 24 hours.' : undefined,
  );
