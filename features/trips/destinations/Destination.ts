import { numberAt } from '../../../core/helpers/lookups';
import { type Place, placeAt } from '../trip/Place';

/** A place with what a trip there would probably cost. */
export interface Destination {
  destination: Place;
  /** In rupees, for so many travellers and days. */
  masterLimitAmount?: number;
  passengerCount?: number;
  dayCount?: number;
}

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
