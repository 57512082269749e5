import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { NavigationService } from '../../core/navigation/NavigationService';

type Next = 'StatusScreen' | 'OpenDashboard' | 'AppPinExpired' | 'MobileNumber' | 'ErrorScreen';

/** Opens the next page after a sign-in page. */
export function leaveFor(next: Next, navigation: Pick<AppNavigation, 'navigate'>): void {
  navigation.navigate(next);
  // "OpenDashboard" is the home page of customers who only use UPI. If they tapped a notification before the sign-in,
  // its page opens from there.
  if (next === 'OpenDashboard') followFromDashboard().catch(() => {});
}

async function followFromDashboard(): Promise<void> {
  const { followNotifications } = await import('../../shared/notifications/followNotifications');
  followNotifications(new NavigationService());
}
