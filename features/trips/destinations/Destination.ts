/*
 * Defines a destination with its optional trip figures and parses it from an unknown record.
 */
import { numberAt } from '../../../core/helpers/lookups';
import { type Place, placeAt } from '../trip/Place';

export interface Destination {
  destination: Place;
  /** Cost of the trip in rupees, for `passengerCount` travellers and `dayCount` days. */
  masterLimitAmount?: number;
  passengerCount?: number;
  dayCount?: number;
}

/**
 * Without a valid place the whole record yields undefined. A missing number only leaves its own
 * field undefined, and the cards then omit it.
 */
export function destinationOf(record: unknown): Destination | undefined {
  const destination = placeAt('destination', record);
  return (
    destination && {
      destination,
      masterLimitAmount: numberAt('masterLimitAmount', record),
      passengerCount: numberAt('passengerCount', record),
      dayCount: numberAt('dayCount', record),
    }
  );
}
