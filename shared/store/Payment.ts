import { keysAsValues } from '../../core/helpers/keysAsValues';

/** The protocol of what is bought and paid within the app. */
export const Payment = {
  /** How a payment ended; "FAILURE" is the word by which the UPI history is filtered. */
  paymentStatus: keysAsValues('SUCCESS', 'FAIL', 'PENDING', 'ERROR', 'CANCEL', 'FAILURE'),
};
