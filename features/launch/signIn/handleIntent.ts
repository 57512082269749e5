import { takeWaitingPayment } from '../../../shared/links/arrivingLinks';
import { handleIntentUrl } from '../../../shared/links/handleIntentUrl';

/** If the customer followed a payment link before the login, opens the payment and returns true. */
export const handleIntent = async (): Promise<boolean> => handleIntentUrl(await takeWaitingPayment());
