import { getFormattedDate } from '../../../core/helpers/dates';
import type { Emi, PostedInstalment } from '../Emi';
import { isOngoing } from '../emiStatus';

interface Timeline {
  shown: PostedInstalment[];
  /** Instalments that are hidden until the customer presses "Show More". */
  folded: PostedInstalment[];
}

/**
 * Splits the instalments that are already on bills into visible and hidden ones. One instalment is visible for an
 * ongoing EMI, two for a closed EMI.
 */
export function timelineOf({ status, postedScheduleDetails: posted }: Emi): Timeline {
  const count = isOngoing(status) ? 1 : 2;
  return { shown: posted.slice(0, count), folded: posted.slice(count) };
}

const days: Readonly<Record<string, readonly [text: string, field: 'endDate' | 'closureDate']>> = {
  ACTIVE: ['Ends On', 'endDate'],
  FORECLOSED: ['Foreclosed On', 'closureDate'],
  COMPLETED: ['Completed On', 'closureDate'],
};

/** Returns the end date with its label, for example "Ends On 05 Mar 2025". Returns "" if the date is unknown. */
export function onDate(emi: Emi): string {
  const [text, field] = days[emi.status] ?? [];
  const date = field && emi[field];
  const day = date ? getFormattedDate({ date }) : '';
  return day && `${text} ${day}`;
}
