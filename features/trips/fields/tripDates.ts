import { daysBetween } from '../../../core/helpers/dates';

/** Dates of arrival and departure, such as "2026-04-10". Null until they are chosen. */
export interface TripDates {
  startDate: string | null;
  endDate: string | null;
}

/** Returns the number of days, including the first and the last day. Returns undefined until both dates are chosen. */
export const dayCountOf = ({ startDate, endDate }: TripDates): number | undefined =>
  startDate && endDate ? daysBetween(startDate, endDate) + 1 : undefined;

interface Changed {
  dates: TripDates;
  /** Error message if the chosen day isn't possible. */
  refusal?: string;
}

/** Sets the arrival date and clears the departure date, which has to be chosen again. */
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
