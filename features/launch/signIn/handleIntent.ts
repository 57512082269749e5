import { takeWaitingPayment } from '../../../shared/links/arrivingLinks';
import { handleIntentUrl } from '../../../shared/links/handleIntentUrl';

/** Opens the payment of the latest payment link, after a sign-in. Returns true if a payment was opened. */
export const handleIntent = async (): Promise<boolean> => handleIntentUrl(await takeWaitingPayment());
