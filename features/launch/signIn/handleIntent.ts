import { takeWaitingPayment } from '../../../shared/links/arrivingLinks';
import { handleIntentUrl } from '../../../shared/links/handleIntentUrl';

/** After a sign-in: opens the payment for which the link asks that came last. */
export const handleIntent = async (): Promise<boolean> => handleIntentUrl(await takeWaitingPayment());
