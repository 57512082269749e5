import type { AppNavigation } from '../../../core/navigation/AppNavigation';

/** Closes the pages for an FD top-up and opens the profile. The back button then leads to the home page. */
export function toProfile(navigation: AppNavigation): void {
  navigation.navigate('HomeScreen');
  navigation.navigate('Profile');
}
