import { daysBetween } from '../../../core/helpers/dates';

/** From the day of arrival to that of departure, both "2026-04-10". */
export interface TripDates {
  startDate: string | null;
  endDate: string | null;
}

/** The first and the last day count too; undefined until both are chosen. */
export const dayCountOf = ({ startDate, endDate }: TripDates): number | undefined =>
  startDate && endDate ? daysBetween(startDate, endDate) + 1 : undefined;

interface Changed {
  dates: TripDates;
  /** Why the picked day doesn't hold. */
  refusal?: string;
}

/** Another arrival asks for the departure again. */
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
