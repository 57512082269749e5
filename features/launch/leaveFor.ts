import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { NavigationService } from '../../core/navigation/NavigationService';

type Next = 'StatusScreen' | 'OpenDashboard' | 'AppPinExpired' | 'MobileNumber' | 'ErrorScreen';

/** Goes on from a page of the sign-in. */
export function leaveFor(next: Next, navigation: Pick<AppNavigation, 'navigate'>): void {
  navigation.navigate(next);
  // For a customer who uses UPI only this is the home: what was tapped before the sign-in opens from there.
  if (next === 'OpenDashboard') followFromDashboard().catch(() => {});
}

async function followFromDashboard(): Promise<void> {
  const { followNotifications } = await import('../../shared/notifications/followNotifications');
  followNotifications(new NavigationService());
}
