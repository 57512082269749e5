import { tellServiceFailure } from '../../../core/errors/tellServiceFailure';
import { toast } from '../../../platform/toast';

/** A conversion that wasn't made can be tried again, that of a late bill once its payment is booked. */
export function tellOpenConversion({ error }: { error?: unknown }, isBillLate = false): void {
  if (!error) toast.show('It wasn’t converted. You can try again.', 'long');
  else if (isBillLate)
    tellServiceFailure(error, 'Your down payment is under process. Please try after 24 hours.');
  else tellServiceFailure(error);
}
