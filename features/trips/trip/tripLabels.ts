import { daysLeftFromCurrentDate } from '../../../core/helpers/dates';
import type { IconName } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';

const styles: Readonly<Record<string, string>> = {
  LUXURY: 'Luxury',
  BUDGETED: 'Backpacking',
  REGULAR: 'Economy',
};

/** How somebody travels, in a word. */
export const tripStyleEnum = (style: string | undefined): string =>
  style && Object.hasOwn(styles, style) ? styles[style] : '-';

interface TripTag {
  backgroundColor: string;
  icon: IconName;
  text: string;
  /** In the place of a list that has no trip of that status. */
  emptyText?: string;
}

/** A company that hasn't noticed yet that a trip has begun still calls it upcoming. */
function daysLeft(startDate: string | undefined): string {
  if (!startDate) return 'Upcoming';
  const days = Math.max(0, daysLeftFromCurrentDate(startDate));
  return days === 1 ? '1 day left' : `${days} days left`;
}

/** Where a trip stands. */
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
