import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { NavigationService } from '../../core/navigation/NavigationService';

type Next = 'StatusScreen' | 'OpenDashboard' | 'AppPinExpired' | 'MobileNumber' | 'ErrorScreen';

export function leaveFor(next: Next, navigation: Pick<AppNavigation, 'navigate'>): void {
  navigation.navigate(next);
  // "OpenDashboard" is the home page of customers who only use UPI. If the customer tapped a notification before the
  // login, its page opens now.
  if (next === 'OpenDashboard') followFromDashboard().catch(() => {});
}

async function followFromDashboard(): Promise<void> {
  const { followNotifications } = await import('../../shared/notifications/followNotifications');
  followNotifications(new NavigationService());
}
