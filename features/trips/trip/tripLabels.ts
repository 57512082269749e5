import { daysLeftFromCurrentDate } from '../../../core/helpers/dates';
import type { IconName } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';

const styles: Readonly<Record<string, string>> = {
  LUXURY: 'Luxury',
  BUDGETED: 'Backpacking',
  REGULAR: 'Economy',
};

/** Returns the name of a travel style, or "-" for an unknown style. */
export const tripStyleEnum = (style: string | undefined): string =>
  style && Object.hasOwn(styles, style) ? styles[style] : '-';

interface TripTag {
  backgroundColor: string;
  icon: IconName;
  text: string;
  /** Text that replaces an empty list of trips with this status. */
  emptyText?: string;
}

/**
 * Formats the number of days until a trip starts. Returns "0 days left" for a past date, because the backend may still
 * report a trip as upcoming after its start.
 */
function daysLeft(startDate: string | undefined): string {
  if (!startDate) return 'Upcoming';
  const days = Math.max(0, daysLeftFromCurrentDate(startDate));
  return days === 1 ? '1 day left' : `${days} days left`;
}

/** Returns the text and colours for the status of a trip. Returns undefined for an unknown status. */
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
