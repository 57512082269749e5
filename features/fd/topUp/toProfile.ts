import type { AppNavigation } from '../../../core/navigation/AppNavigation';

/** Closes the top-up pages and opens the profile, with the home page below. */
export function toProfile(navigation: AppNavigation): void {
  navigation.navigate('HomeScreen');
  navigation.navigate('Profile');
}
