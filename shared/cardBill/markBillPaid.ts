import { billReadings } from './billReadings';

/** Money has moved on the card, or may have: a page that shows what is owed or left to spend asks for it again. */
export function markBillPaid(): void {
  for (const reading of billReadings) reading.markOld();
}
