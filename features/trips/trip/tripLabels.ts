import { daysLeftFromCurrentDate } from '../../../core/helpers/dates';
import type { IconName } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';

const styles: Readonly<Record<string, string>> = {
  LUXURY: 'Luxury',
  BUDGETED: 'Backpacking',
  REGULAR: 'Economy',
};

/** Returns the name of a travel style for the customer, such as "Luxury". Returns "-" if the style is unknown. */
export const tripStyleEnum = (style: string | undefined): string =>
  style && Object.hasOwn(styles, style) ? styles[style] : '-';

interface TripTag {
  backgroundColor: string;
  icon: IconName;
  text: string;
  /** Text for the customer if there are no trips with this status. */
  emptyText?: string;
}

/**
 * Returns the time until a trip starts, such as "3 days left". Returns "0 days left" if the trip has already started,
 * because the backend may still list it as upcoming.
 */
function daysLeft(startDate: string | undefined): string {
  if (!startDate) return 'Upcoming';
  const days = Math.max(0, daysLeftFromCurrentDate(startDate));
  return days === 1 ? '1 day left' : `${days} days left`;
}

/** Returns the text, icon and colours of the tag that shows a trip's status. Undefined if the status is unknown. */
export function tripsTagData(status: string | undefined, startDate?: string): TripTag | undefined {
  switch (status) {
    case 'UPCOMING':
      return {
        backgroundColor: THEME.TRIP_UPCOMING_BG,
        icon: 'schedule',
        text: daysLeft(startDate),
        emptyText: 'You have no upcoming trips yet. Create a trip, to plan your next Vynderlust journey',
      };
    case 'LIVE':
      return { backgroundColor: THEME.plcc_recommended, icon: 'location-on', text: 'Live' };
    case 'COMPLETED':
      return {
        backgroundColor: THEME.bg_button,
        icon: 'check',
        text: 'Completed',
        emptyText:
          "It's time to embark on your next Vynderlust journey to unlock VynTrip benefits. Create a trip now to get budget insights & more.",
      };
  }
}
