import { parseDate } from '../../../core/helpers/dates';
import { idAt, numberAt, objectAt, stringAt } from '../../../core/helpers/lookups';
import { type Budget, budgetOf } from './Budget';
import { type Place, placeAt } from './Place';

/** Trip without its id, because the backend may not return an id for a new trip. */
export interface TripDetails {
  /** Status of the trip: "UPCOMING", "LIVE" or "COMPLETED". */
  status?: string;
  /** Travel style: "REGULAR", "LUXURY" or "BUDGETED". */
  style?: string;
  source?: Place;
  destination?: Place;
  destinationCurrencyCode?: string;
  /** First day of the trip, such as "2026-04-10". */
  startDate?: string;
  endDate?: string;
  passengerCount?: number;
  budget?: Budget;
}

export interface Trip extends TripDetails {
  id: string;
}

const dayAt = (path: string, record: unknown): string | undefined => {
  const day = stringAt(path, record)?.slice(0, 10);
  return day && parseDate(day, 'YYYY-MM-DD') ? day : undefined;
};

export const tripDetailsOf = (record: unknown): TripDetails => ({
  status: stringAt('status', record),
  style: stringAt('style', record),
  source: placeAt('source', record),
  destination: placeAt('destination', record),
  destinationCurrencyCode: stringAt('destinationCurrencyCode', record),
  startDate: dayAt('startDate', record),
  endDate: dayAt('endDate', record),
  passengerCount: numberAt('passengerCount', record),
  budget: budgetOf(objectAt('budget', record)),
});

export function tripOf(record: unknown): Trip | undefined {
  const id = idAt('id', record);
  return id === undefined ? undefined : { id, ...tripDetailsOf(record) };
}
