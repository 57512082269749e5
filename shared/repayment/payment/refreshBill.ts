import { billReadings } from '../billReadings';
import { markBillPaid } from './markBillPaid';

/** The same while pages that show it are open: what stands there is from before. */
export function refreshBill(): void {
  markBillPaid();
  for (const reading of billReadings) if (reading.known() !== undefined) reading.refresh();
}
