import { takeWaitingPayment } from '../../../shared/links/arrivingLinks';
import { handleIntentUrl } from '../../../shared/links/handleIntentUrl';

/** Opens the payment of the payment link that the customer followed before the login. Returns true if there was one. */
export const handleIntent = async (): Promise<boolean> => handleIntentUrl(await takeWaitingPayment());
