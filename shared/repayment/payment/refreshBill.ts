import { renew } from '../../../core/requests/renew';
import { billReadings } from '../billReadings';

/** The same for a customer who may look at what is owed already. */
export const refreshBill = (): void => renew(billReadings);
