import { createRecord } from '../../core/records/createRecord';
import type { Emi } from './Emi';

/** The customer's EMIs as My EMI has read them; null before. */
export const YOUR_EMI_DATA = createRecord(() => ({ data: null as Emi[] | null }));
