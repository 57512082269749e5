import { daysBetween } from '../../../core/helpers/dates';

/** Dates of arrival and departure, such as "2026-04-10". Null until the customer has chosen them. */
export interface TripDates {
  startDate: string | null;
  endDate: string | null;
}

/**
 * Returns the number of days of a trip, including the first and the last day. Undefined until both dates are chosen.
 */
export const dayCountOf = ({ startDate, endDate }: TripDates): number | undefined =>
  startDate && endDate ? daysBetween(startDate, endDate) + 1 : undefined;

interface Changed {
  dates: TripDates;
  /** Error message if the chosen day isn't allowed. */
  refusal?: string;
}

/**
 * Sets the arrival date, and clears the departure date, which the customer must choose again. If the new date is after
 * the departure date, keeps the old arrival date and returns an error message in `refusal`.
 */
export function arriveOn(day: string, { startDate, endDate }: TripDates): Changed {
  if (endDate && endDate < day)
    return { dates: { startDate, endDate: null }, refusal: 'Start date cannot be more than end date!' };
  return { dates: { startDate: day, endDate: null } };
}

export function leaveOn(day: string, dates: TripDates): Changed {
  if (dates.startDate && day < dates.startDate)
    return { dates, refusal: 'End date cannot be less than start date!' };
  return { dates: { ...dates, endDate: day } };
}
