import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { NavigationService } from '../../core/navigation/NavigationService';

type Next = 'StatusScreen' | 'OpenDashboard' | 'AppPinExpired' | 'MobileNumber' | 'ErrorScreen';

/** Opens the next page after a sign-in page. */
export function leaveFor(next: Next, navigation: Pick<AppNavigation, 'navigate'>): void {
  navigation.navigate(next);
  // For customers who only use UPI, this is the home page. A notification that was tapped before the sign-in opens from
  // here.
  if (next === 'OpenDashboard') followFromDashboard().catch(() => {});
}

async function followFromDashboard(): Promise<void> {
  const { followNotifications } = await import('../../shared/notifications/followNotifications');
  followNotifications(new NavigationService());
}
