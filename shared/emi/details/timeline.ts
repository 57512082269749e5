import { getFormattedDate } from '../../../core/helpers/dates';
import type { Emi, PostedInstalment } from '../Emi';
import { isOngoing } from '../emiStatus';

interface Timeline {
  shown: PostedInstalment[];
  /** Behind "Show More". */
  folded: PostedInstalment[];
}

/** A running EMI shows its first instalment, a closed one two. */
export function timelineOf({ status, postedScheduleDetails: posted }: Emi): Timeline {
  const count = isOngoing(status) ? 1 : 2;
  return { shown: posted.slice(0, count), folded: posted.slice(count) };
}

const days: Readonly<Record<string, readonly [text: string, field: 'endDate' | 'closureDate']>> = {
  ACTIVE: ['Ends On', 'endDate'],
  FORECLOSED: ['Foreclosed On', 'closureDate'],
  COMPLETED: ['Completed On', 'closureDate'],
};

/** "Ends On 05 Mar 2025"; empty where the day isn't known. */
export function onDate(emi: Emi): string {
  const [text, field] = days[emi.status] ?? [];
  const date = field && emi[field];
  const day = date ? getFormattedDate({ date }) : '';
  return day && `${text} ${day}`;
}
